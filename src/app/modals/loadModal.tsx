import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyNotLoaded } from '@/core/modals/SheetNotLoaded';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { Translator } from '@/packages/foundation/services/translator';

const Waiting = () => (
  <View role="progressbar" aria-label={Translator.translate('query_loading')} style={styles.room}>
    <LoadingSpinner />
  </View>
);

/** The body of a modal, for which a spinner stands in the open sheet until its code is there. */
export const loadModal = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) =>
  loadLater(load, { waiting: <Waiting />, failure: (retry) => <BodyNotLoaded onRetry={retry} /> });

const styles = StyleSheet.create({ room: { paddingVertical: 48 } });
