import { AppRegistry } from 'react-native';

import { setupI18n } from '@/core/language/setupI18n';
import { removeOpeningPicture } from '@/platform/openingPicture';

const NAME = 'Workshop';

/** The workshop lists the samples; at `/?app` it runs the whole app instead. */
async function start() {
  const isApp = new URLSearchParams(location.search).has('app');
  await setupI18n();
  const { default: Root } = await (isApp ? import('@/app/root/Root') : import('./Workshop'));
  if (!isApp) removeOpeningPicture();
  AppRegistry.registerComponent(NAME, () => Root);
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
}

void start();
