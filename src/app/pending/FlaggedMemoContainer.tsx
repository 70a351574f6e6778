import { ReduxNavigationQMA12 } from '../navigation/ReduxNavigation';

/** Shows the app's shell; the observers around it are still to come. */
export const FlaggedMemoContainer = () => <ReduxNavigationQMA12 />;
