/* eslint-disable @typescript-eslint/no-redeclare -- what the app reads is a value and a type of one name */

/** Each member stands for its own name, which is the text that the operator's services use. */
const enumeration = <Member extends string>(...members: Member[]) =>
  Object.fromEntries(members.map((member) => [member, member])) as {
    /**
     * The cast keeps the literal types: enumeration('AND', 'OR') is typed { AND: 'AND'; OR: 'OR'
     * }, where Object.fromEntries alone would give an index of plain strings.
     */
    readonly [Name in Member]: Name;
  };

/**
 * Where the operator's schema serves a type, the order of members matters: the enumerations test
 * compares the lists exactly, so a new member must go where the schema has it.
 */
export const Op = enumeration('add', 'copy', 'move', 'remove', 'replace', 'test');
/**
 * The same object under a second name, as with the other plain assignments below. The test looks
 * types up by name, so each needs its own export, and a member added to one appears in both.
 */
export const OperationEnum = Op;
export const Operator = enumeration('AND', 'OR');
export const PassMJSAuthorizationRoleEnum = enumeration('admin', 'user');
export const PassMJSPasswordType = enumeration('billingAdmin', 'owner', 'product');
export const PassMJSValidatePasswordResponseStatus = enumeration('blocked', 'invalid', 'valid');
export const SortDirection = enumeration('ASC', 'DESC');
export const TMF620JobStateType = enumeration('Failed', 'Not', 'Running', 'Started', 'Succeeded');
export const TMF620MPJobStateType = TMF620JobStateType;
/**
 * Lower case here, capitals in TMF637Format. Members are compared as text, so the two cannot stand
 * in for each other.
 */
export const TMF622Format = enumeration(
  'iso31661',
  'iso31661alpha2',
  'iso31661alpha3',
  'iso31661numeric',
);
export const TMF622NotificationMediumType = enumeration('email', 'sms', 'whiteMail');
/**
 * Also serves as the action type of TMF641, TMF645, TMF663, TMF679 and TMF680, so a change here
 * reaches all of those.
 */
export const TMF622OrderItemActionType = enumeration('add', 'delete', 'modify', 'noChange');
/**
 * The union of the member names, here 'add' | 'delete' | 'modify' | 'noChange'. Sharing the
 * constant's name lets one import serve as both value and type.
 */
export type TMF622OrderItemActionType = keyof typeof TMF622OrderItemActionType;
export const TMF622PriceStrategyType = enumeration(
  'custom',
  'flat',
  'free',
  'tiered',
  'unit',
  'unlimited',
  'volume',
);
/**
 * An item lacks new, partial and paying, which the state of the whole order below does have.
 */
export const TMF622ProductOrderItemStateType = enumeration(
  'acknowledged',
  'assessingCancellation',
  'cancelled',
  'completed',
  'failed',
  'held',
  'inProgress',
  'pending',
  'pendingCancellation',
  'rejected',
);
export const TMF622ProductOrderStateType = enumeration(
  'acknowledged',
  'assessingCancellation',
  'cancelled',
  'completed',
  'failed',
  'held',
  'inProgress',
  'new',
  'partial',
  'paying',
  'pending',
  'pendingCancellation',
  'rejected',
);
export type TMF622ProductOrderStateType = keyof typeof TMF622ProductOrderStateType;
export const TMF622ProductOrderType = enumeration(
  'business',
  'enterprise',
  'individual',
  'wholeSale',
);
/**
 * The underscore in aborted_ is part of the member's text. TMF680ProductStatusType spells it
 * without one and therefore has a list of its own.
 */
export const TMF622ProductStatusType = enumeration(
  'aborted_',
  'active',
  'cancelled',
  'created',
  'pendingActive',
  'pendingTerminate',
  'suspended',
  'terminated',
);
/**
 * Begins with acknowledged where TMF641TaskStateType has accepted; the other three members are the
 * same.
 */
