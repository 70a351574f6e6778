// The whole package, for hosts that want all of it. The app imports single files, to load no more than it shows.
// Outside the overview, `Plans`, `Usage` and `Licences` belong in a `ScrollingBody`, which their long lists follow.
export { AddOnDetails } from './addOns/AddOnDetails';
export { AddOns } from './addOns/AddOns';
export { AddOnsShop } from './addOns/AddOnsShop';
export { AddOnsUsers } from './addOns/AddOnsUsers';
export {
  CONTRACT_DATA_TYPES,
  PLAN_SERVICE_TYPES,
  PLAN_TYPES,
  TABS_LABELS,
  USAGE_CATEGORIES_TYPES,
  USAGE_DISPLAY_TYPES,
  USAGE_DURATION_TYPES,
  USAGE_INTERVAL_TYPES,
  USAGE_TYPES,
} from './constants';
export { Devices } from './devices/Devices';
export { Licences } from './licences/Licences';
export { BusinessOverview, BusinessOverview as default } from './overview/BusinessOverview';
export { Plans } from './plans/Plans';
export { PlanScreen as Plan } from './plans/PlanScreen';
export { PlanUsers } from './plans/PlanUsers';
export {
  ADD_ON_DETAILS_MODES,
  ADD_ON_DETAILS_QUICK_ACTION_MENU_MODES,
  QUICK_ACTION_MENU_MODES,
} from './quickActions';
export { ScrollingBody } from './shared/ScrollingBody';
export { Usage } from './usage/Usage';
export { UsageUserGraphs } from './usage/UsageUserGraphs';
