/*
 * Draws a tab in one of two states. While loading, two placeholder sections stand in, each with
 * heading bars above one card; after that comes the title, with the error view under it if there
 * is an error. An error that is already present during loading stays hidden until loading ends.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { LoadingCards } from '../shared/LoadingCards';
import { iconRow } from '../shared/shimmerShapes';
import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';

export const headerLoadingConfig = [
  { left: bar(166, 13, { marginTop: 24, marginBottom: 27 }) },
  { left: bar(215, 12, { marginBottom: 21 }) },
];
/**
 * One row per card: LoadingCards draws a single card by default, so each of the two sections ends
 * in one card.
 */
export const settingsCardLoadingConfig = [iconRow(33)];

/** Stands for the settings while they load. */
export const SettingsLoading = () =>
  [0, 1].map((section) => (
    <Fragment key={section}>
      <Shimmer config={headerLoadingConfig} />
      <LoadingCards config={settingsCardLoadingConfig} />
    </Fragment>
  ));

/** The settings tab, which has a title and no content yet. */
export const SettingsTab = ({ isLoading, error, onTryAgainPress }: LoadState) => (
  <View style={styles.column}>
    {isLoading ? (
      <SettingsLoading />
    ) : (
      <TabTitle title="soho_business_overview_settings_tab_header_title" />
    )}
    {!isLoading && error && <TabError error={error} onPress={onTryAgainPress} />}
  </View>
);

const styles = StyleSheet.create({ column: { paddingHorizontal: 16, paddingBottom: 112 } });
