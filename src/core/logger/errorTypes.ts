/** The first value of a log call about a problem. */
export enum ErrorTypesEnum {
  API_ERROR = 'ApiError:',
  API_LOW_LEVEL_ERROR = 'ApiLowLevelError:',
  USER_ERROR = 'UserError:',
  APP_ERROR = 'AppError:',
  GRAPHQL_ERROR = 'GraphQLError:',
}
