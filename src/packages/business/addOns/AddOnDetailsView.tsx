/*
 * Draws the page of one add-on: header, price, description, users, info rows and up to two
 * buttons. A press opens nothing by itself. The host's handler receives the mode and a function,
 * and calls that function with an action to start the journey. openAddOnJourney then gets the
 * handle of the confirmation modal mounted at the end, together with the action and the props.
 * When the modal runs its function, the order goes to onQAConfirmPress.
 */
import { useRef } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import {
  KRImageHeader,
  type KRImageHeaderProps,
} from '@/packages/foundation/components/KRImageHeader/KRImageHeader';
import { KRShowMoreText } from '@/packages/foundation/components/KRShowMoreText/KRShowMoreText';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { Colors, useTheme } from '@/packages/foundation/themes';
import {
  ConfirmationModalJourney,
  type ConfirmationModalJourneyHandle,
} from '@/packages/framework/ConfirmationModalJourney/ConfirmationModalJourney';
import { getThemeImages } from '../images';
import { priceText } from '../shared/price';
import { TabTitle } from '../shared/TabTitle';
import { TitleWithRightLabeledIcon } from '../shared/TitleWithRightLabeledIcon';
import { sharedStyles, spaceBelow } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { AddOnInfoRows, type AddOnInfoRowsProps } from './AddOnInfoRows';
import { openAddOnJourney, type AddOnJourneyProps, type AddOnOrder } from './addOnJourney';
import type { AddOn, AddOnAction, AddOnMode } from './addOnRecords';

/**
 * The handler decides whether a question appears: if it does not call the function it is given,
 * the press opens no modal.
 */
type ButtonPress = (mode: AddOnMode, openAddOnQuickAction: (action: AddOnAction) => void) => void;

export interface AddOnDetailsViewProps
  extends
    AddOnInfoRowsProps,
    AddOnJourneyProps,
    Pick<AddOn, 'title' | 'description'>,
    Pick<KRImageHeaderProps, 'image' | 'onBack' | 'showBack' | 'titleStyle'> {
  /**
   * Spread last on the header, so it overrides the image, the title and the back button given as
   * single properties.
   */
  krImageHeaderProps?: KRImageHeaderProps;
  descriptionNumberOfLines?: number;
  images?: object;
  /** Its key in `images`. */
  addUserIcon?: string;
  onUsersPress?: () => void;
  /**
   * Passed to spaceBelow, which sets the room left under the scrolled content.
   */
  withTray?: boolean;
  /**
   * Turns off both buttons, while withPrimaryButton concerns the first one only.
   */
  withButtons?: boolean;
  withPrimaryButton?: boolean;
  isPrimaryButtonDisabled?: boolean;
  /** Give catalogue keys. A button shows only with its title. */
  getPrimaryButtonTitle?: (mode: AddOnMode) => string | undefined;
  /**
   * Asked only in the modes "REMOVE" and "CANCEL_REQUEST"; in other modes there is no second
   * button, whatever this would return.
   */
  getSecondaryButtonTitle?: (mode: AddOnMode) => string | undefined;
  onPrimaryButtonPress?: ButtonPress;
  onSecondaryButtonPress?: ButtonPress;
}

/**
 * For the layout change when the description is opened or closed: new views fade in and those that
 * stay ease to their new place, within 150 ms.
 */
const unfolding = {
  duration: 150,
  create: { type: 'linear', property: 'opacity' },
  update: { type: 'easeInEaseOut' },
} as const;

