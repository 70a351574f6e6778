/*
 * Wraps `KRInput` and gives it an eye as its right icon. One flag decides the hiding, the picture
 * and the eye's spoken name, so the three stay in step. The owner's props may overrule the two
 * settings before them, but not the hiding or the eye after them.
 */
import { useState } from 'react';

import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRInput, type KRInputProps } from '../KRInput/KRInput';
import { crossedEye, openEye } from './eyes';

/** A text field that hides what is typed until its eye is pressed. */
export function PasswordInput(props: KRInputProps) {
  useCatalogueVersion();
  // Not reported to the owner; a newly mounted field starts hidden.
  const [isShown, setShown] = useState(false);
  const color = useTheme().colors.textInput.default.baseColor;
  return (
    <KRInput
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={!isShown}
      showRightIcon
      rightIconName={Icon.resolveSVGSource(isShown ? crossedEye(color) : openEye(color))}
      rightIconPress={() => setShown(!isShown)}
      rightIconAccessibilityLabel={Translator.translate(
        isShown ? 'spoken_hide_password' : 'spoken_show_password',
      )}
    />
  );
}
