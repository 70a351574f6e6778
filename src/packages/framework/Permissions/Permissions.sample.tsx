/*
 * Shows two permission steps as they look within a timeline. The first is built by
 * PermissionsProvider from a fixed list that covers a plain row, a row with a nested one and a row
 * whose state is a word. The second is the step for usage access, with one action to go on and
 * another to skip.
 */
import { View } from 'react-native';

import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import type { Sample } from '@/packages/foundation/sample';
import { useTheme } from '@/packages/foundation/themes';
import { PermissionsProvider } from './PermissionsProvider';
import { SecondPermissionStep } from './SecondPermissionStep';

/**
 * Built once at module level: a call during rendering would make a new component type each time,
 * and React would remount the step and lose its state. The two empty objects are the handlers and
 * the configuration, so nothing custom takes part here.
 */
const Step = PermissionsProvider({}, {}, [
  {
    permissionsKey: 'PUSH_NOTIFICATIONS',
    title: 'onboarding_push_step_title',
    description: 'onboarding_push_step_description',
    icon: 'ic_Notification',
  },
  {
    permissionsKey: 'NETWORK',
    title: 'onboarding_permissions_network_title',
    description: 'onboarding_permissions_network_body',
    icon: 'ic_bulb',
    subPermissions: [
      {
        permissionsKey: 'LOCATION',
        title: 'onboarding_permissions_location_title',
        description: 'onboarding_permissions_location_body',
        icon: 'icInfoCircle',
      },
    ],
  },
  {
    permissionsKey: 'CAMERA',
    title: 'onboarding_permissions_camera_title',
    description: 'onboarding_permissions_camera_body',
    icon: 'icPadlockClose',
    withToggleAsText: true,
  },
]);

/** A timeline leaves this much room for the picture that hangs over a step's edge. */
const inTimeline = { marginEnd: 45 };

/**
 * The status callback receives the whole entry, but only its key and new state are reported, which
 * keeps the output short.
 */
export const WithNestedRows: Sample = function WithNestedRows({ report }) {
  return (
    <View style={inTimeline}>
      <Step
        description="permissions_step_title"
        actionTitle1="button_continue"
        image="icNetwork"
        stepsImages={getThemeImages(useTheme().name)}
        withTracking
        onPermissionStatusChange={({ permissionsKey }, isOn) =>
          report('onPermissionStatusChange')(permissionsKey, isOn)
        }
        onNextStep={report('onNextStep')}
      />
    </View>
  );
};

/**
 * Needs no provider or list, since this step is rendered directly with its texts and callbacks.
 */
export const UsageAccess: Sample = function UsageAccess({ report }) {
  return (
    <View style={inTimeline}>
      <SecondPermissionStep
        description="onboarding_second_permission_step_description"
        actionTitle1="background_location_overlay_go_to_settings_button_text"
        actionTitle2="background_location_overlay_not_now_button_text"
        image="icNetwork"
        stepsImages={getThemeImages(useTheme().name)}
        onNextStep={report('onNextStep')}
        onSkipStep={report('onSkipStep')}
      />
    </View>
  );
};
