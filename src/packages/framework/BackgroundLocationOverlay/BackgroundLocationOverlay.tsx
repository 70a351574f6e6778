import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { LocationPages } from './LocationPages';
import { askForBackgroundLocation, getBackgroundOverlayVisibility } from './locationPermissions';

interface BackgroundLocationOverlayProps {
  /** After the user has closed it, it shows again only when this turns true anew. */
  isVisible: boolean;
  isBackgroundLocationDeclaredOnManifest?: boolean;
  onPrivacyPolicyPress?: () => void;
  /** Told at first whether there is anything to ask for, and false when the user closes it. */
  onVisibleStatusChange?: (isVisible: boolean) => void;
  /** Has no effect. */
  offsetDays?: number;
}

const ANDROID_11_API_LEVEL = 30;

/** Asks for the device's location at all times. It draws on Android 11 and later only. */
export function BackgroundLocationOverlay({
  isVisible,
  isBackgroundLocationDeclaredOnManifest = true,
  onPrivacyPolicyPress,
  onVisibleStatusChange,
}: BackgroundLocationOverlayProps) {
  const [isDismissed, setIsDismissed] = useState(false);
  if (isDismissed && !isVisible) setIsDismissed(false);

  const report = useEffectEvent(async () => {
    const isNeeded = await getBackgroundOverlayVisibility(isVisible);
    onVisibleStatusChange?.(isNeeded);
  });
  useEffect(() => void report(), []);

  function dismiss() {
    setIsDismissed(true);
    onVisibleStatusChange?.(false);
  }

  const canAsk = Platform.OS === 'android' && Platform.Version >= ANDROID_11_API_LEVEL;
  if (!canAsk || !isBackgroundLocationDeclaredOnManifest || !isVisible || isDismissed) return null;

  return (
    <LocationPages
      onSettingsPress={() => void askForBackgroundLocation().then(dismiss)}
      onDismiss={dismiss}
      onPrivacyPolicyPress={() => onPrivacyPolicyPress?.()}
    />
  );
}
