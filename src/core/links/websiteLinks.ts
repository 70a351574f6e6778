import {
  DEEP_LINK_PREFIX,
  DeeplinkActionTypes,
  type DeepLinkAction,
  type LinkParams,
} from './deepLink';

/** The words by which a link into the operator's website is known as one for the app. */
export enum KorimoWebsiteActions {
  EMAIL_CONFIRMATION = 'email-overeni-tarvo',
  BACKUP_MFA = 'mfa-registrace',
  PASSWORD_RESET = 'reset-hesla',
}

const words = Object.values(KorimoWebsiteActions);

const actionTypes = {
  [KorimoWebsiteActions.EMAIL_CONFIRMATION]: DeeplinkActionTypes.EMAIL_CONFIRMATION,
  [KorimoWebsiteActions.BACKUP_MFA]: DeeplinkActionTypes.MFA_CONFIRMATION,
  [KorimoWebsiteActions.PASSWORD_RESET]: DeeplinkActionTypes.FORGOT_PASSWORD,
} as const;

export const isWebsiteAction = (value: unknown): value is KorimoWebsiteActions =>
  words.some((word) => word === value);

/** The first of the website's words that a link holds, with its position among them. */
export function getUniversalLinkHostIndex(link: string) {
  const index = words.findIndex((word) => link.includes(word));
  return [index, words[index]] as const;
}

/** Rewrites a link into the website as an app link; every other link stays as it is. */
export function validateUniversalLink(link: string) {
  const [, word] = getUniversalLinkHostIndex(link);
  if (!word) return link;
  const rest = link.slice(link.indexOf(word) + word.length);
  return DEEP_LINK_PREFIX + rest.replace(/^\//, '');
}

/** The action of a link into the website; nothing when it carries no code. */
export function korimoSiteToDLAction(
  link: string,
  params?: LinkParams,
): DeepLinkAction | undefined {
  const [, word] = getUniversalLinkHostIndex(link);
  // Some mails append a second query to the link.
  const code = params?.code?.split('?')[0];
  return isWebsiteAction(word) && code ? { actionType: actionTypes[word], code } : undefined;
}
