export type { PlanSection } from './PlanAccordionItem';
export { PlanAccordionList } from './PlanAccordionList';
