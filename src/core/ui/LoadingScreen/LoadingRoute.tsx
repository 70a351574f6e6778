import { useRouteParams } from '@/core/navigation/routeParams';
import { LoadingScreen } from './LoadingScreen';

/** A loader over a component that works beneath it and leads on to another screen. */
export default function LoadingRoute() {
  const { ChildComponent } = useRouteParams('LoadingScreen');
  return (
    <>
      <LoadingScreen />
      {ChildComponent && <ChildComponent />}
    </>
  );
}
