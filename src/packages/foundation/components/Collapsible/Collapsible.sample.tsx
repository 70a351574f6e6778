/*
 * Shows the list in both types, with a blinking section and a dimmed, disabled one.
 */
import { View } from 'react-native';

import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { Colors } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { Collapsible } from './Collapsible';

const items = [
  {
    title: 'Network',
    icon: Images.ic_RefreshRed,
    content: <KRText type="tertiary">No outage near you.</KRText>,
  },
  { title: 'Bills', icon: Images.ic_rewards, isBlinking: true },
  { title: 'Usage', icon: Images.ic_rewards, status: 2, disabled: true },
];
/**
 * Kept outside the component so that each render passes the same array; a fresh one would count as
 * a new list and undo what the user opened.
 */
const first = [1];

export const Primary: Sample = () => <Collapsible items={items} activeSections={first} />;

export const Secondary: Sample = () => (
  <View style={{ backgroundColor: Colors.darkRedTwo, padding: 16 }}>
    <Collapsible items={items} type="secondary" />
  </View>
);
