/*
 * Shows the select over one list of towns, once searchable with its chosen value reported, and
 * once disabled.
 */
import type { Sample } from '@/packages/foundation/sample';
import { SearchableSelect } from './SearchableSelect';

/**
 * The label doubles as the value. Liberec is disabled, so the open list has a row that cannot be
 * chosen.
 */
const towns = ['Brno', 'České Budějovice', 'Liberec', 'Olomouc', 'Ostrava', 'Plzeň', 'Praha'].map(
  (label) => ({ label, value: label, disabled: label === 'Liberec' }),
);

export const Searchable: Sample = ({ report }) => (
  <SearchableSelect
    items={towns}
    placeholder={{ label: 'Town' }}
    isSearchable
    autoScrollToDefaultValue
    onValueChange={report('onValueChange')}
  />
);

export const Disabled: Sample = () => (
  <SearchableSelect items={towns} placeholder={{ label: 'Town' }} isDisabled />
);
