const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

// The native template starts the component registered as "main"; the app registers its own name.
const ROOT_COMPONENT = 'KRCZZeltoApp';

function rename(file) {
  if (!file.contents.includes('"main"')) {
    throw new Error('The native template no longer names its root component "main".');
  }
  file.contents = file.contents.replace('"main"', `"${ROOT_COMPONENT}"`);
}

module.exports = (config) => {
  config = withMainActivity(config, (activity) => {
    rename(activity.modResults);
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    rename(delegate.modResults);
    return delegate;
  });
};
