import { selectTealiumState } from '@/core/store/selectors/tealium';
import { changeModalData, removeData } from '@/core/store/slices/tealium';
import { store } from '@/core/store/store';
import {
  FoundationTealiumAdapter,
  type EnvironmentEnum,
} from '@/packages/foundation/analytics/foundationTealiumAdapter';
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import {
  tagManager,
  tagManagerConfiguration,
  type RemoteCommandHandler,
  type TagData,
} from '@/platform/tagManager';
import { handleGroupPages, handleLoginError, isGroupPage } from './loginPages';
import { renameTealiumProperties } from './renameTealiumProperties';

/** Whoever takes the app's views and events; each operation is called only where there is one. */
type TrackingInstance = Partial<typeof FoundationTealiumAdapter>;

const APP_PREFIX = 'Zelto:';

let instance: TrackingInstance = FoundationTealiumAdapter;

// Reasons of failed calls go along with views, and may quote what was sent.
const withoutSecrets = (data: TagData) => hideSecrets(data) as TagData;

const toPageName = (name: string) => (name.includes(APP_PREFIX) ? name : APP_PREFIX + name);

/** A view's own data with that of the app; nothing when the view is not worth sending. */
function describeView(name: string, data: TagData) {
  const appData = selectTealiumState(store.getState()).data;
  const merged = renameTealiumProperties({ ...appData, ...data });
  const described = merged.page_section === 'Login:Error' ? handleLoginError(merged) : merged;
  return isGroupPage(data.journey_type, described)
    ? handleGroupPages(name, { ...described, ...renameTealiumProperties(appData) })
    : { ...described, page_name: toPageName(name) };
}

/** Every view and interaction that the app reports passes through here. */
export const TealiumHelper = {
  initialize: (account: string, profile: string, environment: EnvironmentEnum) =>
    tagManager.initialize(tagManagerConfiguration(account, profile, environment)),

  setInstance(newInstance: TrackingInstance) {
    instance = newInstance;
  },

  configure: (account: string, profile: string, environment: EnvironmentEnum) =>
    instance.configure?.(account, profile, environment),

  addRemoteCommand: (id: string, handler: RemoteCommandHandler) =>
    instance.addRemoteCommand?.(id, handler),

  trackEvent: (name: string, data: TagData = {}) =>
    instance.trackEvent?.(name, withoutSecrets(data)),

  trackView(name: string, data: TagData = {}, callback?: (data: TagData) => void) {
    const description = describeView(name, data);
    if (!description) return;

    const view = withoutSecrets(description);
    instance.trackView?.(name, view);

    const text = JSON.stringify(view, null, 4);
    LoggerManager.log('%H Logging track view', toPageName(name), '%H data', text);
    store.dispatch(changeModalData(text));
    // The reason of a failure belongs to one view only.
    store.dispatch(removeData('pageError'));
    callback?.(data);
  },
};
