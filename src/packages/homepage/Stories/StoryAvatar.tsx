/*
 * Draws a story's entry in the row, and the placeholder that stands for it while loading. The
 * entry is a ringed picture with a title below and a badge on the ring's lower edge, which holds a
 * running clock for countdown stories and an icon for other types that have one. When the clock
 * ends, the callback travels from CountDown through the badge to the owner of the list.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { findPicture } from '@/packages/foundation/images/pictureSet';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { HomepageAssets } from '../assets';
import { cardShadow } from '../layout';
import { CountDown } from './CountDown';
import { StoryType, type StoryRecord } from './story';

/**
 * Picked from StoryRecord so that the row can spread a whole story into the avatar.
 */
interface StoryAvatarProps extends Pick<
  StoryRecord,
  'expireDate' | 'imageUrl' | 'isViewed' | 'title' | 'type'
> {
  onPress: () => void;
  onCountDownFinished?: () => void;
}

function Badge({ type, expireDate, onCountDownFinished }: StoryAvatarProps) {
  // The clock needs both a date and a callback. The date is compared with undefined because a
  // timestamp of 0 is a date too.
  if (type === StoryType.countdown) {
    return (
      <View style={[styles.badge, styles.clock]}>
        {expireDate !== undefined && onCountDownFinished && (
          <CountDown expireDate={expireDate} onCountDownFinished={onCountDownFinished} />
        )}
      </View>
    );
  }
  // The type itself is the name looked up; a type without a picture gets no badge.
  const icon = findPicture(HomepageAssets, type);
  return (
    icon && (
      <View style={styles.badge}>
        <Icon name={icon} size={20} />
      </View>
    )
  );
}

/** The circle of a story; its ring pales once it has been seen. */
export function StoryAvatar(props: StoryAvatarProps) {
  // The props are also passed on whole to Badge, which takes the type, the date and the callback
  // from them.
  const { imageUrl, title, isViewed, onPress } = props;
  const { text, borderColorFour, backgroundColor } = useTheme().colors;
  return (
    <Touchable role="button" onPress={() => onPress()} style={styles.story} testID="Story">
      <View
        style={[
          styles.ring,
          { backgroundColor, borderColor: isViewed ? borderColorFour : Colors.lightOcean },
        ]}
      >
        <Image source={imageUrl} style={styles.picture} />
        <Badge {...props} />
      </View>
      <KRText i18nKey={title} numberOfLines={2} style={[styles.title, { color: text.primary }]} />
    </Touchable>
  );
}

/**
 * The circle of 70 is a little smaller than the picture's 75 and fits within the same ring.
 */
const pictureShape: ShimmerRow[] = [
  { main: { type: 'circle', count: 1, dimension: 70, style: { alignSelf: 'center' } } },
];
/**
 * Two lines, as a title may take up to two.
 */
const titleShape: ShimmerRow[] = [
  {
    main: {
      type: 'line',
      count: 2,
      dimension: 60,
      style: { height: 12, marginBottom: 6, borderRadius: 4, alignSelf: 'center' },
    },
  },
];

/**
 * Uses the same ring and width as a real story, so the row keeps its measure when the stories
 * arrive. The ring stretches its content here, and the shimmer's own style centres the circle.
 */
export function StoryPlaceholder() {
  const borderColor = useTheme().colors.borderColorFour;
  return (
    <View style={styles.placeholder}>
      <View style={[styles.ring, styles.loadingRing, { borderColor }]}>
        <Shimmer config={pictureShape} />
      </View>
      <Shimmer config={titleShape} />
    </View>
  );
}

/**
 * The outer width of the circle. A border of 2 on each side leaves 81, so the picture of 75 has a
 * gap of 3 all round.
 */
const RING = 85;

/**
 * The badge hangs below the ring with its negative bottom, and the story's gap of 14 keeps the
 * title clear of it.
 */
const styles = StyleSheet.create({
  story: { width: RING, alignItems: 'center', gap: 14 },
  placeholder: { width: RING },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  loadingRing: { alignItems: 'stretch', marginBottom: 12 },
  picture: { width: 75, height: 75, borderRadius: 37.5 },
  badge: {
    position: 'absolute',
    bottom: -10,
    padding: 5,
    borderRadius: 15,
    backgroundColor: Colors.white,
    ...cardShadow,
  },
  clock: { paddingVertical: 0, paddingHorizontal: 12 },
  title: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
