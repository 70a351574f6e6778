/*
 * Shows the first items of a list and a button that adds a page, or returns to the first page once
 * everything is visible. The count is stored together with the content it belongs to, so new
 * content resets it.
 */
import { Fragment, memo, useMemo, useState, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { LinkButton } from './LinkButton';

interface PaginatedListProps<Item> extends ViewProps {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  pageSize?: number;
  /** Catalogue keys. */
  showMoreLabel?: string;
  showLessLabel?: string;
}

function List<Item>({
  data,
  renderItem,
  pageSize = 8,
  showMoreLabel = 'soho_dashboard_applications_explore_show_more_title',
  showLessLabel = 'soho_business_overview_devices_tab_show_less_title',
  ...rest
}: PaginatedListProps<Item>) {
  // Other content starts again with one page; another array of the same content does not.
  const content = useMemo(() => JSON.stringify(data), [data]);
  // The content is compared during render, and a mismatch sets the state at once. React then
  // renders again before drawing the children, so an old count is never seen with new items; the
  // next pass finds both equal and stops.
  const [paging, setPaging] = useState({ content, count: pageSize });
  if (paging.content !== content) setPaging({ content, count: pageSize });
  const { count } = paging;
  // With 20 items and pages of 8 the count goes 8, 16, 24. At 24 nothing is left, so the button
  // offers less and returns to 8. A list that fits on one page has no button.
  const hasMore = count < data.length;

  return (
    <View {...rest}>
      {data.slice(0, count).map((item, index) => (
        <Fragment key={(item as { id?: string }).id ?? index}>{renderItem(item)}</Fragment>
      ))}
      {(hasMore || data.length > pageSize) && (
        <LinkButton
          title={hasMore ? showMoreLabel : showLessLabel}
          onPress={() => setPaging({ content, count: hasMore ? count + pageSize : pageSize })}
        />
      )}
    </View>
  );
}

/** Shows its items a page at a time. */
export const PaginatedList = memo(List) as typeof List;
