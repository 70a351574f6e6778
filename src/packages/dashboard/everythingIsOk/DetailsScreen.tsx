/*
 * Shows the overall status sentence above a collapsible list of areas, whose checks are drawn by
 * EIOErrorItem. The overall status is worked out from the data and gives the look, which colours
 * the sentence and the checks and triggers the entrance animation when it changes. Areas with an
 * issue are collected during drawing and stay open, but they are handed to the list only while
 * showDetailsIcons is set. An action pressed in a check goes up to the host together with
 * closeExpanding.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native';

import { BlinkView } from '@/packages/foundation/components/BlinkView/BlinkView';
import { Collapsible } from '@/packages/foundation/components/Collapsible/Collapsible';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { findPicture } from '@/packages/foundation/images/pictureSet';
import { Fonts } from '@/packages/foundation/themes';
import { EIOErrorItem } from './EIOErrorItem';
import {
  getDetailsStatusText,
  getItemStatus,
  getStatus,
  getType,
  Status,
  type EIOItem,
  type EIOType,
} from './status';

export interface DetailsScreenProps {
  data?: EIOItem[];
  /** For the sentence: the user's name. */
  placeHolders?: string[];
  /** The pictures that the items name. */
  icons?: object;
  onEIOActionPress?: (actionClass: string | undefined, closeExpanding: () => void) => void;
  /** Called once, when the screen is first shown. */
  init?: () => void;
  /** Off while the banner moves: the sections are then closed, and their icons the banner's. */
  showDetailsIcons?: boolean;
  closeExpanding?: () => void;
  /** The height of the banner, with which the screen fades in. */
  animationValue?: Animated.Value;
}

/**
 * One shared array, so the closed state passes the same reference on each drawing.
 */
const none: number[] = [];

/** Sections that have had an issue, counted from 1; they stay open after it is gone. */
function useActiveList(data: EIOItem[]) {
  const [list, setList] = useState(none);
  // With issues at indexes 0 and 2 the list becomes [1, 3]. If the first is then solved and index
  // 1 fails, only 2 is new and the result is [1, 3, 2]. Positions are stored, not items, so the
  // list relies on the areas keeping their order.
  const added = data
    .flatMap((item, index) => (getItemStatus(item).isActive ? index + 1 : []))
    .filter((position) => !list.includes(position));
  // Setting state while drawing makes React draw again at once, before the children. The condition
  // is what ends this: on the second pass the new positions are already in the list.
  if (added.length > 0) setList([...list, ...added]);
  return list;
}

/** Runs from 0 to 1 whenever the look changes. */
function useEntrance(type: EIOType) {
  // Starts at 1, so the first look appears in place without an animation.
  const [entrance] = useState(() => new Animated.Value(1));
  const isReduced = useReducedMotion();
  const shown = useRef(type);
  // A layout effect resets the value before the new look is painted; a plain effect could let it
  // flash at full opacity first. With reduced motion, or when the look is unchanged, the value
  // goes straight to 1.
  useLayoutEffect(() => {
    const hasChanged = shown.current !== type;
    shown.current = type;
    if (!hasChanged || isReduced) return entrance.setValue(1);
    entrance.setValue(0);
    const run = Animated.timing(entrance, {
      toValue: 1,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    run.start();
    // Stops a running entrance when the look changes again or the screen goes away, so two
    // animations never drive the same value.
    return () => run.stop();
  }, [type, entrance, isReduced]);
  return entrance;
}

/** A drag in the list scrolls it, and is not offered to the banner. */
function keepMove(event: GestureResponderEvent) {
  // Returning false declines the gesture for this view, while stopping the event keeps the
  // question from bubbling up to its ancestors.
  event.stopPropagation();
  return false;
}

/** What the open banner shows: the overall state, and each area with its checks. */
export function DetailsScreen({
  data = [],
  placeHolders,
  icons = {},
  onEIOActionPress,
  init,
  showDetailsIcons,
  closeExpanding = () => undefined,
  animationValue,
}: DetailsScreenProps) {
  const { height } = useWindowDimensions();
  // No data counts as still in progress, so getStatus is never asked about an empty list here.
  const status = data.length > 0 ? getStatus(data) : Status.IN_PROGRESS;
  const type = getType(status);
  const activeList = useActiveList(data);
  const entrance = useEntrance(type);

  // The effect event reads the latest init without being a dependency, so a new function from the
  // host does not cause a second call.
  const start = useEffectEvent(() => init?.());
  useEffect(() => {
    start();
  }, []);

  const sections = data.map((item, index) => {
    // An area blinks for its own issue, but not while the overall status is in progress; then the
    // sentence blinks instead.
    const own = getItemStatus(item).status;
    return {
      title: item.title,
      icon: showDetailsIcons ? findPicture(icons, item.icon) : undefined,
      iconTestID: `DSIcon${index}`,
      status: own,
      isBlinking: own === Status.ISSUE && status !== Status.IN_PROGRESS,
      content: item.subItems?.map((subItem, position, all) => (
        <EIOErrorItem
          key={`Error-Item-${subItem.title}-${position}`}
          {...subItem}
          type={type}
          isLastElement={position === all.length - 1}
          onActionClick={(actionClass) => onEIOActionPress?.(actionClass, closeExpanding)}
        />
      )),
    };
  });

  // For a window 800 high the fade runs from 720 to 800: a banner at 760 gives 0.5, and anything
  // below 720 stays at 0. Without animationValue no opacity is set and the screen is fully
  // visible.
  const opacity = animationValue?.interpolate({
    inputRange: [0.9 * height, height],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // The sentence rises as it fades in: 55 below its place at 0, 27.5 at the halfway point and 0 at
  // the end.
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [55, 0] });

  return (
    <Animated.View
      style={[styles.screen, opacity && { opacity }]}
      testID="EIODetailsScreenAnimatedMainView"
    >
      <Animated.View
        style={{ opacity: entrance, transform: [{ translateY }] }}
        testID="EIODetailsScreenAnimatedView"
      >
        <BlinkView disabled={status !== Status.IN_PROGRESS} blinkRate={500}>
          <KRText
            i18nKey={getDetailsStatusText(status)}
            placeHolders={placeHolders}
            type={type}
            style={styles.sentence}
            testID="EIODetailsPageResult"
          />
        </BlinkView>
      </Animated.View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        contentContainerStyle={styles.list}
        testID="EIODetailsScreenScrollView"
      >
        <View onMoveShouldSetResponder={keepMove} testID="EIODetailsScreenTWF">
          <Collapsible
            items={sections}
            type={type}
            activeSections={showDetailsIcons ? activeList : none}
          />
        </View>
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sentence: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 20.8,
    lineHeight: 30,
    minHeight: 60,
    marginBottom: 32,
  },
  list: { paddingBottom: 300 },
});
