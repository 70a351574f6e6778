/*
 * Draws one story of the viewer: the media of the current page, a progress bar per page, the
 * header, the areas for moving on or back, and the page's buttons. The current bar is also the
 * page's clock, since its end calls onNext. The parent owns the page, the run and the held and
 * swiping flags; this component only remembers which showing has settled, so that a video's bar
 * waits for its media.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Colors } from '@/packages/foundation/themes';
import { isAction } from '../action';
import { PercentageIndicator } from '../PercentageIndicator/PercentageIndicator';
import type { StoryPage, StoryRecord } from './story';
import { StoryMedia } from './StoryMedia';
import { StoryNavigationAreas } from './StoryNavigationAreas';
import { StoryViewerHeader } from './StoryViewerHeader';

interface StoryFaceProps {
  story: StoryRecord;
  /** The page that shows; a new `run` starts it again. */
  page: number;
  /**
   * Raising it remounts the media and the current bar even though the page number stays the same.
   */
  run: number;
  isActive: boolean;
  /**
   * Pauses both the video and the bar, whereas isSwiping pauses the bar alone and makes the
   * buttons ignore presses.
   */
  isHeld: boolean;
  isSwiping: boolean;
  onHold: (isHeld: boolean) => void;
  onNext: () => void;
  onPrev: () => void;
  onClose: () => void;
  onExpired: () => void;
  /** Runs after a button's own action. */
  onActionDone?: () => void;
}

/**
 * Milliseconds for a page that brings no duration of its own.
 */
const USUAL_DURATION = 5000;

/** One story in the viewer: a bar for each page, and the page that shows. */
export function StoryFace({
  story,
  page,
  run,
  isActive,
  isHeld,
  isSwiping,
  onHold,
  onNext,
  onPrev,
  ...props
}: StoryFaceProps) {
  // A story without pages becomes its own single page, with its title and image and the usual
  // duration.
  const pages =
    story.children.length > 0
      ? story.children
      : [{ id: story.id, title: story.title, imageUrl: story.imageUrl }];
  const child: StoryPage | undefined = pages[page];
  // Names one showing of a page: page 0 in run 1 is "0-1". As a key it makes React build the media
  // and the bar afresh, so the bar starts from empty.
  const showing = `${page}-${run}`;
  // Holds the name and not a flag, so that a page which settled earlier does not start the bar of
  // the next one.
  const [settled, setSettled] = useState<string>();
  // Must stay below the hook, which has to run on every render. A page number past the end draws
  // nothing.
  if (!child) return null;

  // A page with a video waits until its media has settled; one without runs as soon as the story
  // is active.
  const isRunning = isActive && (!child.videoUrl || settled === showing);

  return (
    <>
      <StoryMedia
        key={showing}
        story={child}
        isCurrentIndex={isActive}
        isVideoPaused={!isActive || isHeld}
        onSettled={() => setSettled(showing)}
      />
      <View style={styles.block}>
        <View style={styles.bars}>
          {pages.map(({ id }, position) => {
            // On page 1 of three, the first bar is full, the second fills over the page's duration
            // and the third is empty. The current bar also stays empty until it may run.
            const runs = position === page && isRunning;
            return (
              <PercentageIndicator
                key={position === page ? showing : position}
                value={runs || position < page ? 100 : 0}
                isAnimated={runs}
                animationType="scale_up"
                duration={child.duration ?? USUAL_DURATION}
                pause={isHeld || isSwiping}
                onFinish={onNext}
                containerStyle={styles.track}
                style={styles.fill}
                testID={`SecondLevel-PercentageIndicator-${id}`}
              />
            );
          })}
        </View>
        <StoryViewerHeader
          story={story}
          child={child}
          onClose={props.onClose}
          onSecondLevelCountDownFinished={props.onExpired}
        />
      </View>
      <StoryNavigationAreas onNext={onNext} onPrev={onPrev} onHold={onHold} />
      <View style={[styles.block, styles.actions]}>
        {[child.action1, child.action2].filter(isAction).map(({ title, onPress }, position) => (
          <KRButton
            key={position}
            type="primaryWhite"
            title={title}
            onPress={() => {
              // A mouse that lets go of a drag also clicks.
              if (isSwiping) return;
              // The button's own action runs before onActionDone, which may close the viewer.
              onPress();
              props.onActionDone?.();
            }}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The tracks share the width equally, whatever their pages' durations.
 */
const styles = StyleSheet.create({
  block: { padding: 15 },
  bars: { flexDirection: 'row', gap: 4 },
  track: { flex: 1, backgroundColor: Colors.whiteRGBA(0.4) },
  fill: { backgroundColor: Colors.white },
  actions: { gap: 16 },
});
