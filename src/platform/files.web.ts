// A browser keeps the files in memory.
import type * as Native from './files';

/**
 * The address keeps the Blob in memory until `removeFile` revokes it or the page is unloaded.
 */
export const writeFile: typeof Native.writeFile = (_name, base64) =>
  URL.createObjectURL(new Blob([Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0))]));

export const removeFile: typeof Native.removeFile = (uri) => URL.revokeObjectURL(uri);

/**
 * `writeFile` puts nothing into a cache folder here, so there is none to empty.
 */
export const removeCopies: typeof Native.removeCopies = async () => {};

export const removeOriginals: typeof Native.removeOriginals = async () => {};

export const removePicked: typeof Native.removePicked = async () => {};
