/*
 * Renders the settings as a list of sections and reports the view to analytics. A feature flag
 * picks one of two complete configurations, so the screen itself knows none of the sections.
 */
import { useEffect } from 'react';

import { useTrackView } from '@/core/analytics/useTrackView';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { AppSettingsTrackingManager } from '@/packages/framework/analytics/trackingManagers';
import { SettingsSectionList } from '../section/SettingsSectionList';
import { settingsConfig, settingsConfigQMA } from './settingsConfig';

export default function SettingsScreen() {
  const sections = useFeatureFlag(UnleashFF.BPU_230_QMA12) ? settingsConfigQMA : settingsConfig;
  useTrackView('My account:Settings');
  // The empty dependency list reports once per mount, and void keeps the effect from returning a
  // value that React would take for a cleanup.
  useEffect(() => void AppSettingsTrackingManager.trackView(), []);

  return (
    <SettingsSectionList title="settings_title" settings={sections} onClose={useLeaveScreen()} />
  );
}
