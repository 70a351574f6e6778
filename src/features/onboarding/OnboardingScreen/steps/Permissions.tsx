import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { openAppSettings } from '@/platform/permissions';
import { PERMISSION_LIST } from '../../permissions/permissionList';
import { PermissionRows } from '../../permissions/PermissionRows';
import { useDevicePermissions } from '../../permissions/useDevicePermissions';
import type { StepProps } from './stepProps';
import { stepStyles as styles } from './stepStyles';

/** Milliseconds in which the user sees what the system is about to ask. */
const READING_TIME = 1000;
/** A browser's question can be left unanswered for good, and must not hold the user here. */
const LONGEST_WAIT = 6000;

/** Asks for the device's permissions one after the other, and goes on whatever the answers are. */
export function Permissions({ isActive, onNextStep }: StepProps) {
  const { granted, request } = useDevicePermissions();
  const [isRequesting, setIsRequesting] = useState(true);

  useEffect(() => {
    if (!isActive) return;
    let isOpen = true;
    async function requestAll() {
      for (const entry of PERMISSION_LIST) if (isOpen) await request(entry);
      setIsRequesting(false);
    }
    const timers = [
      setTimeout(() => void requestAll(), READING_TIME),
      setTimeout(() => setIsRequesting(false), LONGEST_WAIT),
    ];
    return () => {
      isOpen = false;
      timers.forEach(clearTimeout);
    };
  }, [isActive, request]);

  return (
    <View style={styles.body}>
      <PermissionRows granted={granted} onPress={() => void openAppSettings()} />
      {isRequesting ? (
        <LoadingSpinner lottieViewStyle={styles.smallSpinner} />
      ) : (
        <KRButton
          title="button_continue"
          onPress={onNextStep}
          style={styles.action}
          testKey="continuePermissionButton"
        />
      )}
    </View>
  );
}
