import { createContext, useContext, useLayoutEffect, useMemo, useState } from 'react';
import { Modal, Platform } from 'react-native';

import type { ModalViewProps } from './contract';
import { screenLine } from './line';
import { AWAY, Presentation } from './presentation';

/** What a modal is presented over: the app's screens, or the modal that it stands in. */
const Ground = createContext({ line: screenLine, isReady: true });

function ModalInTurn({ visible = true, isUrgent, onShow, onDismiss, ...props }: ModalViewProps) {
  const ground = useContext(Ground);
  const [{ phase, turn, wasRefused }, setState] = useState(AWAY);
  const [presentation] = useState(() => new Presentation(ground.line, setState));
  const isWanted = visible && ground.isReady;
  useLayoutEffect(() => presentation.want(isWanted, isUrgent), [presentation, isWanted, isUrgent]);
  useLayoutEffect(() => () => presentation.reportUnmounted(), [presentation]);

  const isReady = phase === 'shown';
  const inner = useMemo(() => ({ line: presentation.inner, isReady }), [presentation, isReady]);
  if (phase === 'away' || phase === 'waiting') return null;

  return (
    <Modal
      {...props}
      key={turn}
      visible={phase !== 'leaving'}
      onShow={(event) => {
        presentation.reportShown();
        onShow?.(event);
      }}
      onDismiss={() => {
        presentation.reportDismissed();
        onDismiss?.();
      }}
    >
      {/* While it tries again and again it is empty, so that its content does not start each time. */}
      <Ground.Provider value={inner}>{wasRefused ? null : props.children}</Ground.Provider>
    </Modal>
  );
}

/**
 * The platform's modal view, to be used in place of `Modal`. iOS presents one modal at a time and
 * drops any other for good, so there each waits until the one before it is gone. Let it leave by
 * clearing `visible`: after one that was unmounted the next has to wait longer.
 */
export const ModalView = (props: ModalViewProps) =>
  Platform.OS === 'ios' ? <ModalInTurn {...props} /> : <Modal {...props} />;
