const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

// The native template starts the component registered as "main"; the app registers its own name.
const ROOT_COMPONENT = 'KRCZZeltoApp';

function rename(file) {
  // A project that was generated before has the name already.
  if (file.contents.includes(`"${ROOT_COMPONENT}"`)) return;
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
