/*
 * Shows the sheet for adding usage in its different states, all built on one `Host` with sample
 * data and varied by a property or two.
 */
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { plan, sellingExtras, useFailedLoad, useSampleImages } from '../sampleData';
import { PlanWithExtrasModal, type PlanWithExtrasOptions } from './PlanWithExtrasModal';

/**
 * The caller's properties come last, so a sample can override any default, even the whole set from
 * `sellingExtras()`.
 */
const Host = ({ report, ...props }: SampleProps & PlanWithExtrasOptions) => (
  <PlanWithExtrasModal
    {...plan}
    images={useSampleImages()}
    shouldShowAddUsageButton
    {...sellingExtras()}
    onAddUsageClose={report('onAddUsageClose')}
    {...props}
  />
);

export const Adding: Sample = (props) => <Host {...props} />;
export const Requesting: Sample = (props) => <Host {...props} isUser />;
export const Refusing: Sample = (props) => <Host {...props} {...sellingExtras(true)} />;
export const OfferLoading: Sample = (props) => <Host {...props} isPlansExtrasLoading />;
/**
 * The hook's loading flag, error and retry are passed under the names the sheet uses for its
 * offer, so pressing the error's button runs the sample load again.
 */
export const OfferFailed: Sample = (props) => {
  const { isLoading, error, onTryAgainPress } = useFailedLoad();
  return (
    <Host
      {...props}
      isPlansExtrasLoading={isLoading}
      plansExtrasError={error}
      onExtrasErrorPrimaryButtonPress={onTryAgainPress}
    />
  );
};
