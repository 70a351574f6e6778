/*
 * Draws the field for a voucher code with a scan button beside it, and judges the code on each
 * render. Typed text goes out through `setVoucherTopupNumber` and shows only once the owner passes
 * it back as `voucherTopupNumber`. An effect then reports the verdict and the code, so the path is
 * the same wherever the code came from. The only state kept here is the focus, which helps to
 * choose the label.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { KRInputProps } from '@/packages/foundation/components/KRInput/KRInput';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Images } from '@/packages/foundation/featureTheme/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles, useFieldColors } from '../../styles';
import { testIds } from '../../testIds';
import { FieldWithButton } from '../FieldWithButton';

/**
 * Settings the owner may pass on to the field, typed as in `KRInputProps`. The length, the
 * keyboard and the tint, text, base and selection colours have defaults here; the others are
 * handed on as given.
 */
type FieldSetting =
  | 'maxLength'
  | 'keyboardType'
  | 'isPreventingCopy'
  | 'tintColor'
  | 'textColor'
  | 'baseColor'
  | 'selectionColor'
  | 'helperTextColor'
  | 'labelTextStyle'
  | 'containerStyle'
  | 'textInputContainerStyle';

export interface VoucherTopupInputProps extends Pick<KRInputProps, FieldSetting> {
  voucherTopupNumber?: string;
  setVoucherTopupNumber?: (code: string) => void;
  /**
   * Also called after the first render, so the owner hears false for an empty code before anything
   * is typed.
   */
  setIsValidVoucherTopupNumber?: (isValid: boolean) => void;
  onCodeChanged?: (code: string) => void;
  onCameraPressed?: () => void;
  /** A code must match it and be exactly `maxLength` long. */
  regexForInput?: RegExp;
  iconName?: PictureSource;
}

/** The voucher's code. Its owner holds it, so a scanned one is checked like a typed one. */
export function VoucherTopupInput(props: VoucherTopupInputProps) {
  const { voucherTopupNumber: code = '', maxLength = 15, regexForInput = /^[0-9]+$/ } = props;
  const common = useCommonStyles();
  const { colors } = useTheme();
  const field = useFieldColors();
  const [isFocused, setFocused] = useState(false);
  // Looks at the length alone, and while it holds the selection takes the background colour. The
  // whole code is measured, though the field shows only the first `maxLength` characters: with a
  // limit of 15, a code of 16 is not complete.
  const isComplete = code.length === maxLength;
  // By default 15 digits pass, while 14 digits, or 14 and a letter, do not. `search` begins at the
  // start each time, even for an expression with the g flag, where `test` would go on from its
  // last match. An expression without anchors is satisfied by a match anywhere in the code.
  const isValid = isComplete && code.search(regexForInput) >= 0;

  // As an effect event it calls the owner's latest callbacks without depending on them, so an
  // owner that passes new functions on every render does not set off new reports. The verdict goes
  // out before the code.
  const report = useEffectEvent((checked: string, isWellFormed: boolean) => {
    props.setIsValidVoucherTopupNumber?.(isWellFormed);
    props.onCodeChanged?.(checked);
  });
  // `isValid` is listed beside the code because a new `maxLength` or `regexForInput` can change
  // the verdict on the same code.
  useEffect(() => report(code, isValid), [code, isValid]);

  return (
    <View testID={testIds.VoucherTopupInputTextContainer}>
      <KRText
        i18nKey="voucher_top_up_description"
        style={[common.text, styles.description]}
        testID={testIds.VoucherTopupDescription}
      />
      <FieldWithButton
        label={isFocused || code ? 'voucher_top_up_label' : 'voucher_top_up_placeHolder'}
        value={code.slice(0, maxLength)}
        onChangeText={props.setVoucherTopupNumber}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        maxLength={maxLength}
        keyboardType={props.keyboardType ?? 'number-pad'}
        isPreventingCopy={props.isPreventingCopy}
        baseColor={props.baseColor ?? field.baseColor}
        tintColor={props.tintColor ?? field.tintColor}
        textColor={props.textColor ?? colors.textColorThree}
        selectionColor={
          isComplete ? colors.backgroundColor : (props.selectionColor ?? field.selectionColor)
        }
        helperTextColor={props.helperTextColor}
        labelTextStyle={props.labelTextStyle}
        containerStyle={props.containerStyle}
        textInputContainerStyle={props.textInputContainerStyle}
        testID={testIds.VoucherTopupInputText}
        button={{
          icon: props.iconName ?? Images.ic_voucher_camera_button,
          label: 'voucher_top_up_scan_button',
          onPress: props.onCameraPressed,
          testID: testIds.VoucherTopupConfirmButton,
          iconTestID: testIds.VoucherTopupIcon,
        }}
      />
      <View style={[common.divider, styles.rule]} testID={testIds.VoucherTopupFooter} />
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginVertical: 12 },
  rule: { marginBottom: 16 },
});