/** All about one add-on, and the buttons that buy, change, remove or request it. */
export function AddOnDetailsView(props: AddOnDetailsViewProps) {
  // The defaults hold only for the names taken out here. AddOnInfoRows and openAddOnJourney get
  // the props as the host gave them, so a default changed here does not reach them.
  const {
    mode,
    price,
    users = [],
    showBack = true,
    descriptionNumberOfLines = 3,
    withUsers = true,
    withButtons = true,
    withPrimaryButton = true,
  } = props;
  const theme = useTheme();
  const { row, underlined, text, boldText, note } = sharedStyles(theme);
  // With reduced motion the toggle gets no handler, and the text unfolds without an animation.
  const isReduced = useReducedMotion();
  const journey = useRef<ConfirmationModalJourneyHandle<AddOnOrder>>(null);
  // The ref is read at the press and not during the render, because it is null until the modal has
  // mounted.
  const open = (action: AddOnAction) => openAddOnJourney(journey.current, action, props);

  // May end up false, undefined or an empty string. The JSX tests it with !!, or an empty string
  // would itself become a child of the View.
  const primaryTitle = withButtons && withPrimaryButton && props.getPrimaryButtonTitle?.(mode);
  const secondaryTitle =
    withButtons &&
    (mode === 'REMOVE' || mode === 'CANCEL_REQUEST') &&
    props.getSecondaryButtonTitle?.(mode);

  // The modal stands beside the ScrollView, so it is not part of the scrolled content. The
  // singular title is used for exactly one user; an empty list takes the plural with 0.
  return (
    <>
      <View style={styles.header}>
        <KRImageHeader
          image={props.image}
          title={props.name}
          titleStyle={props.titleStyle}
          showBack={showBack}
          onBack={props.onBack}
          {...props.krImageHeaderProps}
        />
      </View>
      <ScrollView
        contentContainerStyle={[styles.body, { paddingBottom: spaceBelow(props.withTray) + 14 }]}
      >
        <View style={[underlined, styles.section]}>
          <TabTitle title={props.title} />
          <View style={[row, styles.price]}>
            <KRText style={boldText}>
              {priceText(price?.value, {
                currency: price?.currency,
                isCurrencyFirst: props.isCurrencyFirst,
              })}
            </KRText>
            <KRText i18nKey="soho_addons_cost_per_month" style={text} />
          </View>
          {!!props.description && (
            <KRShowMoreText
              text={props.description}
              numberOfLines={descriptionNumberOfLines}
              showMoreText="soho_addons_addon_description_show_more"
              showLessText="soho_addons_addon_description_show_less"
              onShowMoreToggle={
                isReduced ? undefined : () => LayoutAnimation.configureNext(unfolding)
              }
            />
          )}
        </View>
        {withUsers && (
          <View style={[underlined, styles.section]}>
            <TitleWithRightLabeledIcon
              title={
                users.length === 1
                  ? 'soho_addons_user_count_format'
                  : 'soho_addons_users_count_format'
              }
              titlePlaceHolders={[users.length]}
              buttonText="soho_addons_add_users_button"
              icon={
                toPicture(props.addUserIcon, props.images) ??
                getThemeImages(theme.name).ic_users_new
              }
              onButtonPress={props.onUsersPress}
            />
            <KRText i18nKey="soho_addons_users_hint" style={note} />
          </View>
        )}
        <AddOnInfoRows {...props} />
        <View style={styles.buttons}>
          {!!primaryTitle && (
            <KRButton
              title={primaryTitle}
              disabled={props.isPrimaryButtonDisabled}
              onPress={() => props.onPrimaryButtonPress?.(mode, open)}
              testID={SohoTestKeys.AddOnDetailsPrimaryBtn}
            />
          )}
          {!!secondaryTitle && (
            <KRButton
              type="secondary"
              title={secondaryTitle}
              onPress={() => props.onSecondaryButtonPress?.(mode, open)}
              testID={SohoTestKeys.AddOnDetailsSecondaryBtn}
            />
          )}
        </View>
      </ScrollView>
      <ConfirmationModalJourney<AddOnOrder>
        ref={journey}
        functionToBeExecuted={(order) => props.onQAConfirmPress?.(order)}
      />
    </>
  );
}

/**
 * The bottom padding of the body is missing here because it depends on withTray and is added
 * during the render.
 */
const styles = StyleSheet.create({
  // The header's texts are white, also while its picture is missing.
  header: { backgroundColor: Colors.dark_grey },
  body: { paddingHorizontal: 16 },
  section: { paddingBottom: 20 },
  price: { flexWrap: 'wrap', columnGap: 5, marginTop: 6 },
  buttons: { gap: 16, marginTop: 24 },
});
