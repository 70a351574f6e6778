// The building blocks, for hosts that put screens of their own together.
export { MyGroupDataPlan } from './cards/MyGroupDataPlan';
export { MyPlanCard } from './cards/MyPlanCard';
export { MyPlanCardLoading } from './cards/MyPlanCardLoading';
export { MyPlanItem } from './cards/MyPlanItem';
export { MyPlanUsageItem } from './cards/MyPlanUsageItem';
export { ContractCancellationConfirmationModal } from './ContractCancellation/ContractCancellationConfirmationModal';
export { ContractCancellationReasons } from './ContractCancellation/ContractCancellationReasons';
export { ContractCancellationSummary } from './ContractCancellation/ContractCancellationSummary';
export { ContractCancellationSummaryDetails } from './ContractCancellation/ContractCancellationSummaryDetails';
export { OfferCard } from './ContractCancellation/OfferCard';
export {
  ContractCancellationMainReason,
  ContractCancellationReasonsShimmer,
  ContractCancellationSecondaryReason,
} from './ContractCancellation/reasonRows';
export { AddDataSelector } from './extras/AddDataSelector';
export { ExtraLoadingScreen } from './extras/ExtraLoadingScreen';
export { Loading } from './extras/Loading';
export { Option } from './extras/Option';
export { ResultModal } from './extras/ResultModal';
export { MyPlanInfoItem } from './MyPlanInfoItem/MyPlanInfoItem';
