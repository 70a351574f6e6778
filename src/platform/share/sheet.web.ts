import { showAlert } from '../alert';
import { copyToClipboard } from '../clipboard';
import { platformText } from '../texts';
import type { ShareSheet } from './contract';

const DOWNLOAD_TIME = 60_000;

/** Tells whether the browser has shown a sheet of its own. */
async function showSheet(data: ShareData) {
  if (!navigator.canShare?.(data)) return false;
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    // The user has closed it, or it is open already.
    return ['AbortError', 'InvalidStateError'].includes((error as Error).name);
  }
}

function save(file: File) {
  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, download: file.name }).click();
  setTimeout(() => URL.revokeObjectURL(href), DOWNLOAD_TIME);
}

/** A browser without a share sheet saves a file and copies a text. */
export const sheet: ShareSheet = {
  async offerFile({ name, type, content }) {
    const file = new File([content], name, { type });
    if (!(await showSheet({ files: [file], title: name }))) save(file);
  },
  async offerText({ title, message }) {
    if (await showSheet({ title, text: message })) return;
    const isCopied = await copyToClipboard(message);
    showAlert(
      platformText(isCopied ? 'sharing_text_copied' : 'sharing_text_copy_by_hand'),
      message,
    );
  },
};
