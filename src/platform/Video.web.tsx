/*
 * Plays a clip in a plain video element that covers its frame, with an effect starting and
 * stopping it to follow the paused prop. The effect and the handle given to the parent reach the
 * element through the same ref, while the element's own events are passed on as the load, ready
 * and error callbacks.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { VideoProps } from './Video';

export type { VideoHandle, VideoProps } from './Video';

/** A browser may refuse sound that nobody asked for; the picture is still worth showing. */
const play = (video: HTMLVideoElement) =>
  video.play().catch((error: Error) => {
    // Only a refused start is tried again without sound; other rejections end here.
    if (error.name !== 'NotAllowedError') return undefined;
    video.muted = true;
    return video.play();
  });

export function Video({ ref, uri, paused, onLoadStart, onReady, onError, ...frame }: VideoProps) {
  const view = useRef<HTMLVideoElement>(null);

  useImperativeHandle(ref, () => ({
    seekToStart() {
      if (view.current) view.current.currentTime = 0;
    },
  }));

  useEffect(() => {
    // The effect also depends on the uri because a new source halts the element, which then has to
    // be started again.
    if (paused) view.current?.pause();
    else if (view.current) play(view.current).catch(() => undefined);
  }, [uri, paused]);

  return (
    <View style={[{ overflow: 'hidden' }, frame.style]} testID={frame.testID}>
      <video
        ref={view}
        src={uri}
        playsInline
        preload="auto"
        onLoadStart={() => onLoadStart?.()}
        onLoadedData={() => onReady?.()}
        onError={() => onError?.()}
        style={whole}
      />
    </View>
  );
}

const whole = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
