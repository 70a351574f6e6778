/*
 * Hands the visitor ids of a tag manager command to the caller's callback and stores them in the
 * tag manager's own data, one 'forever' and one for the 'session'; an error is logged as a warning
 * instead of reaching the caller.
 */
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { tagManager, type TagData } from '@/platform/tagManager';

interface VisitorIds {
  persistent?: { visitor_id_aecid?: string };
  volatile?: { visitor_id_aecid?: string };
}

/** Takes over the visitor ids that the tag manager's "tealiumdata" command brings. */
export function adobeAnalyticsCommandHandler(
  payload: TagData,
  callback: (visitorIdAecid?: string) => void,
) {
  try {
    const { persistent, volatile }: VisitorIds = payload;
    if (persistent?.visitor_id_aecid) {
      const { visitor_id_aecid } = persistent;
      callback(visitor_id_aecid);
      tagManager.addData({ visitor_id_aecid }, 'forever');
    }
    // Runs after the persistent branch, so when both ids come the volatile one is handed over and
    // stored last.
    if (volatile) {
      const { visitor_id_aecid } = volatile;
      callback(visitor_id_aecid);
      tagManager.addData({ visitor_id_aecid }, 'session');
    }
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.API_ERROR, 'Error tealium data hook', error);
  }
}
