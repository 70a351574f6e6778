/*
 * Reads and clears one log file on behalf of a screen. On opening, the store's state is logged
 * first and the file read afterwards. Every outcome replaces the file state whole, so text and
 * hasFailed are never set together.
 */
import { useCallback, useEffect, useState } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { store } from '@/core/store/store';
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { readText, writeText } from '@/platform/files';

const secrets = ['access_token', 'refresh_token', 'password', 'lastCustomer', 'Repay'];

/**
 * Returning undefined from the replacer makes JSON.stringify leave out the property, name and all,
 * at any depth.
 */
const getStateText = () =>
  JSON.stringify(hideSecrets(store.getState()), (name, value: unknown) =>
    secrets.includes(name) ? undefined : value,
  );

/** The text of a log. Opening one adds the store's state to the app's log, for whoever gets it. */
export function useLogFile(path: string) {
  const [file, setFile] = useState<{ text?: string; hasFailed?: boolean }>({});

  const read = useCallback(async () => {
    try {
      setFile({ text: await readText(path) });
    } catch (error) {
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'reading log file', error);
      setFile({ hasFailed: true });
    }
  }, [path]);

  useEffect(() => {
    LoggerManager.debug('Store state', getStateText());
    // The timer starts the read after the current task, behind the logging above. The cleanup
    // cancels a read that has not begun.
    const timer = setTimeout(() => void read());
    return () => clearTimeout(timer);
  }, [read]);

  async function clear() {
    // The text is emptied only once the write has succeeded. After a failure the old text stays on
    // screen and the error is logged.
    try {
      await writeText(path, '');
      setFile({ text: '' });
    } catch (error) {
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'writing log file', error);
    }
  }

  return { ...file, read, clear };
}
