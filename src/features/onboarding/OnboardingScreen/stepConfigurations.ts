/*
 * Says which steps the onboarding has and which component draws each. A configuration's type is
 * the key under which its component is found in componentList. A billing account gets just the
 * first step, the same one that opens the longer list, so index 0 means the same in both.
 */
import { SecondPermissionStep } from '@/packages/framework/Permissions/SecondPermissionStep';
import { MarketingConsents } from './steps/MarketingConsents';
import { Permissions } from './steps/Permissions';
import { UsageConsents } from './steps/UsageConsents';

export const componentList = {
  DevicePermissionsStep: Permissions,
  UsageDataConsentsStep: UsageConsents,
  MarketingConsentsStep: MarketingConsents,
  SecondPermissionStep,
};

const DEVICE_PERMISSIONS_STEP = {
  type: 'DevicePermissionsStep',
  title: 'onboarding_device_permissions_step_title',
  extraData: { id: 'OboptinsStepTitle', desId: 'OBoptinsStepDesc', image: 'OBoptinsStepImage' },
};

/**
 * Stored under index 1, so a step put in front of it would shift the meaning of progress already
 * saved.
 */
const USAGE_CONSENTS_STEP = {
  type: 'UsageDataConsentsStep',
  title: 'onboarding_usage_consents_step_title',
  extraData: {
    id: 'UsageDataConsentsTitle',
    desId: 'UsageDataConsentsDesc',
    image: 'MarketingStepImage',
  },
};

/**
 * Shares its picture with the usage consents and differs from them in texts and component.
 */
const MARKETING_CONSENTS_STEP = {
  type: 'MarketingConsentsStep',
  title: 'onboarding_marketing_consents_step_title',
  extraData: { id: 'MarketingStepTitle', desId: 'MarketingStepDesc', image: 'MarketingStepImage' },
};

/** The stored progress names a step by its place in this list. */
export const getStepsConfigurations = (isBillingAccount: boolean) =>
  isBillingAccount
    ? [DEVICE_PERMISSIONS_STEP]
    : [DEVICE_PERMISSIONS_STEP, USAGE_CONSENTS_STEP, MARKETING_CONSENTS_STEP];
