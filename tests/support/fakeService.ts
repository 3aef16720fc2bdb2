// For unit tests: stands where the network would, under the real RestClient. Import it before the app's code, and after
// the testing library: what is drawn must be gone before the last requests are answered.
import axios, { AxiosError, CanceledError, type InternalAxiosRequestConfig } from 'axios';

type Sent = {
  config: InternalAxiosRequestConfig;
  reply(body: unknown, status?: number): Promise<void>;
  /** The connection breaks, after the request has left or before. */
  drop(hasLeft?: boolean): Promise<void>;
};

/** The requests of the current test, each waiting for the test to answer it. */
export const sent: Sent[] = [];

/** Lets everything that is under way run until it has to wait. */
export const settle = () => new Promise<void>((resolve) => setTimeout(resolve));

axios.defaults.adapter = (config) =>
  new Promise((resolve, reject) => {
    const cancel = () => reject(new CanceledError());
    config.signal?.addEventListener?.('abort', cancel);
    sent.push({
      config,
      reply(data, status = 200) {
        config.signal?.removeEventListener?.('abort', cancel);
        const response = { data, status, config, statusText: '', headers: {} };
        if (status < 300) resolve(response);
        else reject(new AxiosError('Failed', undefined, config, {}, response));
        return settle();
      },
      drop(hasLeft = true) {
        if (hasLeft) config.onUploadProgress?.({ loaded: 1, bytes: 1, lengthComputable: false });
        reject(new AxiosError('Network Error', undefined, config, {}));
        return settle();
      },
    });
  });

afterEach(async () => {
  await Promise.all(sent.splice(0).map((request) => request.reply({ success: false })));
});
