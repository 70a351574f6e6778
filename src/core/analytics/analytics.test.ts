/*
 * Checks what reaches the tag manager when the app, the component packages, the focus hook or a
 * remote command report something. Each test sends through TealiumHelper, directly or by way of a
 * tracking manager, and then reads the recorded trackedTags. The real store takes part, because
 * views draw on its data and write back to it. State therefore outlives a test unless beforeEach
 * resets it.
 */
import { renderHook } from '@testing-library/react-native';
import { useIsFocused } from '@react-navigation/native';

import { setIsSelfEmployed } from '@/core/store/slices/tariffPurchase';
import { changeData } from '@/core/store/slices/tealium';
import { dispatch, store } from '@/core/store/store';
import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { SplashTrackingManager } from '@/packages/foundation/analytics/splashTrackingManager';
import {
  AppSettingsTrackingManager,
  DashboardTrackingManager,
  PaymentTrackingManager,
} from '@/packages/framework/analytics/trackingManagers';
import { trackedTags } from '@/platform/tagManager';
import { adobeAnalyticsCommandHandler } from './adobeAnalyticsCommandHandler';
import { TealiumHelper } from './tealiumHelper';
import { useTrackView } from './useTrackView';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

/**
 * Both can be called without their object, since neither uses this.
 */
const { trackView, trackEvent } = TealiumHelper;

// Registers the helper with the packages' AnalyticsManager, so that the tracking managers' reports
// can be read from the same trackedTags as the app's own.
AnalyticsManager.addAnalyticsInstance(TealiumHelper);

beforeEach(() => {
  // Emptied in place, because an imported binding can't be assigned a new array.
  trackedTags.length = 0;
  // The store is shared by the tests, and a value left from an earlier one would change the
  // event_label of login pages.
  dispatch(setIsSelfEmployed(undefined));
});

/**
 * The latest tag, or undefined when nothing has been sent since the reset.
 */
const sent = () => trackedTags.at(-1);

it('sends a view with the data of the app, under the names of the tag manager', () => {
  const callback = jest.fn();
  // Covers the renaming rules: visitorLoginStatus becomes visitor_login_status, event25 splits
  // into event_25, page_section stays as it is, and AB is kept because it consists of capitals
  // only.
  const data = { visitorLoginStatus: 'logged in', page_section: 'Dashboard', AB: 1, event25: 2 };
  trackView('Dashboard:Consents', data, callback);
  expect(sent()).toEqual({
    kind: 'view',
    name: 'Dashboard:Consents',
    data: expect.objectContaining({
      page_name: 'Zelto:Dashboard:Consents',
      page_section: 'Dashboard',
      page_channel: 'Zelto',
      visitor_login_status: 'logged in',
      AB: 1,
      event_25: 2,
      's.contextData.a.AppID': expect.stringMatching(/^Zelto /),
    }),
  });
  // The callback gets the data under the caller's own names, not the renamed view that was sent.
  expect(callback).toHaveBeenCalledWith(data);
  expect(JSON.parse(store.getState().tealium.modalData ?? '')).toEqual(sent()?.data);

  // The prefix is looked for anywhere in the name, not just at its start, so this name doesn't get
  // a second one.
  trackView('My Zelto:Page');
  expect(sent()?.data.page_name).toBe('My Zelto:Page');
});

it('sends the reason of a failed call once, and never a secret', () => {
  // The error waits in the store until the next view picks it up. That view removes it afterwards,
  // which is why the second view below has no page_error.
  dispatch(changeData({ pageError: 'GET /me?token=abc123 failed' }));
  trackView('Dashboard');
  expect(sent()?.data.page_error).toBe('GET /me?token=*** failed');
  expect(store.getState().tealium.modalData).not.toContain('abc123');

  trackView('Dashboard');
  expect(sent()?.data).not.toHaveProperty('page_error');

  // Events have their secrets masked like views, but get neither a page name nor the app's data,
  // so the whole object can be compared.
  trackEvent('ui_interaction', { password: 'abc123', event_label: 'Pay' });
  expect(sent()?.data).toEqual({ password: '***', event_label: 'Pay' });
});

