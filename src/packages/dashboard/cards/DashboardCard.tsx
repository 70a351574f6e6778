/*
 * Wraps the shared card so that a truthy error puts the error card in place of the children, while
 * the remaining props go to the frame and may replace its default test id.
 */
import { Card, type CardProps } from '@/packages/foundation/components/Card/Card';
import {
  DashboardErrorCard,
  type DashboardErrorCardProps,
} from '@/packages/framework/DashboardErrorCard/DashboardErrorCard';

export interface DashboardCardProps extends CardProps {
  /**
   * Decides only whether the failure shows; its text and handler come through errorCardProps.
   */
  error?: unknown;
  errorCardProps?: Pick<
    DashboardErrorCardProps,
    | 'accessibilityID'
    | 'errorDetailsTextStyle'
    | 'errorHandler'
    | 'errorText'
    | 'isHorizontalLayout'
    | 'isVerticalLayout'
  >;
}

/** A card of the dashboard that shows its loader, its failure or its content. */
export const DashboardCard = ({ error, errorCardProps, children, ...card }: DashboardCardProps) => (
  <Card testID="dashboardMainCard" {...card}>
    {error ? <DashboardErrorCard {...errorCardProps} /> : children}
  </Card>
);
