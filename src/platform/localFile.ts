/** A file on this device: its address and its content type. In a browser the address lasts until the page is left. */
export type LocalFile = { uri: string; type: string };
