import { useState } from 'react';

import {
  CollapsibleItem,
  type CollapsibleItemProps,
  type CollapsibleSection,
} from './CollapsibleItem';

export type { CollapsibleSection };

interface CollapsibleProps extends Pick<
  CollapsibleItemProps,
  'type' | 'collapsibleItemContainerStyle'
> {
  items?: CollapsibleSection[];
  /** Positions of the open sections, counted from 1. Each new list overrules what the user opened. */
  activeSections?: number[];
}

/** A list of sections that fold; any number of them may be open. */
export function Collapsible({ items = [], activeSections, ...shared }: CollapsibleProps) {
  const [{ given, open }, setSections] = useState({
    given: activeSections,
    open: activeSections ?? [],
  });
  if (given !== activeSections) setSections({ given: activeSections, open: activeSections ?? [] });

  const toggle = (position: number) =>
    setSections({
      given,
      open: open.includes(position)
        ? open.filter((other) => other !== position)
        : [...open, position],
    });

  return items.map((item, index) => (
    <CollapsibleItem
      key={`Collapsible-Item-${index + 1}`}
      {...item}
      {...shared}
      isOpen={open.includes(index + 1)}
      isLastItem={index === items.length - 1}
      onPress={() => toggle(index + 1)}
    />
  ));
}
