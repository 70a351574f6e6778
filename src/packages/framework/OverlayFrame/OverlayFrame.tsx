import type { PropsWithChildren } from 'react';
import { StatusBar, View } from 'react-native';

import { FullScreenLayer } from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';

interface OverlayFrameProps extends PropsWithChildren {
  isVisible?: boolean;
  /** Catalogue key of what a screen reader calls the overlay. */
  label: string;
  /** The device's back action, or Escape. */
  onBack: () => void;
  testID?: string;
}

/** A page that slides over the whole screen and hides the status bar. */
export function OverlayFrame({ isVisible, label, onBack, testID, children }: OverlayFrameProps) {
  const { backgroundColor } = useTheme().colors;
  const { top, bottom } = useInsets();
  const isReduced = useReducedMotion();

  return (
    <FullScreenLayer
      isVisible={isVisible}
      animationType={isReduced ? 'none' : 'slide'}
      onRequestClose={onBack}
      aria-label={Translator.translate(label)}
    >
      <StatusBar hidden />
      <View
        onAccessibilityEscape={onBack}
        style={{ flex: 1, backgroundColor, paddingTop: top, paddingBottom: bottom }}
        testID={testID}
      >
        {children}
      </View>
    </FullScreenLayer>
  );
}
