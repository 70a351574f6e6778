import type { Ref } from 'react';
import {
  Platform,
  Pressable,
  View,
  type GestureResponderEvent,
  type PressableProps,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'hitSlop'> {
  ref?: Ref<View>;
  /** How far, in points, the touch target reaches over the drawing on every side. */
  slop?: number;
  /** false where the component shows a press in its own way. */
  dims?: boolean;
}

const dimmed = { opacity: 0.6 };

/** Browsers press a button by the space bar; people expect it of these as well. */
const pressedBySpace = ['checkbox', 'radio', 'switch', 'tab'];

function spaceBar({ disabled, onPress, ...named }: PressableProps) {
  const role = named.role ?? named.accessibilityRole;
  // A click puts the focus even on what is disabled.
  if (disabled || Platform.OS !== 'web' || !role || !pressedBySpace.includes(role))
    return undefined;
  return {
    onKeyDown: (event: GestureResponderEvent & { key: string; preventDefault(): void }) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress?.(event);
    },
  };
}

/** A pressable whose touch target can be larger than its drawing, in the browser too. */
export function Touchable({ slop = 0, dims = true, style, children, ...rest }: TouchableProps) {
  const isCovered = Platform.OS === 'web' && slop > 0;
  const reach = { position: 'absolute', inset: -slop } as const;
  return (
    <Pressable
      {...rest}
      {...spaceBar(rest)}
      hitSlop={slop}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        dims && state.pressed && dimmed,
      ]}
    >
      {(state) => (
        <>
          {isCovered && <View style={reach} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}
