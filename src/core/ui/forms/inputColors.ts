import type { Theme } from '@/packages/foundation/themes';

/** Colours of a text field whose content is fine. */
export const getOKInputProps = ({ colors }: Theme) => ({
  tintColor: colors.textInput.default.tintColor,
  helperTextColor: colors.text.primary,
  baseColor: colors.textInput.default.baseColor,
  selectionColor: colors.textInput.default.selectionColor,
  textColor: colors.textColor,
  showHelperText: false,
});

/** Colours of a text field whose content is wrong; the text below it says why. */
export const getErrorInputProps = ({ colors }: Theme) => ({
  tintColor: colors.textInput.error.tintColor,
  helperTextColor: colors.textInput.error.tintColor,
  baseColor: colors.textInput.error.baseColor,
  selectionColor: colors.textInput.default.selectionColor,
  textColor: colors.textColor,
  showHelperText: true,
});
