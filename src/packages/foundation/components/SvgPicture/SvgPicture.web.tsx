import { createElement, memo, type SyntheticEvent } from 'react';
import { View } from 'react-native';

import type { SvgPictureProps } from './SvgPicture';

const fitted = { display: 'block', width: '100%', height: '100%', objectFit: 'contain' } as const;

const addressOf = (xml: string) =>
  xml.startsWith('<') ? `data:image/svg+xml,${encodeURIComponent(xml)}` : xml;

/**
 * An icon that cannot be loaded leaves its place empty, where a browser would show a torn page, and
 * is asked for again when the network is back.
 */
function hide({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) {
  image.style.visibility = 'hidden';
  const loadAgain = () => {
    image.style.visibility = '';
    image.setAttribute('src', image.src);
  };
  window.addEventListener('online', loadAgain, { once: true });
}

const show = ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
  image.style.visibility = '';
};

/**
 * An image of its own for each document, so that the ids inside never meet those of another. The last
 * one stands until the next has come.
 */
export const SvgPicture = memo(
  ({ xml, width, height, style, accessibilityLabel, ...rest }: SvgPictureProps) => (
    <View {...rest} style={[{ width, height }, style]}>
      {createElement('img', {
        // Each costs the browser a document of its own, for which a screen's first frame must not wait.
        loading: 'lazy',
        src: addressOf(xml),
        onLoad: show,
        onError: hide,
        alt: accessibilityLabel ?? '',
        draggable: false,
        style: fitted,
      })}
    </View>
  ),
);
SvgPicture.displayName = 'SvgPicture';
