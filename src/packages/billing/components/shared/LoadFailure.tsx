import { ErrorScreen } from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import { Colors } from '@/packages/foundation/themes';

interface LoadFailureProps {
  /** Catalogue keys. */
  text: string;
  textButton: string;
  onPress?: () => void;
  height: number;
  iconSize?: number;
  iconTop: number;
  testID: string;
}

/** What a card shows in place of content that did not load. */
export const LoadFailure = ({
  onPress,
  height,
  iconSize = 40,
  iconTop,
  ...rest
}: LoadFailureProps) => (
  <ErrorScreen
    {...rest}
    onPress={() => onPress?.()}
    iconName="ic_warning_mid"
    iconSize={iconSize}
    iconStyle={{ marginTop: iconTop }}
    backgroundStyle={{ height: 'auto', minHeight: height, backgroundColor: Colors.transparent }}
  />
);
