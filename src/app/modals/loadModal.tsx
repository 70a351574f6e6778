/*
 * Wraps the import of a modal's body so that the open sheet shows a spinner while it loads and a
 * retry view when it fails. `loadModal` hands both views to `loadLater`, and the failure view
 * finds out through the contexts which modal it stands in.
 */
import { useContext, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalManagerContext, ModalStackContext } from '@/core/modals/modalManagerContext';
import { BodyNotLoaded } from '@/core/modals/SheetNotLoaded';
import { useModal } from '@/core/modals/useModal';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { Translator } from '@/packages/foundation/services/translator';

/**
 * The label is translated when the spinner is drawn. The element itself is made once per
 * `loadModal` call, too early to fix a language.
 */
const Waiting = () => (
  <View role="progressbar" aria-label={Translator.translate('query_loading')} style={styles.room}>
    <LoadingSpinner />
  </View>
);

function NotLoaded({ onRetry }: { onRetry: () => void }) {
  // The failed modal has to be the first entry of the stack. With an empty stack the name is '',
  // which still lets `useModal` run on every render.
  const name = useContext(ModalStackContext)[0]?.modalName ?? '';
  const { config } = useContext(ModalManagerContext).register[name] ?? {};
  const { closeModal } = useModal(name);
  // Only an explicit `false` takes the button away: a missing entry, a missing config and
  // `undefined` all leave the modal closable.
  const isClosable = config?.withCloseButton !== false;
  return <BodyNotLoaded onRetry={onRetry} closeModal={isClosable ? closeModal : undefined} />;
}

/** The body of a modal, for which a spinner stands in the open sheet until its code is there. */
export const loadModal = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => loadLater(load, { waiting: <Waiting />, failure: (retry) => <NotLoaded onRetry={retry} /> });

const styles = StyleSheet.create({ room: { paddingVertical: 48 } });
