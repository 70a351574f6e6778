/**
 * Fixed texts that analytics uses for login status, customer segment and page language.
 */
export enum VisitorLoginStatusEnum {
  LOGGED_IN = 'logged in',
  LOGGED_OUT = 'logged out',
  LOGGING_IN = 'logging in',
}

export enum VisitorCustomerSegment {
  BUSINESS = 'Business',
  CONSUMER = 'Consumer',
}

export enum PageLanguage {
  CZ = 'CZ',
  EN = 'EN',
}
