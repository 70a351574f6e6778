/*
 * Joins the routes for login, configuration, customer record, privacy profile and GraphQL into one
 * service, all working on the same operator. Just the login and configuration routes also need the
 * build configuration.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import type { Service } from '../http/routes';
import type { Operator } from '../state/operator';
import { appConfigurationRoutes } from './appConfiguration';
import { customerManagementRoutes } from './customerManagement';
import { graphqlRoute } from './graphql/graphqlRoute';
import { oauthRoutes } from './oauth';
import { privacyManagementRoutes } from './privacyManagement';

/**
 * GraphQL has one route for its whole schema, hence no spread.
 */
export const gateway = (operator: Operator, build: BuildConfiguration): Service => ({
  name: 'gateway',
  routes: [
    ...oauthRoutes(operator, build),
    ...appConfigurationRoutes(operator, build),
    ...customerManagementRoutes(operator),
    ...privacyManagementRoutes(operator),
    graphqlRoute(operator),
  ],
});
