/*
 * Draws the top of the homepage: a background picture with either placeholders or the real content
 * over it. While loading, the placeholders replace both the icons and the greeting, and the
 * background changes too. Otherwise the optional icon row comes first and the profile line below
 * it, worded by whether there is a user name.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { HomepageAssets } from '../assets';
import { HeaderIcons, type HeaderIcon } from './HeaderIcons';

export interface HomepageHeaderProps {
  isLoading?: boolean;
  /** Without one the header greets a visitor. */
  userName?: string;
  /**
   * Undefined leaves the row out; an empty array still renders an empty row.
   */
  headerIcons?: HeaderIcon[];
  /**
   * Ignored while loading, when the loading background is used instead.
   */
  headerBackground?: ImageSourcePropType;
}

/**
 * Shared by the real avatar and its placeholder circle, so the two stay the same size. Half of it,
 * 26, is the radius that makes the avatar round.
 */
const AVATAR = 52;

const bar = { height: 15, borderRadius: 4 };
/**
 * Mirrors the loaded layout: two circles at the right for the icons, then the avatar circle beside
 * a long and a short line for title and subtitle. Keep it in step with the styles below when the
 * layout changes.
 */
const loadingRows: ShimmerRow[] = [
  { right: ['row', { type: 'circle', count: 2, dimension: 28, style: { marginLeft: 8 } }] },
  {
    left: { type: 'circle', count: 1, dimension: AVATAR, style: { marginRight: 8 } },
    main: [
      { type: 'line', count: 1, dimension: 190, style: [bar, { marginBottom: 8 }] },
      { type: 'line', count: 1, dimension: 90, style: bar },
    ],
    containerStyle: { marginTop: 10 },
  },
];

/**
 * An empty name counts as no name; the `!!` also keeps an empty string from being rendered as bare
 * text inside a View, which React Native does not allow. Spreading the name splits it by code
 * point, so a first character made of a surrogate pair stays whole. The avatar is hidden from
 * screen readers since its letter only repeats the start of the name.
 */
const Profile = ({ userName }: HomepageHeaderProps) => (
  <View style={styles.profile}>
    {!!userName && (
      <View aria-hidden style={styles.avatar} testID="headerProfileBadge">
        <KRText style={styles.letter}>{[...userName][0]?.toUpperCase()}</KRText>
      </View>
    )}
    <View style={styles.texts}>
      <KRText
        i18nKey={
          userName ? 'dashboard_header_logged_in_title' : 'dashboard_header_non_logged_in_title'
        }
        placeHolders={[userName ?? '']}
        numberOfLines={2}
        style={styles.title}
        testID="headerTitle"
      />
      <View style={styles.line}>
        <KRText
          i18nKey={
            userName
              ? 'dashboard_header_logged_in_subtitle'
              : 'dashboard_header_non_logged_in_subtitle'
          }
          style={styles.subtitle}
          testID="headerSubtitle"
        />
        <Icon name={HomepageAssets.chevronRight} size={15} />
      </View>
    </View>
  </View>
);

export function HomepageHeader({
  isLoading,
  userName,
  headerIcons,
  headerBackground = HomepageAssets.headerBackground,
}: HomepageHeaderProps) {
  // The inset is padding inside the minimum height of 195, so it does not add to it: an inset of
  // 47 leaves 195 - 47 - 12 = 136 for content before the header grows.
  const { top } = useInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]} testID="headerComponent">
      <Image
        source={isLoading ? HomepageAssets.headerBackgroundLoading : headerBackground}
        resizeMode="stretch"
        style={styles.picture}
      />
      {isLoading ? (
        <View testID="shimmerContainer">
          <Shimmer config={loadingRows} />
        </View>
      ) : (
        <View testID="contentContainer">
          {headerIcons && <HeaderIcons headerIcons={headerIcons} badgeTestID="headerIconBadge" />}
          <Profile userName={userName} />
        </View>
      )}
    </View>
  );
}

/**
 * The picture's `auto` width and height override the size an image takes from its own asset, so
 * that `inset: 0` can stretch it over the whole header.
 */
const styles = StyleSheet.create({
  header: { minHeight: 195, justifyContent: 'center', paddingHorizontal: 20, paddingBottom: 12 },
  picture: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  letter: { fontSize: 20, lineHeight: 28, color: Colors.dark_grey },
  texts: { flex: 1, gap: 3 },
  title: { ...Fonts.type.bold, fontSize: 24, lineHeight: 32, color: Colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  subtitle: { flexShrink: 1, fontSize: 14, lineHeight: 18, color: Colors.white },
});
