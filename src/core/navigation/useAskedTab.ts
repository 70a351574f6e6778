import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

/** The open tab of a screen: the one that its route asks for, each time it does, until another is pressed. */
export function useAskedTab(asked: number) {
  const { params } = useRoute();
  const [followed, setFollowed] = useState(params);
  const [activeTab, setActiveTab] = useState(asked);
  if (params !== followed) {
    setFollowed(params);
    setActiveTab(asked);
  }
  return [activeTab, setActiveTab] as const;
}
