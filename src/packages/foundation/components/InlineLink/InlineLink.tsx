import { StyleSheet, Text, type TextProps } from 'react-native';

import { onKeys } from '@/packages/foundation/services/onKeys';

interface InlineLinkProps extends Omit<TextProps, 'onPress'> {
  onPress?: () => void;
}

/** Words inside a running text that can be pressed; they take on the look of that text. */
export function InlineLink({ onPress, style, ...rest }: InlineLinkProps) {
  const press = () => onPress?.();
  return (
    <Text
      role="link"
      suppressHighlighting
      onPress={press}
      style={[styles.link, style]}
      {...onKeys({ Enter: press })}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
