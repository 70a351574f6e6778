import { useState } from 'react';

import { KRInput, type KRInputProps } from '@/packages/foundation/components/KRInput/KRInput';
import { Images } from '@/packages/foundation/images';
import { useTheme } from '@/packages/foundation/themes';
import { useFieldColors } from '../../styles';

interface CardInputProps extends KRInputProps {
  isWrong: boolean;
  errorText?: string;
  /** Stands under the field while it shows no error. */
  hint?: string;
}

/** A field of the card form: it looks wrong only once the user has left something in it. */
export function CardInput({ isWrong, errorText, hint, rightIconName, ...field }: CardInputProps) {
  const { subtitle } = useTheme().colors;
  const [isFocused, setFocused] = useState(false);
  const showsError = isWrong && !!field.value && !isFocused;
  const helperText = showsError ? errorText : hint;
  return (
    <KRInput
      {...useFieldColors(showsError)}
      labelFontSize={14}
      fontSize={16}
      autoCorrect={false}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      showRightIcon={showsError || !!rightIconName}
      rightIconName={rightIconName ?? Images.ic_warning_mid_active}
      rightIconSize={rightIconName ? 24 : 18}
      showHelperText={!!helperText}
      helperText={helperText}
      helperTextColor={showsError ? undefined : subtitle}
      {...field}
    />
  );
}
