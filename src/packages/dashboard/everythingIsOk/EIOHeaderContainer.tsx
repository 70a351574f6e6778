import { useEffect, useEffectEvent, useState } from 'react';

import { findPicture } from '@/packages/foundation/images/pictureSet';
import { DetailsScreen, type DetailsScreenProps } from './DetailsScreen';
import { EverythingIsOkHeader, type EverythingIsOkHeaderProps } from './EverythingIsOkHeader';
import {
  EIOkeys,
  getHeaderxStatusText,
  getItemStatus,
  getStatus,
  getType,
  Status,
  type EIOItem,
  type EIOType,
} from './status';

/** 1 while the banner needs its whole height, 0 once it only greets. */
export type SpaceType = 0 | 1;

export interface EIOHeaderContainerProps
  extends
    Partial<Omit<EverythingIsOkHeaderProps, 'icons' | 'children'>>,
    Pick<DetailsScreenProps, 'data' | 'icons' | 'onEIOActionPress'> {
  username?: string;
  /** Told the look at the start and after each change of the data, for the host's ground. */
  onChange?: (type: EIOType) => void;
  onChangeSpaceType?: (spaceType: SpaceType) => void;
}

const GREETING_DELAY = 5000;

/** The banner takes its icons from right to left. */
const getIcons = (data: EIOItem[], icons: object) =>
  data
    .map((item) => ({ icon: findPicture(icons, item.icon), status: getItemStatus(item).status }))
    .reverse();

/** The status banner for a list of checks; it greets by name once all has been fine for a while. */
export function EIOHeaderContainer({
  data = [],
  username = '',
  icons = {},
  onChange,
  onChangeSpaceType,
  onEIOActionPress,
  type,
  ...header
}: EIOHeaderContainerProps) {
  const content = JSON.stringify(data);
  // An empty list means "still checking" only at the start.
  const [shown, setShown] = useState({ content, isWaiting: data.length === 0, greets: false });
  if (shown.content !== content) setShown({ content, isWaiting: false, greets: false });
  const status = shown.isWaiting ? Status.IN_PROGRESS : getStatus(data);

  const report = useEffectEvent(() => {
    if (status !== Status.FINE) onChangeSpaceType?.(1);
    onChange?.(getType(status));
  });
  const greet = useEffectEvent(() => {
    if (status !== Status.FINE) return;
    setShown({ ...shown, greets: true });
    onChangeSpaceType?.(0);
  });

  // A later change does not put off the greeting of an earlier one.
  const [checks] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    report();
    if (!shown.isWaiting) checks.add(setTimeout(() => greet(), GREETING_DELAY));
  }, [shown.content, shown.isWaiting, checks]);
  useEffect(() => () => checks.forEach(clearTimeout), [checks]);

  return (
    <EverythingIsOkHeader
      title={shown.greets ? EIOkeys.everything_is_ok_greeting_text : getHeaderxStatusText(status)}
      placeHolders={[username]}
      icons={getIcons(data, icons)}
      type={type ?? getType(status)}
      blinkHeader={status === Status.IN_PROGRESS}
      status={status}
      {...header}
    >
      <DetailsScreen
        data={data}
        placeHolders={[username]}
        icons={icons}
        onEIOActionPress={onEIOActionPress}
      />
    </EverythingIsOkHeader>
  );
}
