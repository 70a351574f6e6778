/*
 * Layers the backdrop of one story page: the picture at the bottom, a video over it if the page
 * has one, and a gradient across the top. The video reports through the same callback whether it
 * becomes ready or fails. A page without a video never calls `onSettled` from here, so the parent
 * must not wait for it there.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colors } from '@/packages/foundation/themes';
import { Video, type VideoHandle } from '@/platform/Video';
import type { StoryPage } from './story';

interface StoryMediaProps {
  story: StoryPage;
  isCurrentIndex: boolean;
  isVideoPaused: boolean;
  /** The video shows its first frame, or never will. */
  onSettled: () => void;
}

/** A page's video or picture, darkened under the header. The picture also stands in for a video. */
export function StoryMedia({
  story: { imageUrl, videoUrl },
  isCurrentIndex,
  isVideoPaused,
  onSettled,
}: StoryMediaProps) {
  const video = useRef<VideoHandle>(null);
  // Runs after mounting and whenever `isCurrentIndex` flips, either way, so a story that is
  // returned to plays from its first frame. Pausing does not rewind.
  useEffect(() => video.current?.seekToStart(), [isCurrentIndex]);

  return (
    <View style={styles.frame}>
      <Image source={imageUrl} style={styles.fill} />
      {!!videoUrl && (
        <Video
          ref={video}
          uri={videoUrl}
          paused={isVideoPaused}
          onReady={onSettled}
          onError={onSettled}
          style={styles.fill}
        />
      )}
      <LinearGradient colors={[Colors.overlay, Colors.transparent]} style={styles.shade} />
    </View>
  );
}

/**
 * `frame` ignores touches, so they reach whatever handles them elsewhere. `shade` is the one layer
 * in normal flow, which puts it at the top.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    width: '100%',
    aspectRatio: 9 / 16,
    borderRadius: 5,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  shade: { height: 160 },
});
