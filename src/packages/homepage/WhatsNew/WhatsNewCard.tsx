/*
 * Draws one offer card, or a shimmer of the same default size while loading. Widths are shares of
 * the window, while heights and the bottom offset come from `useCardSizes`. The picture lies
 * lowest, then the content given by the caller, then the points and the account's name. Styles
 * from the caller come last in each list, so they win over the sizes worked out here.
 */
import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { CARD_RADIUS } from '../layout';
import { PointsBadge } from '../PointsBadge/PointsBadge';
import { useCardSizes } from './fullHeight';

export interface WhatsNewAccount {
  id: number;
  name: string;
}

export interface WhatsNewCardProps {
  isLoading?: boolean;
  backgroundImage?: ImageSourcePropType;
  /** Drawn over the picture; presses are its business. */
  content?: ReactNode;
  /** A catalogue key. */
  points?: string;
  imageStyle?: StyleProp<ImageStyle>;
  /** Whom the offer is for; named only where the user's own account is known. */
  account?: WhatsNewAccount;
  primaryAccountId?: number;
  cardContainerStyle?: StyleProp<ViewStyle>;
  imageBackgroundStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The share of the window's width that a card takes. */
const CARD_SHARE = 0.85;
/**
 * Wider than the card, whose hidden overflow cuts off the rest: a window of 400 gives a card of
 * 340 and a picture of 520.
 */
const IMAGE_SHARE = 1.3;

/**
 * The primary account gets three parts, prefix, name and suffix; others get two, since joining an
 * empty array adds nothing. The name passes through the translator like the keys.
 */
const labelOf = ({ id, name }: WhatsNewAccount, primaryAccountId: number) =>
  ['whats_new_card_account_prefix', name]
    .concat(id === primaryAccountId ? 'whats_new_card_account_sufix' : [])
    .map((key) => Translator.translate(key))
    .join(' ');

/** One offer: a picture with content over it. */
export function WhatsNewCard({
  isLoading,
  backgroundImage,
  content,
  points,
  imageStyle,
  account,
  primaryAccountId,
  cardContainerStyle,
  imageBackgroundStyle,
  testID,
}: WhatsNewCardProps) {
  // The hooks stand before the loading branch so that their order stays the same when `isLoading`
  // changes. `labelOf` translates during rendering, so its text is only as fresh as the last
  // render.
  useCatalogueVersion();
  const { width } = useWindowDimensions();
  // `bottom` is shared by the points and the account's name, which keeps both at the same distance
  // from the lower edge.
  const { card: height, image, bottom } = useCardSizes();
  const size = { width: width * CARD_SHARE, height };

  // The line fills the width of the container, so the width is set outside and only the height on
  // the line itself.
  if (isLoading) {
    return (
      <View
        style={[styles.card, { width: size.width }, cardContainerStyle]}
        testID="whatsNewShimmerContainer"
      >
        <Shimmer
          config={[{ main: { type: 'line', count: 1, dimension: '100%', style: { height } } }]}
        />
      </View>
    );
  }
  // Empty `points` draw no badge. The name needs both an account and a `primaryAccountId`; the
  // latter is compared with `undefined`, so 0 is a valid id.
  return (
    <View style={[styles.card, cardContainerStyle]} testID={testID}>
      <View style={[size, styles.ground, imageBackgroundStyle]} testID="imageBackgroundContainer">
        {!!backgroundImage && (
          <Image
            source={backgroundImage}
            resizeMode="cover"
            style={[styles.image, { width: width * IMAGE_SHARE, height: image }, imageStyle]}
          />
        )}
        {content}
        {!!points && (
          <View style={[styles.points, { bottom }]}>
            <PointsBadge content={points} />
          </View>
        )}
        {account && primaryAccountId !== undefined && (
          <KRText style={[styles.account, { bottom }]}>{labelOf(account, primaryAccountId)}</KRText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: CARD_RADIUS,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightShadow,
    overflow: 'hidden',
  },
  // Until the picture has come, the white texts need one.
  ground: { backgroundColor: Colors.red },
  image: { position: 'absolute' },
  points: { position: 'absolute', right: 12 },
  account: { ...Fonts.type.bold, position: 'absolute', left: 16, color: Colors.white },
});
