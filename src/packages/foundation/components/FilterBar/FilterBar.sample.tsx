/*
 * Plays the owner of a filter bar that allows several filters at once, and shows the bar loading.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { FilterBar } from './FilterBar';

const filters = ['data', 'calls', 'roaming', 'security'].map((id) => ({ id, name: id }));

function Filters() {
  const [selected, setSelected] = useState<string[]>([]);
  // From ['data', 'calls'], pressing data gives ['calls']; pressing it again gives ['calls',
  // 'data'].
  const toggled = (id: string) =>
    selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id];
  return (
    <FilterBar
      filterData={filters}
      selectedCategories={selected}
      setSelectedCategories={(id) => setSelected(id ? toggled(id) : [])}
    />
  );
}

export const Loaded: Sample = () => <Filters />;

export const Loading: Sample = () => <FilterBar isLoading />;
