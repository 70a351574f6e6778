import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';

import { Translator } from '@/packages/foundation/services/translator';
import { FullScreenLayer } from '../FullScreenLayer/FullScreenLayer';
import { CardOverlay, CenteredOverlay, TopOverlay } from './layouts';
import type { OverlayLayoutProps } from './OverlayFrame';

export const OverlayTypes = Object.freeze({ Card: 'card', Centered: 'centered', Top: 'top' });

export type OverlayType = (typeof OverlayTypes)[keyof typeof OverlayTypes];

export interface KROverlayProps extends OverlayLayoutProps {
  type?: OverlayType;
  /** The overlay never hides itself: its owner clears this. */
  isVisible: boolean;
}

const layouts = { card: CardOverlay, centered: CenteredOverlay, top: TopOverlay };

/** A message over the whole screen, with a picture and one action. */
export function KROverlay({ type = OverlayTypes.Centered, isVisible, ...props }: KROverlayProps) {
  // The layer comes one turn after the status bar has gone.
  const [isDue, setDue] = useState(isVisible);
  if (isDue && !isVisible) setDue(false);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => setDue(true), 0);
    return () => clearTimeout(timer);
  }, [isVisible]);

  const Layout = layouts[type];
  return (
    <>
      {isVisible && <StatusBar hidden />}
      <FullScreenLayer
        isVisible={isDue}
        onRequestClose={props.onClosePress}
        aria-label={Translator.translate(props.title)}
      >
        <Layout {...props} />
      </FullScreenLayer>
    </>
  );
}