describe('of the pages of a login', () => {
  const component = { component_name: 'a', component_version: '1', component_owner: 'b' };
  // Having both component_name and journey_type makes this a group page, and the page name 'Login'
  // subjects it to the filter for minor login steps.
  const page = { ...component, journey_type: 'Login', page_name: 'Login' };

  // Each row adds one reason to be dropped. 'Login:Empty fields' is dropped only under the name
  // visitor_login_start; the next test sends the same section as 'start'.
  it.each([
    ['start', { ...page, page_section: 'Login:Loading' }],
    ['start', { ...page, page_section: 'Login:Text fields completed' }],
    ['visitor_login_start', { ...page, page_section: 'Login:Empty fields' }],
    ['start', { ...page, visitor_login_status: 'logged in' }],
    ['start', { ...page, event_category: 'Button' }],
    ['start', { ...page, journey_type: 'Splash' }],
  ])('keeps back %s %j', (name, data) => {
    // A view that is kept back returns before the callback, so callers must not rely on being
    // called for each page.
    const callback = jest.fn();
    trackView(name, data, callback);
    expect(trackedTags).toEqual([]);
    expect(callback).not.toHaveBeenCalled();
  });

  it('sends the others without what the package says of itself', () => {
    dispatch(setIsSelfEmployed(true));
    trackView('start', { ...page, page_section: 'Login:Empty fields' });
    expect(sent()?.data).toMatchObject({ page_name: 'Zelto:Login', event_label: 'Business' });
    const keys = Object.keys(sent()?.data ?? {});
    expect(keys.filter((key) => /^component|journey_type|page_section/.test(key))).toEqual([]);
  });

  // An unknown status leaves event_label out altogether, whereas false is an answer and gives
  // 'Consumer'.
  it.each([
    [undefined, undefined],
    [true, 'Business'],
    [false, 'Consumer'],
  ])('describes a failed login when self-employed is %s', (isSelfEmployed, label) => {
    dispatch(setIsSelfEmployed(isSelfEmployed));
    // Without a journey_type this is no group page, so the view is sent with its section, and the
    // section 'Login:Error' adds the login details.
    trackView('Login', { page_section: 'Login:Error' });
    expect(sent()?.data.visitor_login_type).toBe('e-mail');
    expect(sent()?.data.event_label).toBe(label);
  });
});

describe('the component packages', () => {
  it('send views with their journey and their own name', () => {
    DashboardTrackingManager.trackView();
    expect(sent()).toMatchObject({
      name: 'page_view',
      data: {
        journey_type: 'Dashboard',
        page_section: 'Dashboard',
        component_name: '@krgroup-monolane/framework',
        component_version: '6.13.0',
      },
    });
    // The caller may replace the journey but not the component's name, which the package sets
    // itself.
    AppSettingsTrackingManager.trackView({ journey_type: 'Other', component_name: 'other' });
    expect(sent()?.data).toMatchObject({
      journey_type: 'Other',
      component_name: '@krgroup-monolane/framework',
    });
    PaymentTrackingManager.trackView('Top-up', 'GIFT_AFTER_PAY');
    expect(sent()).toMatchObject({ name: 'Top-up', data: { journey_type: 'Top-up' } });
  });

  it('send events with their journey alone', () => {
    AppSettingsTrackingManager.trackEvent('press', { event_label: 'x' });
    expect(sent()?.data).toEqual({ journey_type: 'App Settings', event_label: 'x' });
    PaymentTrackingManager.trackEvent('press', 'EDIT_AUTO_BILL', { event_label: 'x' });
    expect(sent()?.data).toEqual({ event_label: 'x' });
  });

  it('report the splash, which is not sent', () => {
    SplashTrackingManager.trackView();
    expect(trackedTags).toEqual([]);
  });
});

it('reports a screen each time it gains focus', () => {
  // The mocked value holds for later renders until it is replaced, so each step below sets the
  // focus first and then renders again.
  const isFocused = jest.mocked(useIsFocused).mockReturnValue(true);
  const { rerender } = renderHook(({ name }: { name: string }) => useTrackView(name), {
    initialProps: { name: 'first' },
  });
  // Still focused, so the new name alone must not send a view.
  rerender({ name: 'second' });
  isFocused.mockReturnValue(false);
  rerender({ name: 'second' });
  // Gaining focus again reports the name of the latest render, 'second', and not the one that the
  // hook started with.
  isFocused.mockReturnValue(true);
  rerender({ name: 'second' });
  expect(trackedTags.map(({ name }) => name)).toEqual(['first', 'second']);
});

// The ids stay in the tag manager's data and go along with later events. Since beforeEach doesn't
// remove them, this test comes after those that compare whole events.
it('takes over the visitor ids of the remote command', () => {
  const ids: unknown[] = [];
  adobeAnalyticsCommandHandler(
    { persistent: { visitor_id_aecid: 'lasting' }, volatile: { visitor_id_aecid: 'passing' } },
    (id) => ids.push(id),
  );
  trackEvent('press');
  expect(ids).toEqual(['lasting', 'passing']);
  expect(sent()?.data).toEqual({ visitor_id_aecid: 'passing' });
});