export const TMF622TaskStateType = enumeration(
  'acknowledged',
  'done',
  'inProgress',
  'terminatedWithError',
);
export const TMF622Type = enumeration(
  'geojsonlinestring',
  'geojsonmultilinestring',
  'geojsonmultipoint',
  'geojsonpoint',
  'geojsonpolygon',
);
export const TMF635UsageStatusType = enumeration(
  'billed',
  'guided',
  'rated',
  'received',
  'recycled',
  'rejected',
  'rerated',
);
export const TMF637Format = enumeration(
  'ISO31661',
  'ISO31661ALPHA2',
  'ISO31661ALPHA3',
  'ISO31661NUMERIC',
);
/**
 * Has no aborted member in either spelling, unlike the TMF622 and TMF680 lists. TMF663 and TMF666
 * share this one.
 */
export const TMF637ProductStatusType = enumeration(
  'active',
  'cancelled',
  'created',
  'pendingActive',
  'pendingTerminate',
  'suspended',
  'terminated',
);
export type TMF637ProductStatusType = keyof typeof TMF637ProductStatusType;
/**
 * The geometry names come in three spellings: lower case in TMF622Type, capitals here and mixed
 * case in TMF641Type.
 */
export const TMF637Type = enumeration(
  'GEOJSONLINESTRING',
  'GEOJSONMULTILINESTRING',
  'GEOJSONMULTIPOINT',
  'GEOJSONPOINT',
  'GEOJSONPOLYGON',
);
export const TMF639ResourceAdministrativeStateType = enumeration('locked', 'shutdown', 'unlocked');
export const TMF639ResourceOperationalStateType = enumeration('disable', 'enable');
export const TMF639ResourceStatusType = enumeration(
  'alarm',
  'available',
  'reserved',
  'standby',
  'suspended',
  'unknown',
);
export const TMF639ResourceUsageStateType = enumeration('active', 'busy', 'idle');
export const TMF639SIMType = enumeration('SIM', 'eSIM');
export type TMF639SIMType = keyof typeof TMF639SIMType;
export const TMF641OrderItemActionType = TMF622OrderItemActionType;
/**
 * Unlike the TMF622 item states this list includes partial, and it serves for whole service orders
 * too.
 */
export const TMF641ServiceOrderItemStateType = enumeration(
  'acknowledged',
  'assessingCancellation',
  'cancelled',
  'completed',
  'failed',
  'held',
  'inProgress',
  'partial',
  'pending',
  'pendingCancellation',
  'rejected',
);
export const TMF641ServiceOrderStateType = TMF641ServiceOrderItemStateType;
export const TMF641ServiceStateType = enumeration(
  'active',
  'designed',
  'feasibilityChecked',
  'inactive',
  'reserved',
  'terminated',
);
export type TMF641ServiceStateType = keyof typeof TMF641ServiceStateType;
/**
 * Shared with TMF645 and TMF677. TMF680TaskStateType contains these four members and more, so it
 * is written out separately.
 */
export const TMF641TaskStateType = enumeration(
  'accepted',
  'done',
  'inProgress',
  'terminatedWithError',
);
export const TMF641Type = enumeration(
  'GeoJsonLineString',
  'GeoJsonMultiLineString',
  'GeoJsonMultiPoint',
  'GeoJsonPoint',
  'GeoJsonPolygon',
);
export const TMF644PartyPrivacyProfileItemStateType = enumeration(
  'accepted',
  'pending',
  'rejected',
  'unknown',
);
export const TMF645OrderItemActionType = TMF622OrderItemActionType;
export const TMF645ServiceStateType = TMF641ServiceStateType;
/**
 * Derived from a shared object, so this is the same union as TMF641ServiceStateType and values
 * pass between the two without a cast.
 */
export type TMF645ServiceStateType = keyof typeof TMF645ServiceStateType;
export const TMF645TaskStateType = TMF641TaskStateType;
export const TMF646AppointmentStateType = enumeration(
  'CANCELLED',
  'COMPLETED',
  'CONFIRMED',
  'FAILED',
  'INITIALIZED',
);
/**
 * Members are in capitals without separators, so 'done' or 'inProgress' from the other task states
 * never equals one of these.
 */
