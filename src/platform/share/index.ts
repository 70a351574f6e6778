import { showAlert } from '../alert';
import { bytesOfBase64 } from '../base64';
import { readText } from '../files';
import { platformText } from '../texts';
import type { SharedText } from './contract';
import { toFileName } from './fileName';
import { sheet } from './sheet';

let isOffering = false;

/** One sheet at a time; the user hears of a failure here, so no caller has to handle one. */
async function offer(show: () => Promise<void>) {
  if (isOffering) return;
  isOffering = true;
  try {
    await show();
  } catch {
    showAlert(platformText('sharing_failed_title'), platformText('sharing_failed_message'));
  } finally {
    isOffering = false;
  }
}

export const sharePdf = ({ base64, name }: { base64: string; name: string }) =>
  offer(() => {
    const content = bytesOfBase64(base64);
    if (!content.length) throw new Error('There is no document to share.');
    return sheet.offerFile({ name: toFileName(name, 'pdf'), type: 'application/pdf', content });
  });

/** `path` is one that `documentPath` or `externalPath` gave. */
export const shareTextFile = ({ path, name }: { path: string; name: string }) =>
  offer(async () =>
    sheet.offerFile({
      name: toFileName(name, 'txt'),
      type: 'text/plain',
      content: await readText(path),
    }),
  );

export const shareText = (text: SharedText) => offer(() => sheet.offerText(text));
