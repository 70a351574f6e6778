/** What every part of a message needs of the chat around it. */
export interface ChatSurroundings {
  /** The named addresses of the configuration. */
  urls: unknown;
  hidePimoModal: () => void;
}
