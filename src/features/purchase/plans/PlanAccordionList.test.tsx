/*
 * Checks which card of a collapsible list is open on first render. Only an expanded card mounts
 * its button, so the `selectPlan-` test IDs on screen name the open plans.
 */
import { screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { PlanAccordionList } from './PlanAccordionList';

it.each([
  ['the recommended plan', 'Plus', ['selectPlan-Plus']],
  ['none where none is recommended', undefined, []],
])('opens at first %s', (_, recommended, open) => {
  const sections = ['Start', 'Plus'].map((name) => ({
    id: name,
    name,
    price: [],
    features: [],
    isRecommended: name === recommended,
  }));
  renderWithProviders(<PlanAccordionList sections={sections} isCollapsable />);
  expect(screen.queryAllByTestId(/^selectPlan-/).map(({ props }) => props.testID)).toEqual(open);
});
