import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, type Text } from 'react-native';

import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { KRText } from '../KRText/KRText';
import type { FittedTextProps } from './FittedText';

const STEP = 0.05;

/** Letters may reach this far out of a tight line without being a line more. */
const OVERHANG = 8;

/** Its scroll width is rounded, and a fraction of a point too much already costs a line its end. */
function isLineCut(text: HTMLElement) {
  const { whiteSpace, paddingLeft, paddingRight } = getComputedStyle(text);
  if (whiteSpace !== 'nowrap') return false;
  const letters = document.createRange();
  letters.selectNodeContents(text);
  const padding = parseFloat(paddingLeft) + parseFloat(paddingRight);
  const room = text.getBoundingClientRect().width - padding;
  return letters.getBoundingClientRect().width > room + 0.01;
}

const overflows = (text: HTMLElement) =>
  text.scrollWidth > text.clientWidth ||
  text.scrollHeight > text.clientHeight + OVERHANG ||
  isLineCut(text);

/** Zooming, unlike a font size, also reaches the texts nested in this one. */
function shrink(text: HTMLElement, minimum: number, ownWidth: unknown) {
  function zoom(scale: number) {
    text.style.zoom = scale === 1 ? '' : scale.toFixed(2);
    // A width in points would shrink with the letters, which then never fit.
    if (typeof ownWidth === 'number') text.style.width = `${ownWidth / scale}px`;
  }

  zoom(1);
  for (let scale = 1 - STEP; scale > minimum - STEP && overflows(text); scale -= STEP) {
    zoom(scale);
  }
}

/** Browsers cannot fit a text by themselves. */
export function FittedText({
  numberOfLines = 1,
  minimumFontScale = 0.6,
  ...text
}: FittedTextProps) {
  const ref = useRef<Text>(null);
  const { width } = useWindowDimensions();
  const version = useCatalogueVersion();
  const ownWidth = StyleSheet.flatten(text.style)?.width;

  useLayoutEffect(() => {
    const fit = () =>
      ref.current && shrink(ref.current as unknown as HTMLElement, minimumFontScale, ownWidth);
    fit();
    document.fonts.addEventListener('loadingdone', fit);
    return () => document.fonts.removeEventListener('loadingdone', fit);
  }, [text.i18nKey, text.children, numberOfLines, minimumFontScale, width, ownWidth, version]);

  return <KRText {...text} numberOfLines={numberOfLines} ref={ref} />;
}
