interface SharedFile {
  name: string;
  type: 'application/pdf' | 'text/plain';
  content: Uint8Array<ArrayBuffer> | string;
}

export interface SharedText {
  title?: string;
  message: string;
}

/** Closing the sheet without a choice is no failure. */
export interface ShareSheet {
  offerFile(file: SharedFile): Promise<void>;
  offerText(text: SharedText): Promise<void>;
}

/** The folder of a phone's cache in which a file waits for the app that it is shared with. */
export const SHARED_FOLDER = 'shared';
