/** A file on the device, ready to be uploaded. */
export type PickedFile = { uri: string; name: string; type: string };

/** A picture is uploaded as a file or sent as its `base64` text, which has no prefix. Its `uri` shows it. */
export type Picture = PickedFile & { base64: string; width: number; height: number };
