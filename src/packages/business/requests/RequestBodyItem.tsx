/*
 * Draws one request as a row: picture, title over subtitle, price type, and a badge at the right
 * for its status. A pending request, or one without a status, gets no badge.
 * `renderRightSideContent` takes the badge's place whenever it is given, even if it returns null.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Badge, type BadgeType } from '@/packages/foundation/components/Badge/Badge';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { sharedStyles } from '../styles';
import { getBadgeLabel, getPriceTypeLabel } from './requestLabels';
import { REQUEST_STATUS } from './requestRecords';

/** The texts are catalogue keys or ready texts. */
export interface RequestBodyItemProps {
  title?: string;
  subtitle?: string;
  subtitlePlaceHolders?: string[];
  /**
   * The theme's business picture stands in when this is missing.
   */
  icon?: PictureSource;
  status?: string;
  /**
   * A text that is empty or only blanks draws nothing.
   */
  priceType?: string;
  /** Drawn in place of the badge. */
  renderRightSideContent?: () => ReactNode;
  /** Users who look at their own requests need no name or picture. */
  isSohoUser?: boolean;
}

/**
 * A status outside this table still gets a badge, but with an undefined `type`.
 */
const badgeTypes: Partial<Record<string, BadgeType>> = {
  [REQUEST_STATUS.COMPLETED]: 'positive',
  [REQUEST_STATUS.CANCELLED]: 'neutral',
  [REQUEST_STATUS.REJECTED]: 'critical',
};

/** One user's request, and how it ended. */
export function RequestBodyItem({ status, priceType, isSohoUser, ...props }: RequestBodyItemProps) {
  const theme = useTheme();
  const { row, fill, text, note } = sharedStyles(theme);
  // `!!status` makes this false or an element, but never an empty string, which React Native
  // doesn't accept straight inside a `View`.
  const badge = !!status && status !== REQUEST_STATUS.PENDING && (
    <Badge type={badgeTypes[status]} text={getBadgeLabel(status)} />
  );
  return (
    <View style={[row, styles.row]}>
      {!isSohoUser && <Icon name={props.icon ?? getThemeImages(theme.name).ic_business} />}
      <View style={fill}>
        {!isSohoUser && <KRText i18nKey={props.title} style={text} />}
        <KRText i18nKey={props.subtitle} placeHolders={props.subtitlePlaceHolders} style={note} />
      </View>
      {!!priceType?.trim() && <KRText i18nKey={getPriceTypeLabel(priceType)} style={note} />}
      {props.renderRightSideContent ? props.renderRightSideContent() : badge}
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: 10 } });
