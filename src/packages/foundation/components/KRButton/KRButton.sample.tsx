/*
 * Shows the button types one below the other, with those meant for a coloured ground on a red one.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { Colors } from '@/packages/foundation/themes';
import { KRButton } from './KRButton';

const types = ['primary', 'secondary', 'tertiary', 'quaternary', 'secondaryBlack'] as const;

/**
 * The disabled button names no type and so shows the dimmed primary look.
 */
export const Kinds: Sample = ({ report }) => (
  <View style={{ gap: 8 }}>
    {types.map((type) => (
      <KRButton key={type} type={type} title={type} onPress={report('onPress')} />
    ))}
    <KRButton title="disabled" disabled />
  </View>
);

export const OnRed: Sample = () => (
  <View style={{ gap: 8, padding: 16, backgroundColor: Colors.krRed }}>
    <KRButton type="primaryWhite" title="primaryWhite" />
    <KRButton type="quinary" title="quinary" />
  </View>
);
