/*
 * Draws a card for one requested item: icon and title, a row for each user, then a details link
 * and, on the pending tab, the decision buttons. The rows arrive ready made, in the shape
 * `formatAndInjectSubtitleToUserObject` returns, and the card passes them on to `RequestBodyItem`.
 * It keeps no state of its own: what shows follows from the props and the theme, and presses go to
 * the host's callbacks.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { FactDivider } from '../shared/FactRow';
import { LinkButton } from '../shared/LinkButton';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { RequestBodyItem, type RequestBodyItemProps } from './RequestBodyItem';
import { TABS_LABELS, type RequestsTab } from './requestRecords';

/**
 * The omitted props are set by the card itself: `title` from `name`, `status` from
 * `requestStatus`, and `isSohoUser` from the card's own prop.
 */
interface UserRow extends Omit<RequestBodyItemProps, 'title' | 'status' | 'isSohoUser'> {
  name?: string;
  requestStatus?: string;
}

/** The texts are catalogue keys or ready texts. */
interface RequestCardProps {
  title?: string;
  icon?: PictureSource;
  /**
   * Called during each render, so it must only build elements.
   */
  renderMainSubTitle?: () => ReactNode;
  users?: UserRow[];
  /** Only the pending tab has buttons. */
  tabKey?: RequestsTab;
  /**
   * Widens the space around the separators and is handed on to each row; it does not choose the
   * buttons.
   */
  isSohoUser?: boolean;
  /**
   * Also governs the licence count, which sits in the same block as the link.
   */
  withViewDetails?: boolean;
  onViewDetailsPress?: () => void;
  /** The count shows only with both. */
  activeLicencesCount?: string;
  /**
   * Being texts, "0" and "5" show as 0/5, while an empty text hides the count.
   */
  licencesCount?: string;
  primaryButtonTitle?: string;
  /**
   * Without a title this button is left out, whereas the primary one is drawn on the pending tab
   * even without a title.
   */
  secondaryButtonTitle?: string;
  /**
   * Called without arguments, so the press event does not reach the host. If it is missing, a
   * press does nothing.
   */
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
}

/** A requested device, add-on or licence, with those who asked for it. */
export function RequestCard({
  users = [],
  withViewDetails = true,
  isSohoUser,
  activeLicencesCount,
  licencesCount,
  ...props
}: RequestCardProps) {
  const theme = useTheme();
  const { card, row, fill, boldText, note } = sharedStyles(theme);
  // `PENDING` is 0, so the tab has to be compared, not tested for truth. A card without a `tabKey`
  // counts as not pending.
  const isPending = props.tabKey === TABS_LABELS.PENDING;
  // One element, placed under the heading and again before the link or buttons if either follows.
  const separator = (
    <View style={isSohoUser && styles.wider}>
      <FactDivider />
    </View>
  );

  return (
    <View style={card}>
      <View style={[row, styles.main]}>
        <Icon name={props.icon ?? getThemeImages(theme.name).ic_admin} size={34} />
        <View style={fill}>
          <KRText i18nKey={props.title} numberOfLines={2} style={[boldText, styles.title]} />
          {props.renderMainSubTitle?.()}
        </View>
      </View>
      {separator}
      {users.map(({ name, requestStatus, ...user }, index) => (
        <Fragment key={index}>
          {index > 0 && <FactDivider />}
          <RequestBodyItem {...user} title={name} status={requestStatus} isSohoUser={isSohoUser} />
        </Fragment>
      ))}
      {(withViewDetails || isPending) && separator}
      {withViewDetails && (
        <View style={[styles.details, !isPending && styles.last]}>
          <LinkButton
            title="soho_requests_view_details_button_title"
            onPress={props.onViewDetailsPress}
            testID={SohoTestKeys.RequestsCardViewDetailsBtn}
          />
          {!!activeLicencesCount && !!licencesCount && (
            <KRText
              i18nKey="soho_requests_licences_used_count_format"
              placeHolders={[`${activeLicencesCount}/${licencesCount}`]}
              style={[note, styles.count]}
            />
          )}
        </View>
      )}
      {isPending && (
        <KRButton
          title={props.primaryButtonTitle}
          onPress={() => props.onPrimaryButtonPress?.()}
          testID={SohoTestKeys.RequestsCardPrimaryBtn}
        />
      )}
      {isPending && !!props.secondaryButtonTitle && (
        <KRButton
          type="secondary"
          title={props.secondaryButtonTitle}
          onPress={() => props.onSecondaryButtonPress?.()}
          style={styles.second}
        />
      )}
    </View>
  );
}

/**
 * `last` comes after `details` in the style array, so off the pending tab its bottom margin of -10
 * replaces the 6 that otherwise keeps the link off the button.
 */
const styles = StyleSheet.create({
  main: { gap: 14 },
  title: { fontSize: 18, lineHeight: 24 },
  wider: { marginVertical: 5 },
  details: { marginTop: -8, marginBottom: 6 },
  last: { marginBottom: -10 },
  count: { marginBottom: 10, textAlign: 'center' },
  second: { marginTop: 12 },
});
