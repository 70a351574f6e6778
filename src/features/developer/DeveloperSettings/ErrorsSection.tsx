/*
 * Lists the failures a tester can simulate. Most rows are given the name of a developer setting
 * and nothing else to act on, so this section holds no copy of the chosen values. The last row
 * differs: it sets local state that makes the section throw while rendering.
 */
import { useState } from 'react';

import {
  BALANCE_ERROR_STATES as BALANCE,
  DASHBOARD_ERROR_STATES as DASHBOARD,
} from '@/core/config/developerConstants';
import { ButtonRow, RadioRows, SettingRow } from '../rows/controlRows';
import { DeveloperSectionCard } from '../rows/DeveloperSectionCard';
import { DeveloperSettingRow } from '../rows/DeveloperSettingRow';

/**
 * The values are the shared constants, so the options here and the code that reads the setting can
 * compare the same ones. They belong to the setting selectedDashboardError.
 */
const dashboardStates = [
  {
    title: 'Loaded successfully',
    value: DASHBOARD.DASHBOARD_LOADED_SUCCESSFULLY,
    testID: 'DSLoaded',
  },
  { title: 'Dashboard failed', value: DASHBOARD.DASHBOARD_FAILED, testID: 'DS-2' },
  { title: 'Cards loading error', value: DASHBOARD.CARDS_LOADING_ERROR, testID: 'DS-3' },
];

/**
 * The same shape for selectedBalanceError. The titles may repeat those above, but the test ids
 * must stay distinct, as both groups are on the screen together.
 */
const balanceStates = [
  {
    title: 'Loaded successfully',
    value: BALANCE.BALANCE_LOADED_SUCCESSFULLY,
    testID: 'balanceError-1',
  },
  { title: 'Loading failed', value: BALANCE.BALANCE_FAILED, testID: 'balanceError-2' },
  { title: 'No balance history', value: BALANCE.NO_BALANCE_HISTORY, testID: 'balanceError-3' },
];

/**
 * Drawn without a line below, so that the heading and the options that follow read as one group.
 */
const GroupHeader = ({ title }: { title: string }) => (
  <DeveloperSettingRow title={title} description="Choose loading type" hasLine={false} />
);

export function ErrorsSection() {
  // A press sets this, and the render that follows throws. It is never set back here; a section
  // mounted anew starts with false and draws normally.
  const [isThrowing, setIsThrowing] = useState(false);
  // Only an error of drawing reaches the error boundary; that of a press would not.
  if (isThrowing) throw new Error('You asked for an error, and here it is.');

  return (
    <DeveloperSectionCard title="Errors" icon="icWarning">
      <GroupHeader title="Dashboard loading scenarios" />
      <RadioRows
        setting="selectedDashboardError"
        label="Dashboard loading scenarios"
        options={dashboardStates}
      />
      <SettingRow
        setting="subtrayLoadingError"
        title="Expanded tray error"
        description="Enable to simulate loading failure"
      />
      <SettingRow
        setting="systemError"
        title="System Error"
        description="Enable to simulate app failure"
      />
      <SettingRow
        setting="addPlanUsageError"
        title="Add data/sms Error"
        description="Enable failure"
      />
      <GroupHeader title="Balance tab" />
      <SettingRow
        setting="topUpError"
        title="Top-up loading error"
        description="Enable to simulate loading failure"
      />
      <RadioRows setting="selectedBalanceError" label="Balance tab" options={balanceStates} />
      <SettingRow
        setting="silentLoginFail"
        title="Silent login"
        description="Fail silent login on verification email modal."
        testID="DSSilentLoginFail-toggle"
      />
      <ButtonRow
        title="Throw an error"
        buttonText="Throw"
        hasLine={false}
        onPress={() => setIsThrowing(true)}
        testID="DSthrowError"
      />
    </DeveloperSectionCard>
  );
}
