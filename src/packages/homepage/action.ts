/** A button that a host asks for; the title is a catalogue key. */
export interface Action {
  title?: string;
  onPress?: () => void;
}

/** An action that does nothing gets no button. */
export const isAction = (action?: Action | null): action is Action & { onPress: () => void } =>
  !!action?.onPress;
