/*
 * Shows a card of permission switches whose positions come from checkTogglesStatus and not from
 * the press. The status is read after mounting, when useAppActive calls back and shortly after a
 * handled change, and each answer is merged into one state from which the rows are filtered and
 * drawn. A press only travels up through onAcceptanceChange.
 */
import { Fragment, useEffect, useEffectEvent, useState } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { setLoadingConfigObject } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import type { Permission } from '@/platform/permissions';
import { SettingsCard } from '../section/SettingsCard';
import { SettingsDivider } from '../section/SettingsSectionView';
import type { OwnImages } from './ControlRow';
import { PermissionsItem, type PermissionsItemProps } from './PermissionsItem';

interface PermissionsCardEntry extends PermissionsItemProps {
  key: string;
  permissionKey?: Permission;
  isLoading?: boolean;
}

/**
 * Indexed by the key of an entry. An entry that is missing here or lacks isVisible is not drawn,
 * and a missing toggleValue counts as off.
 */
type TogglesStatus = Partial<Record<string, { isVisible?: boolean; toggleValue?: boolean }>>;

interface PermissionsCardProps {
  permissionsConfig?: PermissionsCardEntry[];
  checkTogglesStatus: () => Promise<TogglesStatus>;
  /** Answers whether it has dealt with the wish. */
  onAcceptanceChange: (key: string, isWanted: boolean) => Promise<boolean>;
  images?: OwnImages;
}

/** The system needs a moment before it tells of a change. */
const SETTLING_TIME = 50;

const rowShapes = [
  {
    left: bar(32, 32, { marginRight: 10 }),
    main: setLoadingConfigObject('square', 2, undefined, { height: 12, marginBottom: 8 }),
    right: bar(48, 28, { marginLeft: 10 }),
  },
];

const logFailure = (error: unknown) => LoggerManager.warn('PermissionsCard', error);

/** Switches that show what the system allows, whatever was pressed. */
export function PermissionsCard({
  permissionsConfig = [],
  checkTogglesStatus,
  onAcceptanceChange,
  images,
}: PermissionsCardProps) {
  const [status, setStatus] = useState<TogglesStatus>({});

  // Merging over the known status lets a partial answer leave the other keys as they were. After a
  // rejection the old status stays on screen and the error is only logged.
  const refresh = () =>
    void checkTogglesStatus().then(
      (fresh) => setStatus((known) => ({ ...known, ...fresh })),
      logFailure,
    );
  // refresh is a new function on each render; the effect event lets the mount effect call it
  // without listing it as a dependency, which would read the status again after every render.
  const refreshAtFirst = useEffectEvent(refresh);
  useEffect(() => refreshAtFirst(), []);
  useAppActive(refresh);

  // An answer of false starts no refresh, so the switch keeps the last status read.
  const change = (key: string, isWanted: boolean) =>
    void onAcceptanceChange(key, isWanted).then(
      (isHandled) => isHandled && setTimeout(refresh, SETTLING_TIME),
      logFailure,
    );

  // The filter runs before the map, so the index counts visible rows only: if the first of three
  // entries is hidden, the second gets index 0 and no divider above it. The item reports the old
  // state, hence the negation: wasOn false asks for true.
  return (
    <SettingsCard testID="appPrivacyCard">
      {permissionsConfig
        .filter(({ key }) => status[key]?.isVisible)
        .map(({ key, isLoading, ...item }, index) => (
          <Fragment key={key}>
            {index > 0 && <SettingsDivider />}
            {isLoading ? (
              <Shimmer config={rowShapes} />
            ) : (
              <PermissionsItem
                {...item}
                images={images}
                toggleValue={Boolean(status[key]?.toggleValue)}
                onAcceptanceChange={(wasOn) => change(key, !wasOn)}
              />
            )}
          </Fragment>
        ))}
    </SettingsCard>
  );
}
