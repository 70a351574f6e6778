export { StepStatuses } from '@/packages/foundation/components/StepTimeline/steps';
export { OnBoarding as default, type OnBoardingProps } from './OnBoarding';
export { OnBoardingTrackingManager } from './trackingManager';
