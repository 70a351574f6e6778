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

const findWord = (link: string) => words.find((word) => link.includes(word));

/** Rewrites a link into the website as an app link; every other link stays as it is. */
export function validateUniversalLink(link: string) {
  const word = findWord(link);
  if (!word) return link;
  const rest = link.slice(link.indexOf(word) + word.length);
  return DEEP_LINK_PREFIX + rest.replace(/^\//, '');
}

/** The action of a link into the website; nothing when it carries no code. */
export function korimoSiteToDLAction(
  link: string,
  params?: LinkParams,
): DeepLinkAction | undefined {
  const word = findWord(link);
  // Some mails append a second query to the link.
  const code = params?.code?.split('?')[0];
  return word && code ? { actionType: actionTypes[word], code } : undefined;
}
