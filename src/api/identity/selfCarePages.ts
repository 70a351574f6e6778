/** The identity service's pages on which users change how they log in. */
export enum KRIDWebviewRoutes {
  HOMEPAGE = 'HOMEPAGE',
  CHANGE_PASSWORD = 'CHANGE_PASSWORD',
  CHANGE_EMAIL = 'CHANGE_EMAIL',
  CHANGE_MSISDN = 'CHANGE_MSISDN',
}

export const routeUrlsMap: Record<KRIDWebviewRoutes, string> = {
  [KRIDWebviewRoutes.HOMEPAGE]: '/asui/r/selfcare',
  [KRIDWebviewRoutes.CHANGE_PASSWORD]: '/asui/r/qma/update/password',
  [KRIDWebviewRoutes.CHANGE_EMAIL]: '/asui/r/qma/update/email',
  [KRIDWebviewRoutes.CHANGE_MSISDN]: '/asui/r/qma/update/msisdn',
};
