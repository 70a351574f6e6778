export { PimoConversationView } from './conversation/PimoConversationView';
export { PimoModal, type PimoModalHandle } from './windows/PimoModal';
