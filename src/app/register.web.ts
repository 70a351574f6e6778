import { AppRegistry } from 'react-native';

import { setupI18n } from '@/core/language/setupI18n';
import { serveKeyboard } from '@/platform/keyboard.web';
import { letMouseDrag } from '@/platform/mouseDrag.web';
import Root from './root/Root';
import { ROOT_COMPONENT_NAME } from './rootComponentName';

AppRegistry.registerComponent(ROOT_COMPONENT_NAME, () => Root);

letMouseDrag();
serveKeyboard();

function run() {
  AppRegistry.runApplication(ROOT_COMPONENT_NAME, { rootTag: document.getElementById('root') });
}

// Without its texts the app still runs, and shows their keys until they arrive.
setupI18n().then(run, run);
