/*
 * Lets a host open a dialog that asks for a group name, checks it while it is typed and then has
 * the host save it. The host calls openQAM through the ref; the steps of confirming, loading,
 * success and failure are run by ConfirmationModalJourney. The typed name lives here, and each
 * change also sets the state of the confirm button inside the journey, so the two have to be
 * updated together.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemeColors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { Images } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import {
  ConfirmationModalJourney,
  type ConfirmationModalJourneyHandle,
  type JourneyConfigs,
} from '@/packages/framework/ConfirmationModalJourney/ConfirmationModalJourney';

/**
 * The confirm button starts disabled because the name starts empty; handleChange enables it. The
 * texts are catalogue keys.
 */
const steps: JourneyConfigs<undefined> = {
  confirmationQuickActionConfig: {
    title: 'soho_groups_confirmation_quick_action_title',
    description: 'soho_groups_confirmation_quick_action_description',
    confirmButtonTitle: 'soho_groups_confirmation_quick_action_confirm_btn',
    cancelButtonTitle: 'soho_groups_confirmation_quick_action_cancel_btn',
    confirmButtonDisabled: true,
  },
  loadingScreenConfig: { subTitle: 'soho_groups_loading_modal_title' },
  successConfigScreen: {
    title: 'soho_groups_success_modal_title',
    description: 'soho_groups_success_modal_description',
    primaryButtonProps: { title: 'soho_groups_success_modal_primary_button_title' },
  },
  failureConfigScreen: {
    title: 'soho_groups_failure_modal_title',
    primaryButtonProps: { title: 'soho_groups_failure_modal_primary_button_title' },
    secondaryButtonProps: { title: 'soho_groups_failure_modal_secondary_button_title' },
  },
};

export interface CreateGroupModalHandle {
  openQAM: () => void;
}

interface CreateGroupModalProps {
  ref?: Ref<CreateGroupModalHandle>;
  groups: readonly { name: string }[];
  /** Fails by throwing; the message of its error is shown. */
  onSaveGroupName: (name: string) => unknown;
}

/**
 * Ignores case and outer spaces, so ' SALES ' and 'Sales' both become 'sales' and count as the
 * same name.
 */
const comparable = (name: string) => name.trim().toLowerCase();

/** Asks for the name of a new group, one that no group has yet, and hands it to its host. */
export function CreateGroupModal({ ref, groups, onSaveGroupName }: CreateGroupModalProps) {
  const errorColor = useThemeColors().textInput.error.tintColor;
  const journey = useRef<ConfirmationModalJourneyHandle<undefined>>(null);
  const [name, setName] = useState('');
  // A blank name is not reported as taken, so an empty field shows no warning although it cannot
  // be confirmed.
  const isTaken = (text: string) =>
    text.trim() !== '' && groups.some((group) => comparable(group.name) === comparable(text));

  useImperativeHandle(ref, () => ({
    openQAM() {
      // The component stays mounted between openings, so the name from the last time has to be
      // cleared.
      setName('');
      // Set before opening, so that the journey starts from these steps and with the confirm
      // button disabled, whatever an earlier round left behind.
      journey.current?.setConfigs(steps);
      journey.current?.openQAM();
    },
  }));

  function handleChange(text: string) {
    setName(text);
    // Checks the new text and not name, which keeps its old value in this closure until the next
    // render.
    journey.current?.setConfirmationButtonDisableState(!text.trim() || isTaken(text));
  }

  // The name stays in state after a failed save, so trying again hands over the same one. The
  // warning is derived from that state on each render and needs no flag of its own.
  return (
    <ConfirmationModalJourney
      ref={journey}
      functionToBeExecuted={() => onSaveGroupName(name)}
      confirmationChildren={
        <KRInput
          value={name}
          onChangeText={handleChange}
          label={Translator.translate('soho_groups_confirmation_quick_action_input')}
          error={isTaken(name)}
          showHelperText={isTaken(name)}
          customHelperText={
            <View style={styles.hint} role="alert">
              <Icon name={Images.ic_warning_mid_active} size={19} />
              <KRGText
                i18nKey="soho_my_users_and_groups_error_add_group"
                QMA12IconButton
                color={errorColor}
                style={styles.hintText}
              />
            </View>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4, marginBottom: 12 },
  hintText: { flex: 1 },
});
