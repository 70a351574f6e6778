export { useNavigateToJubil } from './rewards/navigateToJubil';
