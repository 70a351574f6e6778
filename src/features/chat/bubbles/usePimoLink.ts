import { urlToDLAction } from '@/core/links/decodeLink';
import { executeAction, type OpenTarget } from '@/core/links/executeAction';
import { useLinkModalOpener } from '@/core/links/useLinkModalOpener';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch } from '@/core/store/hooks';
import { IGtpButtonActionTypeEnum, type ChatAction } from '../protocol/records';
import { postMessage } from '../state/actions';
import { usePimoMessage } from '../state/usePimoMessage';
import { toWebAddress } from './addresses';

interface PimoLink {
  link: string;
  openModal: OpenTarget;
  hidePimoModal: () => void;
}

/** Leaves the chat for a web page, or for what an app link names. */
export function openPimoLink({ link, openModal, hidePimoModal }: PimoLink) {
  hidePimoModal();
  const url = toWebAddress(link);
  if (url) navigationAdapter.navigate('WebViewScreen', { url });
  else executeAction((target) => openModal(target), urlToDLAction(link).action);
}

export function usePimoLink(hidePimoModal: () => void) {
  const openModal = useLinkModalOpener();
  return (link: string) => openPimoLink({ link, openModal, hidePimoModal });
}

export const isLinkAction = ({ type }: ChatAction) => type === IGtpButtonActionTypeEnum.OPEN_URL;

/** What a press on a button or a card's picture does: it opens a link, or posts a message. */
export function useChatAction(action: ChatAction, hidePimoModal: () => void, displayText?: string) {
  const dispatch = useAppDispatch();
  const openLink = usePimoLink(hidePimoModal);
  const isLink = isLinkAction(action);
  const message = usePimoMessage(action.value, displayText, !isLink);
  return () => (isLink ? openLink(action.value) : void dispatch(postMessage(message)));
}
