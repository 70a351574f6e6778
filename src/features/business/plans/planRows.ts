/*
 * Flattens the sections of plans into a single list of rows, each marked with its kind, so that
 * one windowed list can draw headings and cards alike. A section gives its title, then its active
 * and its inactive plans, each group under a state line.
 */
import type { PlanCardData, PlanSectionData, PlanSectionKey } from '@/graphql/model/businessPlans';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';

/**
 * The id is the list's key and must be unique across all sections.
 */
export type PlanRow = { id: string } & (
  | { kind: 'section' | 'state'; title: string }
  | { kind: 'plan'; planCardData: PlanCardData; sectionKey: PlanSectionKey }
);

function getSectionRows({ sectionKey, plans }: PlanSectionData): PlanRow[] {
  const rowsOf = (state: 'active' | 'inactive'): PlanRow[] => {
    // Any status other than active counts as inactive, a suspended plan for example, so no plan
    // falls between the two groups. The index restarts in each group, which is why the id names
    // the state: mobile-active-0 and mobile-inactive-0.
    const cards = plans
      .filter(({ status }) => (status === TMF637ProductStatusType.active) === (state === 'active'))
      .map((planCardData, index): PlanRow => ({
        kind: 'plan',
        id: `${sectionKey}-${state}-${index}`,
        planCardData,
        sectionKey,
      }));
    // An empty group gives no rows at all, so no state line stands over nothing.
    return cards.length === 0
      ? []
      : [
          { kind: 'state', id: `${sectionKey}-${state}`, title: `plans.${state}_service_title` },
          ...cards,
        ];
  };
  return [
    { kind: 'section', id: sectionKey, title: `plans.section_title.${sectionKey}` },
    ...rowsOf('active'),
    ...rowsOf('inactive'),
  ];
}

/** The sections that have plans as one list of headings and cards, active plans first. */
export const getPlanRows = (sections: readonly PlanSectionData[]) =>
  sections.filter(({ plans }) => plans.length > 0).flatMap(getSectionRows);
