import { useEffect, useEffectEvent, useImperativeHandle, type Ref } from 'react';
import { AppState, StyleSheet, View, type ViewProps } from 'react-native';

import { useLibrary } from './useLibrary';

export interface VideoHandle {
  seekToStart: () => void;
}

export interface VideoProps extends Pick<ViewProps, 'style' | 'testID'> {
  ref?: Ref<VideoHandle>;
  uri: string;
  paused?: boolean;
  onLoadStart?: () => void;
  /** The first frame is there. */
  onReady?: () => void;
  onError?: () => void;
}

const load = () => import('expo-video');

type PlayerProps = VideoProps & { library: Awaited<ReturnType<typeof load>> };

function Player({ library, ref, uri, paused, onLoadStart, onReady, onError }: PlayerProps) {
  const { useVideoPlayer, VideoView } = library;
  const player = useVideoPlayer(uri);
  const start = useEffectEvent(() => onLoadStart?.());
  const fail = useEffectEvent(() => onError?.());

  useImperativeHandle(ref, () => ({ seekToStart: () => player.seekBy(-player.currentTime) }));

  useEffect(() => {
    start();
    // The player has been loading since it was made.
    if (player.status === 'error') fail();
    const watch = player.addListener('statusChange', ({ status }) => status === 'error' && fail());
    return () => watch.remove();
  }, [player]);

  useEffect(() => {
    if (paused) {
      player.pause();
      return undefined;
    }
    player.play();
    // The player halts when the app is left, and does not go on by itself.
    const watch = AppState.addEventListener('change', (now) => now === 'active' && player.play());
    return () => watch.remove();
  }, [player, paused]);

  return (
    <VideoView
      player={player}
      contentFit="cover"
      nativeControls={false}
      // The other kind of surface follows neither round corners nor turns.
      surfaceType="textureView"
      onFirstFrameRender={onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** A video without controls that fills its frame and is cropped to it. */
export function Video({ style, testID, ...playing }: VideoProps) {
  const library = useLibrary(load, playing.onError);
  return (
    <View style={[styles.frame, style]} testID={testID}>
      {library && <Player library={library} {...playing} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
