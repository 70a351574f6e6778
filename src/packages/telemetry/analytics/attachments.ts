/*
 * Keeps each analytics instance with its state and core, under the instance name.
 */
import type { Attachments } from '../core/attachPackage';
import type { AnalyticsInstance } from './analyticsInstance';

export const analyticsAttachments: Attachments<AnalyticsInstance> = new Map();
