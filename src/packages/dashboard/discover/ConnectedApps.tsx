/*
 * Checks which of the given apps are installed and draws them as a list whose buttons open an app,
 * follow its link or lead to the store. The check is asynchronous, and its result is kept in state
 * together with the apps. A counter starts it again: the parent receives a callback that raises
 * the counter, and the effect that depends on it repeats the check.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { canOpenApp } from '@/platform/otherApps';
import { openApp, openInStore } from './appLinks';
import {
  bareList,
  DashboardList,
  type DashboardListProps,
  type DashboardListRow,
} from './DashboardList';
import type { ConnectedApp } from './discoverItem';

interface ConnectedAppsProps extends Omit<DashboardListProps, 'items'> {
  items: ConnectedApp[];
  /** Is handed, once, the way to have the apps looked for again. */
  onRefreshConnectedApps?: (refresh: () => void) => void;
}

type CheckedApp = ConnectedApp & { isInstalled: boolean };

/**
 * Platforms other than iOS use the Android link.
 */
const linkOf = ({ extraInfo: { url } }: ConnectedApp) =>
  Platform.OS === 'ios' ? url?.ios : url?.android;

/**
 * An app with a link is not looked for and counts as not installed. The order of the items is
 * kept, and a single failed look-up rejects the whole batch.
 */
const prepareItems = (items: ConnectedApp[]) =>
  Promise.all(
    items.map(async (app) => ({
      ...app,
      isInstalled: !linkOf(app) && (await canOpenApp(app.extraInfo.appSchema)),
    })),
  );

function open(app: CheckedApp) {
  const { appSchema, appId, packageInfo } = app.extraInfo;
  const link = app.isInstalled ? appSchema : linkOf(app);
  if (link) openApp(link);
  else openInStore(appSchema, appId, packageInfo);
}

/** The operator's other apps, each with the way to open it or to get it. */
export function ConnectedApps({ items, onRefreshConnectedApps, ...list }: ConnectedAppsProps) {
  const { colors } = useTheme();
  const [apps, setApps] = useState<CheckedApp[]>([]);
  const [round, setRound] = useState(0);

  // The updater form lets the parent hold this callback across renders without counting from an
  // old round.
  const register = useEffectEvent(() =>
    onRefreshConnectedApps?.(() => setRound((last) => last + 1)),
  );
  // A failed check leaves the former list on screen.
  const check = useEffectEvent(() => void prepareItems(items).then(setApps, () => undefined));
  useEffect(() => {
    register();
  }, []);
  // Runs on mount and whenever the round changes; the number itself has no other use.
  useEffect(() => check(), [round]);

  // Covers the time before the first result, so no button shows a guess.
  if (apps.length === 0) return null;

  const installed = {
    buttonText: 'dashboard_app_open_action_label',
    buttonType: 'secondary',
    buttonStyle: [styles.button, styles.outlined, { borderColor: colors.borderColorFive }],
    buttonTextStyle: [styles.buttonText, { color: colors.headerTitleColor }],
  } satisfies Partial<DashboardListRow>;
  const missing = {
    buttonText: 'dashboard_app_get_action_label',
    buttonStyle: styles.button,
    buttonTextStyle: styles.buttonText,
    itemAccessibilityLabel: 'ConnectedAppsItem',
    itemButtonAccessibilityLabel: 'ConnectedAppsButton',
    itemIconAccessibilityLabel: 'ConnectedAppsIcon',
    itemTitleAccessibilityLabel: 'ConnectedAppsTitle',
  };
  const divider = { borderBottomWidth: 1, borderBottomColor: colors.horizontalLineColor };
  // The line under a row is left out on the last one, so a single app has none. Only the button
  // reacts to a press, as the row itself is not clickable.
  const rows = apps.map((app, index) => ({
    extraInfo: app.extraInfo,
    onPress: () => open(app),
    isClickable: false,
    leftIconSize: 36,
    textStyle: [styles.text, { color: colors.headerColor }],
    containerStyle: [styles.row, index < apps.length - 1 && divider],
    ...(app.isInstalled ? installed : missing),
  }));

  return (
    <DashboardList
      {...bareList}
      items={rows}
      itemsContainerStyle={[styles.block, { backgroundColor: colors.tintColor }]}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: 6, borderRadius: 6, boxShadow: `0 2px 8px ${Colors.linegrey}` },
  row: { paddingVertical: 6, paddingHorizontal: 0, marginHorizontal: 15, borderTopWidth: 0 },
  text: { fontSize: Fonts.size.input, lineHeight: 24 },
  button: { minWidth: 89, height: 32, paddingHorizontal: 8 },
  outlined: { borderWidth: 1, backgroundColor: Colors.transparent },
  buttonText: { ...Fonts.type.bold, fontSize: Fonts.size.regularSmall, lineHeight: 20 },
});
