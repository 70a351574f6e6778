/*
 * Builds the sections for looking into the app and steering the services around it: version, push
 * user, environment, logs, analytics, web address and previews of screens. The rows pass a press
 * on to navigation, a modal, the store or the website module. Only the push user id is kept in
 * component state, because it arrives from a promise.
 */
import { useEffect, useState } from 'react';

import { isProdBuild } from '@/core/config/buildType';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectTrayIsExpandedTrayEnabled } from '@/core/store/selectors/tray';
import { debug } from '@/core/store/slices/tealium';
import { toggleExpandedTray } from '@/core/store/slices/tray';
import { BiggerText } from '@/core/ui/KRGText/typography';
import { setUseProductionUrl } from '@/core/website/website';
import { appId, appVersion, buildNumber } from '@/platform/appInfo';
import { getSdkLogPath } from '@/platform/identity/sdkLog';
import { pushContact } from '@/platform/pushContact';
import { ButtonRow, LinkRow, SettingRow, ToggleRow } from '../rows/controlRows';
import { DeveloperSectionCard } from '../rows/DeveloperSectionCard';
import { DeveloperSettingRow } from '../rows/DeveloperSettingRow';

/**
 * Version 5.2.0 with build 314 would read 5.2.0(314). The package name stands below its row on a
 * line of its own, selectable so that it can be copied. The fallback text appears when appId is
 * null or undefined.
 */
export const AppInfoSection = () => (
  <DeveloperSectionCard title="App info" icon="icCommunityOrFoundation">
    <DeveloperSettingRow title="Version number">
      <BiggerText>{`${appVersion}(${buildNumber})`}</BiggerText>
    </DeveloperSettingRow>
    <DeveloperSettingRow title="Package name" hasLine={false} />
    <BiggerText selectable textAlign="right" style={{ marginBottom: 10 }}>
      {appId ?? 'none in this build'}
    </BiggerText>
  </DeveloperSectionCard>
);

function AirshipDev() {
  const [userId, setUserId] = useState<string | null>(null);
  // Asks once, on mounting. A failed request ends like a missing id: the state is null, the row
  // gets no description, and the rejection does not go unhandled.
  useEffect(() => {
    pushContact.getUserId().then(setUserId, () => setUserId(null));
  }, []);
  return <DeveloperSettingRow title="Airship user id" description={userId ?? undefined} />;
}

/**
 * Bound to the tray slice and not to a developer setting, so it supplies the value and the handler
 * itself. As a component apart, it redraws alone when the tray changes, without the whole section.
 */
function ExpandedTrayToggle() {
  const dispatch = useAppDispatch();
  const isExpandedTrayEnabled = useAppSelector(selectTrayIsExpandedTrayEnabled);
  return (
    <ToggleRow
      title="Expanded tray"
      description="Enable to view expanded tray"
      value={isExpandedTrayEnabled}
      onChange={(isOn) => dispatch(toggleExpandedTray(isOn))}
    />
  );
}

/**
 * The two log links are left out of a production build. Both lead to LoggerScreen: the first
 * passes no filePath and gets that screen's default, the second passes the SDK's path, which is
 * looked up at the press and not while drawing.
 */
export function VariousSection() {
  const { openModal } = useModalOpener();
  return (
    <DeveloperSectionCard title="Various" icon="icDocument">
      <AirshipDev />
      <ButtonRow
        title="Environment"
        description="Select environment for BGW, KRID and WSC"
        buttonText="Choose"
        onPress={() => openModal(ModalEnum.ENV_SELECT)}
      />
      <ExpandedTrayToggle />
      {!isProdBuild() && (
        <>
          <LinkRow
            title="Log - QMA/DAVivad"
            onPress={() => navigationAdapter.navigate('LoggerScreen')}
            testID="DSLoggerScreen"
          />
          <LinkRow
            title="Log - KRID"
            onPress={() =>
              navigationAdapter.navigate('LoggerScreen', { filePath: getSdkLogPath() })
            }
            testID="DSKRIDLog"
          />
        </>
      )}
      <LinkRow
        title="Features"
        hasLine={false}
        onPress={() => navigationAdapter.navigate('FeaturesSettings')}
        testID="DSFeatures"
      />
    </DeveloperSectionCard>
  );
}

/**
 * One press has to reach two slices. The row is bound to the tealiumDebug setting, and onChange
 * tells the tealium slice, which keeps a debug value of its own.
 */
export function TealiumSection() {
  const dispatch = useAppDispatch();
  return (
    <DeveloperSectionCard title="Tealium" icon="icDashboard">
      <SettingRow
        setting="tealiumDebug"
        title="Debug tealium data"
        description="Show modal with data sent to tealium."
        hasLine={false}
        onChange={(isOn) => dispatch(debug(isOn))}
      />
    </DeveloperSectionCard>
  );
}

/**
 * The website module gets the switch's new value as an argument, next to the setting that the row
 * is bound to.
 */
export const WebSelfCareSection = () => (
  <DeveloperSectionCard title="Web Self Care" icon="icInternetGlobeCountry">
    <SettingRow
      setting="productionWSC"
      title="Production WSC"
      description="Use production url in webviews that don't use authorization."
      hasLine={false}
      onChange={setUseProductionUrl}
    />
  </DeveloperSectionCard>
);

/**
 * Opens the screens by their route names, so neither an outage nor an outdated app is needed to
 * see them.
 */
export const PreviewsSection = () => (
  <DeveloperSectionCard title="Onboarding" icon="icSmiley">
    <ButtonRow
      title="Outage screen"
      description="Show outage screen"
      buttonText="Show"
      onPress={() => navigationAdapter.navigate('OutageScreen')}
      testID="DShowOutageScreen"
    />
    <ButtonRow
      title="Force upgrade screen"
      description="Show force upgrade screen"
      buttonText="Show"
      hasLine={false}
      onPress={() => navigationAdapter.navigate('ForcedUpgradeScreen')}
      testID="DSShowForceUpgradeScreen"
    />
  </DeveloperSectionCard>
);
