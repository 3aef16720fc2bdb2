/** The body of every reply of the web service. */
export type ResponseEnvelope<Data = unknown> = {
  success: boolean;
  message?: string;
  data: Data;
  unauthorized_token?: boolean;
};

/** False for what a proxy or a hotel's network answers in the service's place. */
export const isEnvelope = (body: unknown) =>
  typeof body === 'object' && !!body && ['success', 'message', 'unauthorized_token'].some((key) => key in body);

/** A refusal may carry a list of validation errors in place of its message; the first text in it stands for all. */
export function textIn(message: unknown): string | undefined {
  if (typeof message === 'string') return message;
  return Object.values(message ?? {})
    .flat()
    .find((part) => typeof part === 'string');
}

export type ListOf<Row> = { elements: Row[]; total: number };
export type ElementOf<Row> = { element: Row };
export type Empty = Record<string, never>;

/** A list reply made whole: without `elements` it is an empty list, and its `total` may be text or missing. */
export function listOf<Row>(data: Partial<ListOf<Row>> | null | undefined): ListOf<Row> {
  const elements = Array.isArray(data?.elements) ? data.elements : [];
  return { elements, total: Number(data?.total) || elements.length };
}

/**
 * Why a request gave no result.
 * - refused: the server said no; `message` and `data` are those of its reply.
 * - offline: nothing has left the device.
 * - cancelled: its screen was closed. One that is only covered gets its load later.
 * - replaced: a newer request of the same operation took over.
 * - signedOut: the session ended meanwhile.
 * - broken: no usable reply; `status` and `data` are the HTTP status and body, when there were any.
 */
export type Failure = {
  kind: 'refused' | 'offline' | 'cancelled' | 'replaced' | 'signedOut' | 'broken';
  message?: string;
  status?: number;
  data?: Record<string, unknown>;
};

/** Whether the app itself lost interest in the request. Such a failure says nothing about the server's answer. */
export const wasAbandoned = ({ kind }: Failure) => kind === 'cancelled' || kind === 'replaced' || kind === 'signedOut';

/**
 * Whether the server may have made a change although no usable answer came: it broke down, the answer was lost, or a
 * proxy stood in. Only a 4xx status says that it has not.
 */
export const isInDoubt = ({ kind, status = 0 }: Failure) => kind === 'broken' && (status < 400 || status >= 500);

/** Also for an answer that lacks its record. */
export const SERVER_ERROR = 'Server Error. Please try again later';

export const unanswered = (kind: Failure['kind']): Failure => ({
  kind,
  data: { message: SERVER_ERROR },
});
