import type { LanguageEnum } from '@/core/language/languageEnum';

export const DEEP_LINK_PREFIX = 'tarvo://';

/** The first word of an app link. */
export enum DeeplinkActionTypes {
  /** Nothing to do. */
  DUMMY = 'dummy',
  SCREEN = 'screen',
  TARIFF = 'tarif',
  /** Opens the chat or a modal. */
  OPEN = 'open',
  JUBIL_REWARDS = 'rewards',
  EMAIL_CONFIRMATION = 'email-confirmation',
  MFA_CONFIRMATION = 'mfa-confirmation',
  FORGOT_PASSWORD = 'forgot-password',
}

export const DEEP_LINK_FOR_NAVIGATION = `${DEEP_LINK_PREFIX}${DeeplinkActionTypes.SCREEN}/`;

export enum ThemeNameEnum {
  light = 'light',
  dark = 'dark',
}

export type LinkParams = Record<string, string>;

/** What a link asks of the whole app, whatever its action. */
export interface GlobalLinkParams {
  lang?: LanguageEnum;
  theme?: ThemeNameEnum;
}

export interface ParsedDeepLink {
  actionType: string;
  path: string[];
  params?: LinkParams;
  globalParams?: GlobalLinkParams;
}

export type DeepLinkAction =
  | { actionType: DeeplinkActionTypes.DUMMY }
  | {
      actionType: DeeplinkActionTypes.SCREEN | DeeplinkActionTypes.TARIFF;
      screen?: string;
      subScreenPath: string[];
      params?: LinkParams;
    }
  | {
      actionType: DeeplinkActionTypes.OPEN;
      target?: string;
      specificPath: string[];
      params?: LinkParams;
    }
  | { actionType: DeeplinkActionTypes.JUBIL_REWARDS; params?: LinkParams }
  | {
      actionType:
        | DeeplinkActionTypes.EMAIL_CONFIRMATION
        | DeeplinkActionTypes.MFA_CONFIRMATION
        | DeeplinkActionTypes.FORGOT_PASSWORD;
      code?: string;
    };

/**
 * How the query of a link reaches a screen or a modal: apart from its own parameters, since anybody
 * can write a link. Whoever reads it checks each value first.
 */
export interface FromLink {
  link?: LinkParams;
}

export const fromLink = (link?: LinkParams): FromLink | undefined => link && { link };
