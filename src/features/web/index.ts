export { navigateToJubil, useNavigateToJubil } from './rewards/navigateToJubil';
