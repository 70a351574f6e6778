/*
 * Builds samples of the tray: `tray` lays a configuration over the shared `sampleTray` and returns
 * a component, marked as filling the screen, that shows the result.
 */
import type { Sample } from '@/packages/foundation/sample';
import type { TrayConfiguration } from './host/withTray';
import { button, sampleTray } from './sampleData';
import { SampleTray } from './SampleTray';
import { TRAY_TYPES, type TrayType } from './types';

/**
 * The merge is shallow and `config` comes last, so a given `data` replaces the shared one whole. A
 * sample that changes only a part must spread `sampleTray.data` itself, as the first one does.
 */
function tray(config: TrayConfiguration, type?: TrayType) {
  const Case: Sample = ({ report }) => (
    <SampleTray
      type={type}
      config={{ ...sampleTray, onPressSubTrayItems: report('onPressSubTrayItems'), ...config }}
    />
  );
  Case.fillsScreen = true;
  return Case;
}

export const FourTabsWithLocksAndCounts = tray({
  data: {
    ...sampleTray.data,
    optionalItems: [
      button('tray_top_up_section_title', { isLoading: true }),
      button('tray_offers_title'),
    ],
  },
  isSubTrayItemsLocked: true,
  notificationsCount: { tray_accounts_section_title: { tray_messages_section_title: 12 } },
});

export const Failed = tray({
  isLoadingError: true,
  errorConfig: { data: { errorMessage: 'sub_tray_error_title', warningImage: 'ic_warning_mid' } },
});

export const SecondLevel = tray(
  { notifications: [{ message: 'tray_pimo_message' }], notificationsBreakTime: 5000 },
  TRAY_TYPES.SECONDLEVEL,
);
