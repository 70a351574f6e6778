import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { DeeplinkActionTypes, fromLink, type DeepLinkAction, type LinkParams } from './deepLink';
import { screenActionHandler } from './screenActionHandler';
import { tariffPurchaseHandler } from './tariffPurchaseHandler';

/** Opens what an "open" link names. */
export type OpenTarget = (target?: string, params?: LinkParams) => void;

/** The loyalty programme is entered through its consents. */
export const handleJubilAction = ({ params }: { params?: LinkParams }) =>
  navigationAdapter.navigate('JubilConsents', fromLink(params));

/** Does what a link asks for; the links into the website ask for nothing beyond opening the app. */
export function executeAction(openTarget: OpenTarget, action: DeepLinkAction) {
  switch (action.actionType) {
    case DeeplinkActionTypes.SCREEN:
      return screenActionHandler(action.screen, action.params, action.subScreenPath);
    case DeeplinkActionTypes.TARIFF:
      return tariffPurchaseHandler(action.subScreenPath);
    case DeeplinkActionTypes.OPEN:
      return openTarget(action.target, action.params);
    case DeeplinkActionTypes.JUBIL_REWARDS:
      return handleJubilAction(action);
    default:
      return undefined;
  }
}
