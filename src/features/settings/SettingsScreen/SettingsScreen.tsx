import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { useTrackView } from '@/core/analytics/useTrackView';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { AppSettingsTrackingManager } from '@/packages/framework/analytics/trackingManagers';
import { sectionListStyle, SettingsSectionView } from '../section/SettingsSectionView';
import { settingsTestIds } from '../testIds';
import { settingsConfig, settingsConfigQMA } from './settingsConfig';

export default function SettingsScreen() {
  const sections = useFeatureFlag(UnleashFF.BPU_230_QMA12) ? settingsConfigQMA : settingsConfig;
  useTrackView('My account:Settings');
  useEffect(() => void AppSettingsTrackingManager.trackView(), []);

  return (
    <AppScreenContainer
      title="settings_title"
      onClose={useLeaveScreen()}
      closeButtonTestID={settingsTestIds.AppSettingsCloseBtn}
      testID={settingsTestIds.appSettingsKRScreen}
    >
      <ScrollView
        contentContainerStyle={sectionListStyle}
        showsVerticalScrollIndicator={false}
        testID={settingsTestIds.AppSettingsScroll}
      >
        {sections.map((section) => (
          <SettingsSectionView key={section.title ?? 'version'} setting={section} />
        ))}
      </ScrollView>
    </AppScreenContainer>
  );
}
