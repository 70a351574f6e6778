/*
 * Wraps a root component so that it gets the display option as a prop and its descendants get it
 * through the context. The state starts undefined, which reads as auto until storage answers or
 * somebody chooses.
 */
import { useCallback, useEffect, useMemo, useState, type ComponentType } from 'react';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { DisplayContext, isDisplayOption, OptionsEnum, type DisplayOption } from './options';

const STORAGE_KEY = 'displayOption';

/** Holds the choice between automatic, light and dark, and keeps it for the next start. */
export function withDisplayOptions(Root: ComponentType<{ displayOption: DisplayOption }>) {
  return function DisplayOptions() {
    const [chosen, choose] = useState<DisplayOption>();
    const option = chosen ?? OptionsEnum.auto;

    // Storage answers late, so a choice made meanwhile wins: with 'dark' chosen before a stored
    // 'light' arrives, newer ?? stored stays 'dark'.
    useEffect(() => {
      keyValueStorage
        .getItem(STORAGE_KEY)
        .then((stored) => isDisplayOption(stored) && choose((newer) => newer ?? stored))
        .catch(() => {});
    }, []);

    const changeTheme = useCallback((next: DisplayOption) => {
      choose(next);
      keyValueStorage.setItem(STORAGE_KEY, next).catch(() => {});
    }, []);

    const context = useMemo(() => ({ option, changeTheme }), [option, changeTheme]);
    return (
      <DisplayContext.Provider value={context}>
        <Root displayOption={option} />
      </DisplayContext.Provider>
    );
  };
}
