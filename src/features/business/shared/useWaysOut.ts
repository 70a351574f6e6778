import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';

/** The two ways out of a business screen that bring the bottom bar back. */
export function useWaysOut() {
  const { setTrayVisable } = useScreenProps();
  return {
    goBack: useLeaveScreen(),
    goToDashboard() {
      setTrayVisable?.(true);
      navigationAdapter.replace('Dashboard', {});
    },
  };
}
