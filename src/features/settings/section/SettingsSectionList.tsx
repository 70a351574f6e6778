/*
 * Puts a titled, closable container around a scroll view and draws the given sections in it from
 * top to bottom.
 */
import { ScrollView } from 'react-native';

import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { settingsTestIds } from '../testIds';
import {
  scrollViewContentContainer,
  SettingsSectionView,
  type SettingsSection,
} from './SettingsSectionView';

interface SettingsSectionListProps {
  /** Catalogue key. */
  title: string;
  /**
   * Shown in array order. A section's title doubles as its React key, so titles have to differ
   * within one list; an untitled section is keyed by its index.
   */
  settings: SettingsSection[];
  onClose: () => void;
}

/** A screen of sections, one under another. */
export const SettingsSectionList = ({ title, settings, onClose }: SettingsSectionListProps) => (
  <AppScreenContainer
    title={title}
    onClose={onClose}
    closeButtonTestID={settingsTestIds.AppSettingsCloseBtn}
    testID={settingsTestIds.appSettingsKRScreen}
  >
    <ScrollView
      contentContainerStyle={scrollViewContentContainer}
      showsVerticalScrollIndicator={false}
      testID={settingsTestIds.AppSettingsScroll}
    >
      {settings.map((section, index) => (
        <SettingsSectionView key={section.title ?? index} setting={section} />
      ))}
    </ScrollView>
  </AppScreenContainer>
);
