/*
 * Shows a sheet with two faces: a form for a device name and, once saved, a success message. The
 * parent owns the visibility, while the draft and the saved flag live here. Typing fills the
 * draft, saving hands it over and switches the face, and closing tells the parent and clears both
 * states. A parent may keep this component mounted while the sheet is hidden, so that clearing is
 * what gives the next opening a fresh form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { StatusView } from '@/packages/foundation/components/StatusView/StatusView';
import { Fonts, Types } from '@/packages/foundation/themes';
import { SohoTestKeys } from '../testKeys';

interface ChangeDeviceNameQuickActionProps {
  isVisible: boolean;
  /**
   * Runs for back, cancel and the button of the success message. The parent must answer by turning
   * `isVisible` off, since the sheet cannot hide itself.
   */
  onCloseQuickAction: () => void;
  /**
   * Runs on saving, while the sheet is still open. The success message does not wait for a result
   * from it.
   */
  onDeviceNameChange?: (name: string) => void;
}

/** A sheet that asks for the name of a device. It begins empty each time. */
export function ChangeDeviceNameQuickAction({
  isVisible,
  onCloseQuickAction,
  onDeviceNameChange,
}: ChangeDeviceNameQuickActionProps) {
  const [name, setName] = useState('');
  const [isSaved, setSaved] = useState(false);
  // Spaces alone count as blank. This guards both ways of saving, the button and the keyboard's
  // submit key, so `save` needs no check of its own.
  const isBlank = !name.trim();

  // Leaves the sheet open, so that the success message can be read. The name goes out as typed,
  // with outer spaces kept, because trimming serves only the blank check.
  function save() {
    setSaved(true);
    onDeviceNameChange?.(name);
  }

  function close() {
    onCloseQuickAction();
    setName('');
    setSaved(false);
  }

  // The live region stays in place while its content is swapped, which lets Android's screen
  // reader announce the success message.
  return (
    <QuickActionMenu
      isVisible={isVisible}
      type={Types.SECONDARY}
      title="cvm_device_name_title"
      isTitleCentred
      withKeyboardAvoid
      withCloseButton={false}
      onBackButtonPress={close}
      testID={SohoTestKeys.ChangeDeviceNameQAM}
    >
      <View accessibilityLiveRegion="polite">
        {isSaved ? (
          <StatusView
            lottieProps={{ type: 'tick', autoPlay: true, lottieViewStyle: styles.tick }}
            title="change_device_name_quick_action_success_title"
            description="change_device_name_quick_action_success_description"
            primaryButtonProps={{
              title: 'change_device_name_quick_action_close_button',
              onPress: close,
            }}
          />
        ) : (
          <View style={styles.form}>
            <KRText
              type="primary"
              i18nKey="change_device_name_quick_action_subtitle"
              style={styles.question}
            />
            <KRInput
              label="change_device_name_quick_action_input_label"
              value={name}
              onChangeText={setName}
              onSubmitEditing={isBlank ? undefined : save}
              fontSize={14}
            />
            <KRButton
              title="change_device_name_quick_action_save_button"
              disabled={isBlank}
              onPress={save}
            />
            <KRButton
              type="secondary"
              title="change_device_name_quick_action_cancel_button"
              onPress={close}
            />
          </View>
        )}
      </View>
    </QuickActionMenu>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, marginTop: 25 },
  question: { fontFamily: Fonts.type.KorimoLt, fontSize: 24, lineHeight: 32 },
  tick: { width: 140, height: 140 },
});
