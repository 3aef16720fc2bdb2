/** A file on the device, ready to be uploaded. */
export type PickedFile = { uri: string; name: string; type: string };
