import { KRText } from '@/packages/foundation/components/KRText/KRText';

/** Stands for a modal whose component is still to come, and says which one it is. */
export function pendingModal(component: string) {
  const PendingModal = () => <KRText localize={false} i18nKey={component} testID="pendingModal" />;
  PendingModal.displayName = component;
  return PendingModal;
}