export const TMF646SearchTimeSlotStateType = enumeration(
  'DONE',
  'INPROGRESS',
  'REJECTED',
  'TERMINATEDWITHERROR',
);
export type TMF646SearchTimeSlotStateType = keyof typeof TMF646SearchTimeSlotStateType;
export const TMF651PriceType = enumeration('onetime', 'recuring', 'usage');
export const TMF651ProductStatusType = TMF622ProductStatusType;
export const TMF654BucketStatusExampleType = enumeration('active', 'expired', 'suspended');
export const TMF655ChangeRequestStatusType = enumeration(
  'acknowledged',
  'approved',
  'cancelled',
  'completed',
  'failed',
  'fallbackExecution',
  'inProgress',
  'postImplementationReview',
  'rejected',
  'requestForAuthorization',
  'scheduled',
  'waitForApproval',
);
export const TMF656ServiceProblemStateType = enumeration(
  'acknowledged',
  'cancelled',
  'closed',
  'held',
  'inProgress',
  'pending',
  'rejected',
  'resolved',
);
export const TMF663CartItemActionType = TMF622OrderItemActionType;
/**
 * An item can be active or saved for later; only the cart as a whole can also be complete.
 */
export const TMF663CartItemStatusType = enumeration('active', 'saveForLater');
export const TMF663CartStatusType = enumeration('active', 'complete', 'saveForLater');
export const TMF663Format = TMF637Format;
export const TMF663PriceStrategyType = TMF622PriceStrategyType;
export const TMF663ProductStatusType = TMF637ProductStatusType;
export const TMF663Type = TMF637Type;
export const TMF666ProductStatusType = TMF637ProductStatusType;
export const TMF667DocumentSpecificationStatusType = enumeration(
  'approved',
  'archived',
  'created',
  'deleted',
  'published',
  'reviewed',
);
export const TMF667DocumentStatusType = TMF667DocumentSpecificationStatusType;
/**
 * Spelled canceled with one l, whereas the order and product states have cancelled. A comparison
 * across the two never matches.
 */
export const TMF676PaymentStatusExampleType = enumeration(
  'authorized',
  'canceled',
  'captured',
  'denied',
  'done',
  'failed',
  'pendingAuthorization',
);
export const TMF676ProductOrderStateType = enumeration(
  'acknowledged',
  'assessingCancellation',
  'cancelled',
  'completed',
  'failed',
  'held',
  'inProgress',
  'new',
  'partial',
  'paying',
  'pending',
  'pendingCancellatio',
  'rejected',
);
export const TMF676RefundStatusExampleType = TMF676PaymentStatusExampleType;
export const TMF677TaskStateType = TMF641TaskStateType;
export const TMF678BillItemType = enumeration(
  'cycleForward',
  'dataUsage',
  'marketPlaceUsage',
  'otherUsage',
  'purchaseFee',
  'smsUsage',
  'voiceUsage',
);
/**
 * Differs by one letter from TMF678StateValues below, yet the two share no member, so mind which
 * one is imported.
 */
export const TMF678StateValue = enumeration(
  'new',
  'onHold',
  'partiallyPaid',
  'sent',
  'settled',
  'validated',
);
export type TMF678StateValue = keyof typeof TMF678StateValue;
export const TMF678StateValues = enumeration(
  'done',
  'inProgress',
  'rejected',
  'terminatedWithError',
);
export const TMF679ProductActionType = TMF622OrderItemActionType;
export const TMF679ProductStatusType = TMF622ProductStatusType;
export const TMF679TaskStateType = TMF622TaskStateType;
export const TMF680OrderItemActionType = TMF622OrderItemActionType;
export const TMF680ProductStatusType = enumeration(
  'aborted',
  'active',
  'cancelled',
  'created',
  'pendingActive',
  'pendingTerminate',
  'suspended',
  'terminated',
);
/**
 * Holds every member of TMF641TaskStateType and adds clickthrough, impression, pending and
 * rejected.
 */
export const TMF680TaskStateType = enumeration(
  'accepted',
  'clickthrough',
  'done',
  'impression',
  'inProgress',
  'pending',
  'rejected',
  'terminatedWithError',
);
export const TMF683PartyInteractionStatusExampleType = enumeration(
  'completed',
  'inProgress',
  'open',
);
export const TMF702ResourceAdministrativeStateType = TMF639ResourceAdministrativeStateType;
/**
 * Not shared with TMF639, whose members are disable and enable, although the other three TMF702
 * lists are.
 */
export const TMF702ResourceOperationalStateType = enumeration('offline', 'online');
export const TMF702ResourceStatusType = TMF639ResourceStatusType;
export const TMF702ResourceUsageStateType = TMF639ResourceUsageStateType;
export const TMF720BaseType = enumeration('ac', 'oidc', 'pa');
