/*
 * Draws a card for one device from up to four parts: its own name with an edit link, picture and
 * facts, an upgrade button, and details that fold open. `CurrentDeviceCard` decides which parts
 * appear and passes its remaining props on whole, each section picking out what it needs. Two
 * pieces of state are kept apart: whether the rename sheet is open belongs to the card, and
 * whether the details are open belongs to `ShowMore`. The name itself belongs to the parent, which
 * gets a saved name through a callback and has to pass it back in.
 */
import { useState, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { SectionHeader } from '@/packages/foundation/components/SectionHeader/SectionHeader';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { FactDivider } from '../shared/FactRow';
import { LinkButton } from '../shared/LinkButton';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { ChangeDeviceNameQuickAction } from './ChangeDeviceNameQuickAction';

interface DeviceInfoProps {
  deviceType?: string;
  deviceName?: string;
  /** Test ids of those two lines. */
  deviceTypeAccessibilityLabel?: string;
  deviceNameAccessibilityLabel?: string;
  image?: PictureSource;
  iconSize?: number;
  /** Rows under the name, of catalogue keys or ready texts. */
  deviceExtraInfo?: { title: string; subTitle: string | ReactElement }[];
  infoTitleStyle?: StyleProp<TextStyle>;
  infoSubTitleStyle?: StyleProp<TextStyle>;
}

interface DetailsProps {
  /**
   * Both parts may be missing. The label serves as the React key of its row, so labels must differ
   * within one card.
   */
  showMoreContent?: { description?: string; data?: { label: string; value: string }[] };
  detailsTextStyle?: StyleProp<TextStyle>;
}

interface CurrentDeviceCardProps extends DeviceInfoProps, DetailsProps {
  /**
   * Counts as true when left out, so a caller has to pass false to hide the button and the divider
   * above it.
   */
  isUpgradeAvailable?: boolean;
  primaryButtonTitle?: string;
  /**
   * Called without the press event. When it is missing, the button still shows but does nothing.
   */
  onPressUpgradenow?: () => void;
  /** Heads the card with `mobileName`, which the user can change. */
  withDeviceName?: boolean;
  mobileName?: string;
  /**
   * Gets the name as typed in the sheet. The header changes only once the parent passes that name
   * back as `mobileName`.
   */
  onMobileNameChange?: (name: string) => void;
  withShowMore?: boolean;
  cardContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Type and name are given as plain children, while the extra rows go through `i18nKey`. A
 * `subTitle` that is an element is placed as it is, so `infoSubTitleStyle` reaches only the
 * strings. Row titles are the React keys and must differ from each other.
 */
function DeviceInfoSection({ iconSize = 96, deviceExtraInfo = [], ...props }: DeviceInfoProps) {
  const { fill, text, boldText, note } = sharedStyles(useTheme());
  return (
    <View style={styles.info} testID={SohoTestKeys.DeviceInfoContainer}>
      <Icon name={props.image} size={iconSize} resizeMode="contain" aria-hidden />
      <View style={fill}>
        <KRText style={text} testID={props.deviceTypeAccessibilityLabel}>
          {props.deviceType}
        </KRText>
        <KRText style={[text, styles.model]} testID={props.deviceNameAccessibilityLabel}>
          {props.deviceName}
        </KRText>
        {deviceExtraInfo.map(({ title, subTitle }) => (
          <View key={title} style={styles.fact}>
            <KRText i18nKey={title} style={[note, props.infoTitleStyle]} />
            {typeof subTitle === 'string' ? (
              <KRText i18nKey={subTitle} style={[boldText, props.infoSubTitleStyle]} />
            ) : (
              subTitle
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The defaults cover a missing `showMoreContent` as well as missing `data`, so switching the
 * details on without any content draws no rows instead of failing. `detailsTextStyle` comes last
 * and applies to the description, labels and values alike.
 */
function ShowMoreContent({
  showMoreContent: { description, data = [] } = {},
  detailsTextStyle,
}: DetailsProps) {
  const { spread, underlined, shrink, text, boldText } = sharedStyles(useTheme());
  return (
    <>
      <KRText i18nKey={description} style={[text, detailsTextStyle]} />
      {data.map(({ label, value }) => (
        <View key={label} style={[spread, underlined, styles.detail]}>
          <KRText i18nKey={label} style={[text, shrink, detailsTextStyle]} />
          <KRText i18nKey={value} style={[boldText, shrink, detailsTextStyle]} />
        </View>
      ))}
    </>
  );
}

/**
 * Starts closed, and the state lasts only as long as this component is mounted: if `withShowMore`
 * is turned off and on again, the details are closed once more. The link sits below the fold, so
 * it follows the end of the content as that opens.
 */
function ShowMore(details: DetailsProps) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <>
      <FactDivider />
      <Fold isOpen={isExpanded} duration={150}>
        <ShowMoreContent {...details} />
      </Fold>
      <LinkButton
        title={isExpanded ? 'my_device_show_less' : 'my_device_show_more'}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.link}
        textTestID={SohoTestKeys.ShowMoreText}
      />
    </>
  );
}

/** One device with its upgrade offer and, where asked for, its own name and its details. */
export function CurrentDeviceCard({
  isUpgradeAvailable = true,
  primaryButtonTitle = 'my_device_upgrade_button_title',
  withDeviceName = true,
  mobileName = '',
  ...props
}: CurrentDeviceCardProps) {
  const theme = useTheme();
  // Set by the edit link and unset by the sheet's close callback. The draft name is kept in the
  // sheet, so this flag is all the card knows of a rename in progress.
  const [isRenaming, setRenaming] = useState(false);
  // The rename sheet stays mounted with the header even while hidden, and `withDeviceName` removes
  // both together. The upgrade button and the details each bring their own divider, so no stray
  // line remains when one of them is left out.
  return (
    <View
      style={[sharedStyles(theme).card, props.cardContainerStyle]}
      testID={SohoTestKeys.CurrentDeviceCardContainer}
    >
      {withDeviceName && (
        <>
          <SectionHeader
            title={mobileName}
            rightText="device_card_edit_name"
            rightIcon={getThemeImages(theme.name).edit_pen}
            rightIconSize={20}
            onRightSectionPress={() => setRenaming(true)}
            style={styles.header}
            titleStyle={styles.ownName}
          />
          <FactDivider />
          <ChangeDeviceNameQuickAction
            isVisible={isRenaming}
            onCloseQuickAction={() => setRenaming(false)}
            onDeviceNameChange={props.onMobileNameChange}
          />
        </>
      )}
      <DeviceInfoSection {...props} />
      {isUpgradeAvailable && (
        <>
          <FactDivider />
          <KRButton title={primaryButtonTitle} onPress={() => props.onPressUpgradenow?.()} />
        </>
      )}
      {props.withShowMore && <ShowMore {...props} />}
    </View>
  );
}

/**
 * The negative margin of `link` takes back 10 of the space beneath it at the foot of the card.
 */
const styles = StyleSheet.create({
  header: { marginTop: 0 },
  ownName: { fontSize: 20, lineHeight: 28 },
  info: { flexDirection: 'row', gap: 12 },
  model: { fontFamily: Fonts.type.KorimoLt, fontSize: 24, lineHeight: 30 },
  fact: { marginTop: 12 },
  detail: { paddingVertical: 12 },
  link: { marginBottom: -10 },
});
