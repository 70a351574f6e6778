export * as Bill_Status from './billStatus';
export * as DateFormatters from './dateFormatters';
export * as Error_Types from './errorTypes';
export * as Helpers from './helpers';
export { ServiceToImageMapper } from './serviceToImageMapper';
export { BillingTrackingManager } from './trackingManager';
