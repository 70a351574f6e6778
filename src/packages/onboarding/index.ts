export { StepStatuses } from '@/packages/foundation/components/StepTimeline/steps';
export { OnBoarding as default } from './OnBoarding';
export { OnBoardingTrackingManager } from './trackingManager';
