const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

// The native template starts the component registered as "main"; the app registers its own name.
const NAME = '"KRCZZeltoApp"';

function rewrite(file, text, replacement) {
  // A project that was generated before has the name already.
  if (file.contents.includes(replacement)) return;
  if (!file.contents.includes(text)) {
    throw new Error(`The root component cannot be named: ${file.path} no longer has ${text}.`);
  }
  file.contents = file.contents.replace(text, replacement);
}

module.exports = (config) => {
  config = withMainActivity(config, (activity) => {
    rewrite(activity.modResults, '"main"', NAME);
    return activity;
  });
  // The scene delegate starts the app, and asks the app delegate for the name.
  return withAppDelegate(config, (delegate) => {
    const factory = 'var reactNativeFactory: RCTReactNativeFactory?';
    const name = `let reactNativeFactoryModuleName = ${NAME}`;
    rewrite(delegate.modResults, factory, `${factory}\n  ${name}`);
    return delegate;
  });
};
