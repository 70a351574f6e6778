import { selectPersistedIsSelfEmployed } from '@/core/store/selectors/onboarding';
import { getCreateAccount, getSelfEmployedStatus } from '@/core/store/selectors/tariffPurchase';
import { SignUpTypeEnum } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import type { TagData } from '@/platform/tagManager';
import { VisitorCustomerSegment, VisitorLoginStatusEnum } from './visitor';

/** Journeys whose pages the component packages report step by step. */
const groupJourneys: unknown[] = ['Splash', 'Login'];

const loginPageNames: unknown[] = ['Upfront Login', 'Login'];

const segment = (isSelfEmployed?: boolean) =>
  isSelfEmployed ? VisitorCustomerSegment.BUSINESS : VisitorCustomerSegment.CONSUMER;

const isGroupData = (data: TagData) => 'component_name' in data && 'journey_type' in data;

export const isGroupPage = (journeyType: unknown, data: TagData) =>
  groupJourneys.includes(journeyType) && isGroupData(data);

/** Steps of a login that say nothing that its other pages don't. */
const isMinorLoginStep = (name: string, data: TagData) =>
  data.page_section === 'Login:Text fields completed' ||
  data.page_section === 'Login:Loading' ||
  (data.page_section === 'Login:Empty fields' && name === 'visitor_login_start') ||
  data.visitor_login_status === VisitorLoginStatusEnum.LOGGED_IN ||
  data.event_category === 'Button';

/** What is sent of a page of a group journey; nothing when the page is not worth a view. */
export function handleGroupPages(name: string, data: TagData): TagData | undefined {
  const {
    journey_type,
    page_section,
    component_name,
    component_version,
    component_owner,
    ...page
  } = data;
  if (journey_type === 'Splash') return undefined;
  if (!loginPageNames.includes(data.page_name)) return page;
  if (isMinorLoginStep(name, data)) return undefined;
  return {
    ...page,
    page_name: 'Zelto:Login',
    event_label: segment(getSelfEmployedStatus(store.getState())),
  };
}

/** How the login was tried, and by whom. */
export function describeLogin(): TagData {
  const state = store.getState();
  const isByEmail = getCreateAccount(state).signUpType === SignUpTypeEnum.BY_EMAIL;
  const isSelfEmployed = selectPersistedIsSelfEmployed(state);
  return {
    visitor_login_type: isByEmail ? 'e-mail' : 'idp',
    ...(isSelfEmployed !== undefined && { event_label: segment(isSelfEmployed) }),
  };
}

export const handleLoginError = (data: TagData): TagData => ({ ...data, ...describeLogin() });
