/*
 * Draws a titled row of two cards that both lead to the login, with the loyalty consents passed on
 * as the route for a successful one. The section derives one card width from the window and hands
 * it to CardRow, which snaps by it, and to the cards themselves. Text and picture sizes follow
 * from that width, so a turned or resized window lays everything out anew.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, Fonts, Images, Metrics, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { GRADIENTS_PROPS, HighlightsCard } from '@/kestrel/libs/homepage/highlights/HighlightsCard';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { CardRow } from './CardRow';
import { DashboardSectionTitle } from './DashboardSectionTitle';

const ICON_SIZE = 193;
/** The next card shows by this much, so that people know that there is one. */
const PEEK = 24;

const openLoyalty = () =>
  navigationAdapter.navigate('LoginByEmailScreen', { signingSuccessfulRoute: 'JubilConsents' });

interface CardBodyProps {
  icon: PictureSource;
  /**
   * A negative value pushes the picture past the right edge of the content.
   */
  size: number;
  /** From the edge of the card's content; a picture may reach beyond the card. */
  right: number;
  children: ReactNode;
}

/**
 * The picture's top edge sits at half the height and is then pulled up by half its size, which
 * centres it: a size of 100 gives a margin of -50. It is positioned absolutely, so it takes no
 * room from the texts, which keep to their own 62% of the width.
 */
const CardBody = ({ icon, size, right, children }: CardBodyProps) => (
  <View style={styles.body}>
    <Icon name={icon} size={size} style={[styles.picture, { right, marginTop: -size / 2 }]} />
    <View style={styles.texts}>{children}</View>
  </View>
);

/** What the loyalty programme offers to those who log in. */
export function DiscoveryOffersSection() {
  const { icChevronRight } = useThemeImages();
  // With a margin of 16, a window of 360 would give 360 - 32 - 24 = 304.
  const width = useWindowDimensions().width - 2 * Metrics.QMA12.horizontalMargin - PEEK;
  const card = { onPress: openLoyalty, style: { width, marginBottom: 0 } };
  // At 304 the first picture measures 0.42 * 304, about 128; at 290 the factor drops to 0.33 and
  // gives about 96, which leaves the texts more room.
  const isNarrow = width < 300;

  return (
    <View>
      <DashboardSectionTitle title="discovery_offers_title" style={styles.title} />
      <CardRow cardWidth={width} testID="discovery_offers_title">
        <HighlightsCard
          {...card}
          gradientProps={GRADIENTS_PROPS}
          Body={
            <CardBody
              icon={Images.jubilOfferLogo}
              size={(isNarrow ? 0.33 : 0.42) * width}
              right={4}
            >
              <KRGText i18nKey="jubil_offers_1_title" h4 bold color={Colors.white} />
              <KRGText i18nKey="jubil_offers_1_body" style={styles.small} color={Colors.white} />
            </CardBody>
          }
        />
        <HighlightsCard
          {...card}
          Body={
            <CardBody
              icon={Images.wheel}
              size={Math.min(ICON_SIZE, width / 2)}
              right={isNarrow ? -28 : -16}
            >
              <KRGText i18nKey="jubil_offers_2_title" biggerText={!isNarrow} regular={isNarrow} />
              <View style={styles.link}>
                <KRGText i18nKey="jubil_offers_2_body" style={styles.small} underline />
                <Icon name={icChevronRight} size={16} />
              </View>
            </CardBody>
          }
        />
      </CardRow>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  body: { flex: 1, justifyContent: 'center' },
  texts: { width: '62%', gap: Metrics.smallMargin, paddingLeft: 4 },
  picture: { position: 'absolute', top: '50%' },
  small: { fontSize: Fonts.size.medium, lineHeight: 18 },
  link: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
});
