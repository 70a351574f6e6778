export type { PlanSection } from './plans/PlanAccordionItem';
export { PlanAccordionList } from './plans/PlanAccordionList';
