// What a screen reader needs reaches a phone only through the components that translate it. Those
// below leave these properties as they are, and no phone knows them. `View` translates nearly all, and
// the older names, such as `accessibilityLabel`, serve everywhere.

import 'react-native';

declare module 'react-native' {
  interface ViewProps {
    'aria-modal'?: undefined;
  }

  interface TextProps {
    'aria-labelledby'?: undefined;
    'aria-live'?: undefined;
    'aria-valuemax'?: undefined;
    'aria-valuemin'?: undefined;
    'aria-valuenow'?: undefined;
    'aria-valuetext'?: undefined;
  }

  interface TextInputProps {
    'aria-live'?: undefined;
    'aria-valuetext'?: undefined;
  }

  interface ScrollViewProps {
    'aria-busy'?: undefined;
    'aria-checked'?: undefined;
    'aria-disabled'?: undefined;
    'aria-expanded'?: undefined;
    'aria-hidden'?: undefined;
    'aria-label'?: undefined;
    'aria-labelledby'?: undefined;
    'aria-live'?: undefined;
    'aria-selected'?: undefined;
    'aria-valuemax'?: undefined;
    'aria-valuemin'?: undefined;
    'aria-valuenow'?: undefined;
    'aria-valuetext'?: undefined;
  }
}
