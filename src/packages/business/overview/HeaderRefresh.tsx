/*
 * Wires the refresh label to the current theme's images and to this header's text keys. It passes
 * no update time, so the age counts from when the label first shows until a refresh succeeds.
 */
import { StyleSheet } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import { useTheme } from '@/packages/foundation/themes';
import { LastUpdatedLabel, type LastUpdatedLabelProps } from './LastUpdatedLabel';

const keys = {
  updating: 'soho_refresh_title_updating',
  updatedNow: 'soho_refresh_title_updated_just_now',
  sinceLastUpdate: 'soho_refresh_title_updated_min_ago',
};

/** The refresh at the end of a sub-header's last line. */
export function HeaderRefresh({ onRefresh }: Pick<LastUpdatedLabelProps, 'onRefresh'>) {
  return (
    <LastUpdatedLabel
      onRefresh={onRefresh}
      images={getThemeImages(useTheme().name)}
      refreshTitleStatusKeys={keys}
      containerStyle={styles.end}
    />
  );
}

/**
 * The auto margin takes up the free space before the label.
 */
const styles = StyleSheet.create({ end: { marginLeft: 'auto', flexShrink: 1 } });
