// Loads the whole package. The app takes each component from its own module instead.
export { ContractCancellation } from './ContractCancellation/ContractCancellation';
export { MyPlanExtrasModal } from './extras/MyPlanExtrasModal';
export { MyPlan as default, MyPlan } from './MyPlan/MyPlan';
