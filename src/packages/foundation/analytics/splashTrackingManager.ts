/*
 * Binds splash views and events to this package and the Splash journey.
 */
import { createTrackingManager } from './trackingManager';

const foundation = { name: '@krgroup-monolane/foundation', version: '7.11.0' };

export const SplashTrackingManager = createTrackingManager(foundation, { journey_type: 'Splash' });
