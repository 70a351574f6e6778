/*
 * Wraps the kit's Pagination and gives its dots the colours of the current theme. The colours and
 * the test id are set after the spread, so a caller's props can't replace them.
 */
import { useTheme } from '@/core/theme';
import {
  Pagination,
  type PaginationProps,
} from '@/packages/foundation/components/Pagination/Pagination';

/**
 * Leaves out the three props that are fixed below, so that passing one is a type error.
 */
type CardPaginationProps = Omit<PaginationProps, 'activeColor' | 'inactiveColor' | 'testID'>;

/** The dots that belong to a row of cards. */
export function CardPagination(props: CardPaginationProps) {
  const { primaryColor, fillColor } = useTheme().colors;
  return (
    <Pagination
      {...props}
      activeColor={primaryColor}
      inactiveColor={fillColor}
      testID="Dashboard_Card_Pagination"
    />
  );
}
