import { FullScreenLayer } from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import { Translator } from '@/packages/foundation/services/translator';
import type { WindowLayerProps } from './WindowLayer';

/** In a browser only a dialog holds the focus. It covers all while it is there, so it leaves at once. */
export const WindowLayer = ({ isOpen, onRequestClose, children }: WindowLayerProps) => (
  <FullScreenLayer
    isVisible={isOpen}
    animationType="none"
    aria-label={Translator.translate('need_help_section_pimo')}
    onRequestClose={onRequestClose}
  >
    {children}
  </FullScreenLayer>
);
