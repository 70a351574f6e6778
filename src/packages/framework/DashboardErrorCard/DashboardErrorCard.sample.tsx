/*
 * Shows the error card in its two arrangements, picture above the message and picture beside it.
 */
import type { Sample } from '@/packages/foundation/sample';
import { DashboardErrorCard } from './DashboardErrorCard';

export const Vertical: Sample = ({ report }) => (
  <DashboardErrorCard
    isVerticalLayout
    errorText="error_message_short"
    errorHandler={report('errorHandler')}
  />
);

/**
 * The vertical layout is the default, so it must be switched off explicitly here.
 */
export const Horizontal: Sample = ({ report }) => (
  <DashboardErrorCard
    isVerticalLayout={false}
    isHorizontalLayout
    errorText="error_message_short"
    errorHandler={report('errorHandler')}
  />
);
