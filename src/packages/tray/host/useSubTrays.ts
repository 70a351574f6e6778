import { useEffect, useRef, useState } from 'react';

import { ACTION_DURATIONS } from '../animations/AnimationManager';
import { Tray_Actions_Types, type CategoryGroup, type TrayAction } from '../types';

const { OPEN, CLOSE, CHANGE, SWITCH } = Tray_Actions_Types;

interface SubTrays {
  activeSubTray: number;
  trayAction: TrayAction;
}

const closed: SubTrays = { activeSubTray: -1, trayAction: CLOSE };

/** Which sub-tray is open and how it came to be. Whether one is, the configuring screen holds. */
export function useSubTrays(isModalVisible: boolean, setVisible?: (isVisible: boolean) => void) {
  const [state, setState] = useState<SubTrays>({ activeSubTray: -1, trayAction: '' });
  const [selectedTab, setSelectedTab] = useState<CategoryGroup['id']>();
  const switching = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(switching.current), [isModalVisible]);

  const [wasVisible, setWasVisible] = useState(isModalVisible);
  if (wasVisible !== isModalVisible) {
    setWasVisible(isModalVisible);
    if (!isModalVisible) setState(closed);
  }

  /** Opens the sub-tray at that position; closes it if it is the open one, or without a position. */
  function toggleModal(position?: number) {
    clearTimeout(switching.current);
    if (position === undefined || position === state.activeSubTray) {
      setState(closed);
      setVisible?.(false);
    } else if (state.activeSubTray < 0) {
      setSelectedTab(undefined);
      setState({ activeSubTray: position, trayAction: OPEN });
      setVisible?.(true);
    } else {
      setState({ ...state, trayAction: CHANGE });
      switching.current = setTimeout(() => {
        setSelectedTab(undefined);
        setState({ activeSubTray: position, trayAction: SWITCH });
      }, ACTION_DURATIONS[CHANGE]);
    }
  }

  return { ...state, toggleModal, selectedTab, setSelectedTab };
}
