/** Black-and-white scans need the first, JPEG 2000 pictures the second. In a page, an asset is its address. */
const DECODERS: Record<string, string> = {
  'jbig2.wasm': require('pdfjs-dist/wasm/jbig2.wasm'),
  'openjpeg.wasm': require('pdfjs-dist/wasm/openjpeg.wasm'),
};

/** Hands pdf.js its decoders from the app's own files. On Android those are "file:" addresses, which `fetch` refuses. */
export class PdfDecoders {
  fetch({ filename }: { filename: string }) {
    return new Promise<Uint8Array>((resolve, reject) => {
      if (!Object.hasOwn(DECODERS, filename)) throw new Error(`The app holds no ${filename}`);
      const request = new XMLHttpRequest();
      request.open('GET', DECODERS[filename]);
      request.responseType = 'arraybuffer';
      request.onload = () => resolve(new Uint8Array(request.response));
      request.onerror = () => reject(new Error(`${filename} could not be read`));
      request.send();
    });
  }
}
