/**
 * Fixed names that the telemetry code shares, declared `as const` so that they keep their literal
 * types and can serve as unions, as the keys here do in `InitOptions`. Of the environments,
 * `GCP_PROD` alone sets the library's production flag.
 */
export const EnvironmentTypes = {
  GCP_TEST: 'GCP_TEST',
  GCP_PRE: 'GCP_PRE',
  GCP_PROD: 'GCP_PROD',
} as const;

/**
 * The values are what gets recorded, not the keys: a loaded page is logged as `Page`.
 */
export const EventTypes = {
  application: 'Application',
  page: 'Page',
  controls: 'UIControl',
  swipe: 'UISwipe',
  exceptions: 'Exception',
  crash: 'Crash',
  network: 'Network',
  custom: 'UICustom',
  UIChange: 'UIChange',
} as const;

/**
 * Bare names, without the prefix of the older navigation's action types, such as
 * `Navigation/NAVIGATE`.
 */
export const NavigationTypes = {
  NAVIGATE: 'NAVIGATE',
  COMPLETE_TRANSITION: 'COMPLETE_TRANSITION',
  BACK: 'BACK',
  JUMP_TO: 'JUMP_TO',
  RESET: 'RESET',
  POP: 'POP',
  PUSH: 'PUSH',
  POP_TO_TOP: 'POP_TO_TOP',
  REPLACE: 'REPLACE',
} as const;

/** The actions of each element that count as its own; all others are custom events. */
export const UIElements = {
  Button: ['onPress'],
  Switch: ['onValueChange'],
  Picker: ['onValueChange'],
  Touchable: ['onPress', 'onPressIn', 'onPressOut', 'onLongPress', 'onFocus', 'onBlurLongPress'],
  Slider: ['onSlidingComplete'],
  TextInput: ['onFocus', 'onBlur'],
  Text: ['onPress', 'onLongPress'],
  RefreshControl: ['onRefresh'],
  TabView: ['onViewChange'],
} as const;

export const HTTPMethod = {
  get: 'GET',
  post: 'POST',
  put: 'PUT',
  patch: 'PATCH',
  delete: 'DELETE',
} as const;

export const ShakingSensitivity = { LIGHT: 'LIGHT', MEDIUM: 'MEDIUM', HARD: 'HARD' } as const;

export const InvocationEvents = {
  shake: 'shake',
  twoFingersSwipeLeft: 'twoFingersSwipeLeft',
  none: 'none',
} as const;
