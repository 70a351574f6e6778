import { UnleashFF } from '@/core/flags/featureFlags';
import { useUnleashFlag } from '@/core/flags/useUnleashFlag';
import { MemoContainer } from './MemoContainer';

/** Chooses the layout of the app: the bottom bar, or the older tray. */
export function FlaggedMemoContainer() {
  const isQMA12 = useUnleashFlag(UnleashFF.BPU_230_QMA12);
  return <MemoContainer key="MemoContainer" isQMA12={isQMA12} />;
}
