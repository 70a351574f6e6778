/*
 * Splits the width into three touch areas that turn taps and long presses into the callbacks of
 * the parent. It keeps no state: whether the story is held is known only to the owner of `onHold`.
 * The middle area has no `onPress` and is left out of the tab order and of accessibility, since it
 * offers nothing but the hold.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';

interface StoryNavigationAreasProps {
  onNext: () => void;
  onPrev: () => void;
  onHold: (isHeld: boolean) => void;
}

/** A tap on the left quarter goes back, one on the right goes on; a long press anywhere holds. */
export function StoryNavigationAreas({ onNext, onPrev, onHold }: StoryNavigationAreasProps) {
  const hold = {
    dims: false,
    onLongPress: () => onHold(true),
    // A short tap ends with a press-out too, so `onHold(false)` can come without an `onHold(true)`
    // before it.
    onPressOut: () => onHold(false),
    delayLongPress: 250,
  };
  return (
    <View style={styles.areas}>
      <Touchable
        {...hold}
        role="button"
        aria-label={Translator.translate('spoken_previous_story')}
        onPress={onPrev}
        style={styles.side}
        testID="PrevBtn"
      />
      <Touchable
        {...hold}
        accessible={false}
        tabIndex={-1}
        style={styles.middle}
        testID="SecondLevelTouchable"
      />
      <Touchable
        {...hold}
        role="button"
        aria-label={Translator.translate('spoken_next_story')}
        onPress={onNext}
        style={styles.side}
        testID="NextBtn"
      />
    </View>
  );
}

/**
 * The ratio is 1:2:1, so a width of 400 gives areas of 100, 200 and 100.
 */
const styles = StyleSheet.create({
  areas: { flex: 1, flexDirection: 'row' },
  side: { flex: 1 },
  middle: { flex: 2 },
});
