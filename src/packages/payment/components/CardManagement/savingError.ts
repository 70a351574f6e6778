/** What a host's saving or deleting of a card fails with. The texts are catalogue keys. */
export interface SavingError {
  title?: string;
  description?: string;
  actionTxt?: string;
  /** The sheet's button tries the same again. */
  isSavingError?: boolean;
  isAlreadyExistingError?: boolean;
}

/** One sheet or overlay must have left before the next can open. */
export const pauseBetweenSheets = 500;
