/*
 * Draws the top row of a sheet in three parts: an optional back arrow with the title, a slot for
 * the owner's own content, and the cross. It keeps no state of its own. `QuickActionMenu` spreads
 * its props into it and adds `onClose` for the cross, while the arrow calls the owner's
 * `onBackButtonPress`.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Types, useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import { Shimmer } from '../Shimmer/Shimmer';
import { Touchable } from '../Touchable/Touchable';
import { sheetStyles } from './styles';
import { QAMTitleLoadingConfig } from './titleLoadingConfig';

export type SheetType = typeof Types.PRIMARY | typeof Types.SECONDARY;

/**
 * `QuickActionMenuProps` extends these, so a prop added here can be set on the sheet and arrives
 * through the spread.
 */
export interface SheetHeaderProps {
  type?: SheetType;
  /** Catalogue key of the title. */
  title?: string;
  /**
   * Also fill the title when the sheet uses it as the modal view's label.
   */
  titlePlaceholders?: (string | number)[];
  /**
   * False leaves out the loading shimmer as well.
   */
  withTitle?: boolean;
  /**
   * Shows a shimmer in place of the title, even while there is no title yet.
   */
  isTitleLoading?: boolean;
  /** Puts the title in the middle of the sheet. */
  isTitleCentred?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** Test id of the title. */
  TitleAccessibilityLabel?: string;
  allowFontScaling?: boolean;
  /**
   * Without the cross and without `onBackButtonPress`, the device's back action does nothing
   * either.
   */
  withCloseButton?: boolean;
  closeBtnStyle?: StyleProp<ViewStyle>;
  /** What a screen reader calls the cross: a catalogue key or a finished text. */
  closeIconAccessibilityLabel?: string;
  quickActionMenuCloseIconTestID?: string;
  /** Draws a back arrow before the title. */
  isBackButton?: boolean;
  /**
   * Takes the place of the arrow, but has no effect unless `isBackButton` is set.
   */
  backButtonIcon?: PictureSource;
  backBtnStyle?: StyleProp<ViewStyle>;
  /**
   * Answers the device's back action too, whether or not the arrow is drawn.
   */
  onBackButtonPress?: () => void;
  /**
   * Its slot is laid out even when this is missing, as the row relies on it for spacing.
   */
  renderCenterHeader?: () => ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
}

/**
 * The sheet hands its props down as it got them, so the defaults of `type` and `withCloseButton`
 * are set in both places and have to agree.
 */
export function SheetHeader({
  type = Types.PRIMARY,
  title,
  titlePlaceholders,
  withTitle = true,
  isTitleLoading = false,
  isTitleCentred = false,
  titleStyle,
  TitleAccessibilityLabel = testIds.QAMModalContainerTitle,
  allowFontScaling,
  withCloseButton = true,
  closeBtnStyle,
  closeIconAccessibilityLabel = 'top_up_quick_action_close_button_text',
  quickActionMenuCloseIconTestID = testIds.quickActionMenuCloseIcon,
  isBackButton = false,
  backButtonIcon,
  backBtnStyle,
  onBackButtonPress,
  renderCenterHeader,
  headerStyle,
  onClose,
}: SheetHeaderProps & { onClose: () => void }) {
  const theme = useTheme();
  const styles = sheetStyles(theme);
  const images = getThemeImages(theme.name);
  // A primary sheet has a white title and a white cross in every theme. A secondary one takes the
  // theme's title colour, and its cross is white in a dark theme only.
  const isSecondary = type === Types.SECONDARY;

  // Made here but placed further down, where an absent title without loading draws nothing.
  // `titleStyle` comes last and so wins over the colour and the centring.
  const titleText = isTitleLoading ? (
    <View style={styles.titleLoader} testID={testIds.QAMTitleShimmerContainer}>
      <Shimmer config={QAMTitleLoadingConfig} />
    </View>
  ) : (
    <KRText
      i18nKey={title}
      placeHolders={titlePlaceholders}
      allowFontScaling={allowFontScaling}
      testID={TitleAccessibilityLabel}
      style={[
        styles.title,
        { color: isSecondary ? theme.colors.headerTitleColor : Colors.white },
        isTitleCentred && styles.centredTitle,
        titleStyle,
      ]}
    />
  );

  // Normally the middle slot takes the spare width and so pushes the cross to the far edge. With a
  // centred title the first part grows instead, and 24 of padding on its left balances the cross.
  // In a row 300 wide, with no arrow and an empty slot, the title's room runs from 24 to 276, with
  // its middle at 150.
  return (
    <View style={[styles.header, headerStyle]} testID={testIds.QAMModalContainerHeaderView}>
      <View
        style={[
          styles.headerStart,
          isTitleCentred && [styles.centredStart, withCloseButton && styles.facingCross],
        ]}
        testID={testIds.QAMModalContainerTitleView}
      >
        {isBackButton && (
          <Touchable
            slop={10}
            onPress={onBackButtonPress}
            accessibilityRole="button"
            accessibilityLabel={Translator.translate('button_go_back')}
            testID={testIds.QAMModalContainerTWF}
            style={[styles.back, backBtnStyle]}
          >
            <Icon
              name={backButtonIcon ?? images.ic_arrow_left}
              testID={testIds.QAMModalContainerTWFIcon}
            />
          </Touchable>
        )}
        {withTitle && (isTitleLoading || !!title) && titleText}
      </View>
      <View
        style={!isTitleCentred && styles.headerCenter}
        testID={testIds.QAMModalContainerCenterHeaderView}
      >
        {renderCenterHeader?.()}
      </View>
      {withCloseButton && (
        <Touchable
          slop={10}
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel={Translator.translate(closeIconAccessibilityLabel)}
          testID={quickActionMenuCloseIconTestID}
          style={closeBtnStyle}
        >
          <Icon
            name={isSecondary && !theme.isDark ? images.ic_close : images.ic_close_white}
            size={24}
          />
        </Touchable>
      )}
    </View>
  );
}
