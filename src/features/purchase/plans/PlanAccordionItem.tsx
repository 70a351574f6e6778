/*
 * Draws one plan as a card with its picture, name and price, and adds its children while it is
 * expanded. The open state is not kept here: the parent passes `isExpanded` and is called through
 * `onExpand`, so it decides how many cards are open at once. The badge of a recommended plan hangs
 * above the card's own box, so whoever places the card has to leave `BADGE_HEIGHT` free over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Images, Metrics, useTheme } from '@/core/theme';
import type { PurchaseListPrice } from '@/graphql/model/offeringPrices';
import type { OfferingFeature } from '@/graphql/model/purchaseList';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { iconSource } from '@/packages/foundation/images/iconSource';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { CARD_RADIUS, cardShadow } from '@/packages/homepage/layout';
import { PlanPrice } from './PlanPrice';

export interface PlanSection {
  id?: string | null;
  name?: string;
  price: PurchaseListPrice[];
  /** The catalogue marks it by any text. */
  isRecommended?: boolean | string;
  /** Whether it is the one that was picked. */
  isActive?: boolean;
  /** A picture, or the address of one. */
  leftIcon?: PictureSource | string;
  /**
   * The card does not draw these itself; the parent turns them into `children`.
   */
  features: OfferingFeature[];
}

interface PlanAccordionItemProps {
  section: PlanSection;
  /** A catalogue key. */
  recommendForYouKey: string;
  isExpanded: boolean;
  /** Without it the card has no chevron. */
  onExpand?: () => void;
  /**
   * Mounted only while the card is expanded, so any state kept inside is lost when it closes.
   */
  children: ReactNode;
}

/**
 * Serves as the badge's offset above the card and as the line height of its text, which keeps the
 * badge exactly as tall as the distance it is raised. Lists use it for their top padding, so all
 * of these move together when the number changes.
 */
export const BADGE_HEIGHT = 26;

const chevronDown = iconSource('ic_chevron_down_red');

/** The card of one plan: its name and price, and while it is open what it includes. */
export function PlanAccordionItem({
  section: { name, price, leftIcon, isRecommended, isActive },
  recommendForYouKey,
  isExpanded,
  onExpand,
  children,
}: PlanAccordionItemProps) {
  // These colours depend on the theme and are known only at render, so they are applied inline
  // over the static styles.
  const { cardBackgroundColor, borderColorThree } = useTheme().colors;
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: cardBackgroundColor },
        !!isRecommended && styles.recommended,
        isActive && styles.picked,
      ]}
      testID={isActive ? 'pickedPlan' : undefined}
    >
      {!!isRecommended && (
        <View style={styles.badge}>
          <KRText i18nKey={recommendForYouKey} style={styles.badgeText} />
        </View>
      )}
      <View style={[styles.header, isExpanded && styles.open, { borderColor: borderColorThree }]}>
        <Icon
          name={typeof leftIcon === 'string' ? { uri: leftIcon } : leftIcon}
          size={Metrics.icons.large}
        />
        <View style={styles.texts}>
          <KRText localize={false} i18nKey={name} style={styles.name} />
          <PlanPrice planPrice={price} />
        </View>
        {onExpand && (
          <Touchable
            role="button"
            aria-label={name}
            aria-expanded={isExpanded}
            slop={10}
            onPress={onExpand}
            testID="chevron_icon"
          >
            <Icon name={isExpanded ? Images.icChevronUpRed : chevronDown} />
          </Touchable>
        )}
      </View>
      {isExpanded && children}
    </View>
  );
}

/**
 * The card keeps a transparent border of 2 at all times, so colouring it for a picked plan does
 * not shift the content. The badge is positioned from inside that border, and `left: -2` brings it
 * back to the outer edge. A recommended card has a square top left corner so that the badge joins
 * it without a notch.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    borderRadius: CARD_RADIUS,
    borderWidth: 2,
    borderColor: Colors.transparent,
    ...cardShadow,
  },
  recommended: { borderTopLeftRadius: 0 },
  picked: { borderColor: Colors.turquoise },
  badge: {
    position: 'absolute',
    top: -BADGE_HEIGHT,
    left: -2,
    paddingHorizontal: 12,
    borderTopLeftRadius: CARD_RADIUS,
    borderTopRightRadius: CARD_RADIUS,
    backgroundColor: Colors.turquoise,
  },
  badgeText: { fontSize: Fonts.size.medium, lineHeight: BADGE_HEIGHT, color: Colors.white },
  header: {
    minHeight: 110,
    marginHorizontal: Metrics.QMA12.horizontalMargin,
    gap: Metrics.QMA12.horizontalMargin,
    flexDirection: 'row',
    alignItems: 'center',
  },
  open: { borderBottomWidth: 1 },
  texts: { flex: 1, gap: 2, paddingVertical: Metrics.QMA12.verticalPadding },
  name: { ...Fonts.type.bold, fontSize: Fonts.size.h4 },
});
