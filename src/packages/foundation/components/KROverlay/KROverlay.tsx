import { createElement, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';

import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { FullScreenLayer } from '../FullScreenLayer/FullScreenLayer';
import { CardOverlay, CenteredOverlay, TopOverlay } from './layouts';
import type { OverlayLayoutProps } from './OverlayFrame';

export const OverlayTypes = Object.freeze({ Card: 'card', Centered: 'centered', Top: 'top' });

type OverlayType = (typeof OverlayTypes)[keyof typeof OverlayTypes];

export interface KROverlayProps extends OverlayLayoutProps {
  type?: OverlayType;
  /** The overlay never hides itself: its owner clears this. */
  isVisible: boolean;
}

/** The layout of a type; the centred one for a type that has none. */
export function getProperOverlayType(type?: string) {
  if (type === OverlayTypes.Card) return CardOverlay;
  return type === OverlayTypes.Top ? TopOverlay : CenteredOverlay;
}

/** A message over the whole screen, with a picture and one action. */
export function KROverlay({ type, isVisible, ...props }: KROverlayProps) {
  useCatalogueVersion();
  // The layer comes one turn after the status bar has gone.
  const [isDue, setDue] = useState(isVisible);
  if (isDue && !isVisible) setDue(false);
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => setDue(true), 0);
    return () => clearTimeout(timer);
  }, [isVisible]);

  return (
    <>
      {isVisible && <StatusBar hidden />}
      <FullScreenLayer
        isVisible={isDue}
        onRequestClose={props.onClosePress}
        aria-label={Translator.translate(props.title)}
      >
        {createElement(getProperOverlayType(type), props)}
      </FullScreenLayer>
    </>
  );
}
