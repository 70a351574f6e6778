import { useRoute } from '@react-navigation/native';
import { createElement, type ComponentType } from 'react';

import { getRouteParam } from '@/core/navigation/routeParams';
import { LoadingScreen } from './LoadingScreen';

const Nothing: ComponentType = () => null;

/** A loader over a component that works beneath it and leads on to another screen. */
export default function LoadingRoute() {
  const child = getRouteParam(useRoute(), 'ChildComponent', Nothing);
  return (
    <>
      <LoadingScreen />
      {createElement(child)}
    </>
  );
}
