/*
 * Joins the paging state to the faces that it moves. `useStoryPaging` decides which story and page
 * are in front and supplies the drag handlers and animated styles; taps, keys and the callbacks of
 * `StoryFace` lead back into its `onNext`, `onPrev` and `close`. The one state held here is the
 * hold, which is shared by the faces drawn.
 */
import { useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { onKeys } from '@/packages/foundation/services/onKeys';
import { Colors } from '@/packages/foundation/themes';
import type { StoryRecord } from './story';
import { StoryFace } from './StoryFace';
import { useStoryPaging } from './useStoryPaging';

interface StoryViewerProps {
  /**
   * Paging and `close` work with positions in this array, so its order must not change while the
   * viewer is open.
   */
  stories: StoryRecord[];
  selectedStoryIndex: number;
  /** Gets the positions of the stories that were in view, in the order first seen. */
  close: (visited: number[]) => void;
  onSecondLevelCountDownFinished: (id: StoryRecord['id']) => void;
  /** A page's button also closes the viewer. */
  withDissmissOnPress?: boolean;
}

/** Stories on the faces of a cube. Only the one in front and its two neighbours are drawn. */
export function StoryViewer({
  stories,
  selectedStoryIndex,
  close,
  onSecondLevelCountDownFinished,
  withDissmissOnPress,
}: StoryViewerProps) {
  const { top, bottom } = useInsets();
  const [isHeld, setHeld] = useState(false);
  // The hook needs only the page counts, such as [1, 3, 1]. It reads `selectedStoryIndex` as a
  // starting value, so changing that prop later does not move an open viewer.
  const paging = useStoryPaging(
    stories.map(({ children }) => children.length),
    selectedStoryIndex,
    close,
  );
  const { activeIndex, isSwiping, onNext, onPrev } = paging;

  return (
    <Animated.View
      {...paging.dragHandlers}
      {...onKeys({ ArrowLeft: onPrev, ArrowRight: onNext })}
      tabIndex={-1}
      style={[
        styles.viewer,
        { paddingTop: top, paddingBottom: bottom, transform: [{ translateY: paging.drop }] },
      ]}
    >
      <View style={styles.strip}>
        {stories.map((story, index) => {
          // With story 3 in front, 2, 3 and 4 are drawn. The neighbours must be mounted
          // beforehand, because `activeIndex` changes only when the turn has ended. The key by
          // story id lets a neighbour keep its state as it becomes the active one.
          if (Math.abs(index - activeIndex) > 1) return null;
          // Neighbours get page 0 and run 0, the very values that paging sets on arrival, so a
          // face does not jump to another page when its turn is over.
          const isActive = index === activeIndex;
          // At rest the neighbours are not displayed at all. During a swipe they show, but take no
          // touches.
          return (
            <Animated.View
              key={story.id}
              aria-hidden={!isActive}
              style={[
                styles.face,
                paging.faceOf(index),
                !isActive && (isSwiping ? styles.aside : styles.absent),
              ]}
              testID="SecondLevelStory"
            >
              <StoryFace
                story={story}
                page={isActive ? paging.page : 0}
                run={isActive ? paging.run : 0}
                isActive={isActive}
                isHeld={isHeld}
                isSwiping={isSwiping}
                onHold={setHeld}
                onNext={onNext}
                onPrev={onPrev}
                onClose={paging.close}
                onExpired={() => onSecondLevelCountDownFinished(story.id)}
                onActionDone={withDissmissOnPress ? paging.close : undefined}
              />
            </Animated.View>
          );
        })}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  viewer: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: Colors.black,
    ...Platform.select({
      web: { userSelect: 'none', touchAction: 'none', outlineWidth: 0 } as object,
    }),
  },
  strip: { flex: 1 },
  face: { position: 'absolute', inset: 0, overflow: 'hidden', backfaceVisibility: 'hidden' },
  aside: { pointerEvents: 'none' },
  absent: { display: 'none' },
});
