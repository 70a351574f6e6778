import { createContext, useContext, type ReactNode } from 'react';

import { SearchBar } from '../shared/SearchBar';
import {
  ExploreApplications,
  type ExploreApplicationsProps,
  type SearchBarSlot,
} from './ExploreApplications';

type ScrollTo = (target: { y: number }) => void;

interface ExploreApplicationsSectionProps extends Omit<
  ExploreApplicationsProps,
  'failure' | 'SearchField' | 'emptyTestID'
> {
  /** Brings the search field above the keyboard. */
  scrollTo: ScrollTo;
  error?: { message?: string };
  renderError?: () => ReactNode;
}

const ScrollToContext = createContext<ScrollTo | undefined>(undefined);

function SearchField({ ref, onSearch, hasFoundNothing }: SearchBarSlot) {
  const scrollTo = useContext(ScrollToContext);
  return (
    <SearchBar
      ref={ref}
      data={[]}
      filterKeyword="title"
      onFilterData={onSearch}
      onShowKeyboard={() => setTimeout(() => scrollTo?.({ y: hasFoundNothing ? 620 : 700 }))}
    />
  );
}

/** The list of all applications as a section far down a page, with the package's own search bar. */
export const ExploreApplicationsSection = ({
  scrollTo,
  error,
  renderError,
  ...list
}: ExploreApplicationsSectionProps) => (
  <ScrollToContext value={scrollTo}>
    <ExploreApplications {...list} failure={error && renderError?.()} SearchField={SearchField} />
  </ScrollToContext>
);
