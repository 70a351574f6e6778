/*
 * Draws the content of a confirmation from top to bottom: description, hints, price, the caller's
 * children and the buttons. Everything comes from props except whether the confirm button is
 * disabled, which is local state that a parent changes through the ref handle. The body never
 * hides itself; both buttons just call the owner's callbacks.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, Metrics } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { PriceInfo, type PriceInfoProps } from './PriceInfo';

/**
 * What a parent gets through the ref, so it can switch the confirm button without rendering the
 * body again with new props.
 */
export interface ConfirmationBodyHandle {
  /**
   * True disables the confirm button and false enables it; the cancel button is not affected.
   */
  setConfirmationButtonDisable: (isDisabled: boolean) => void;
}

/**
 * Optional parts are left out when their text or flag is missing, so a description alone is enough
 * to render.
 */
export interface ConfirmationBodyProps {
  ref?: Ref<ConfirmationBodyHandle>;
  /** The texts are catalogue keys. */
  description: string;
  /**
   * Applied after the built-in style, so its values win.
   */
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionPlaceHolders?: KRTextProps['placeHolders'];
  /**
   * An empty string counts as no hint. Unlike the description and the buttons, it has no fallback
   * test id.
   */
  hint?: string;
  hintPlaceHolders?: KRTextProps['placeHolders'];
  /**
   * Can stand without the first hint. When both are present, the gap under the first shrinks from
   * 32 to 16.67 so that they read as a pair.
   */
  secondHint?: string;
  /**
   * This flag alone decides whether the price block appears; without priceInfo the block falls
   * back to its own defaults.
   */
  withPriceInfo?: boolean;
  priceInfo?: PriceInfoProps;
  /** Drawn above the buttons. */
  children?: ReactNode;
  /**
   * On by default; turning it off leaves a note that can only be dismissed.
   */
  withConfirmButton?: boolean;
  confirmButtonTitle?: string;
  confirmButtonTextStyle?: StyleProp<TextStyle>;
  /** How the button begins; afterwards only the handle changes it. */
  confirmButtonDisabled?: boolean;
  /**
   * A press neither disables the button nor closes anything, so the owner must do both if it needs
   * them.
   */
  onConfirmPress?: () => void;
  cancelButtonTitle?: string;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
  /** The cancel button shows only with it. */
  onCancelPress?: () => void;
  /** In place of the usual ones. */
  testKeys?: Partial<Record<'description' | 'hint' | 'confirm' | 'cancel', string>>;
}

/** Asks the user to confirm something. */
export function RenderConfirmationBody({
  ref,
  description,
  descriptionStyle,
  descriptionPlaceHolders,
  hint,
  hintPlaceHolders,
  secondHint,
  withPriceInfo = false,
  priceInfo,
  children,
  withConfirmButton = true,
  confirmButtonTitle,
  confirmButtonTextStyle,
  confirmButtonDisabled = false,
  onConfirmPress,
  cancelButtonTitle,
  cancelButtonTextStyle,
  onCancelPress,
  testKeys = {},
}: ConfirmationBodyProps) {
  // useState reads its argument on the first render only, so a later change of the prop has no
  // effect.
  const [isDisabled, setConfirmationButtonDisable] = useState(confirmButtonDisabled);
  // The empty dependency list is enough because React keeps a state setter the same for the life
  // of the component.
  useImperativeHandle(ref, () => ({ setConfirmationButtonDisable }), []);
  return (
    <>
      <KRText
        type="primary"
        i18nKey={description}
        placeHolders={descriptionPlaceHolders}
        testID={testKeys.description ?? testIds.ConfirmationQuickAction}
        style={[styles.description, descriptionStyle]}
      />
      {!!hint && (
        <KRText
          i18nKey={hint}
          placeHolders={hintPlaceHolders}
          testID={testKeys.hint}
          style={[styles.hint, !!secondHint && styles.hintAbove]}
        />
      )}
      {!!secondHint && <KRText i18nKey={secondHint} style={styles.hint} />}
      {withPriceInfo && <PriceInfo {...priceInfo} />}
      {children}
      <View style={styles.buttons}>
        {withConfirmButton && (
          <KRButton
            title={confirmButtonTitle}
            onPress={onConfirmPress}
            disabled={isDisabled}
            textStyle={confirmButtonTextStyle}
            style={onCancelPress ? styles.confirmAbove : styles.confirm}
            testKey={testKeys.confirm ?? testIds.ConfirmationQuickActionConfirmBtn}
          />
        )}
        {onCancelPress && (
          <KRButton
            type="secondary"
            title={cancelButtonTitle}
            onPress={onCancelPress}
            textStyle={cancelButtonTextStyle}
            style={lastButton}
            testKey={testKeys.cancel ?? testIds.ConfirmationQuickActionCancelBtn}
          />
        )}
      </View>
    </>
  );
}

/** On a low screen the last button of a sheet stands closer to the edge. */
export const lastButton = { marginBottom: Metrics.screenHeight < 800 ? -10 : 0 };

/**
 * The confirm button's bottom margin depends on its place: 17.4 separates it from a cancel button
 * below, while -18 pulls the end of the sheet up when it stands last.
 */
const styles = StyleSheet.create({
  description: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 24,
    lineHeight: 32,
    marginBottom: 33.33,
  },
  hint: { fontSize: 16, lineHeight: 20, marginBottom: 32 },
  hintAbove: { marginBottom: 16.67 },
  buttons: { marginBottom: Platform.OS === 'android' ? 20 : 0 },
  confirm: { marginBottom: -18 },
  confirmAbove: { marginBottom: 17.4 },
});
