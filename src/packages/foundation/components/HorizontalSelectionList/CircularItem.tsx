/*
 * Renders one round radio button that changes its look when active. It keeps no state of its own:
 * a list can copy it with an option, an active flag and a press handler.
 */
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';
import { selectionStyles } from './styles';

export interface CircularItemProps extends Omit<TouchableProps, 'children' | 'style'> {
  option?: string | number;
  /**
   * Accepted so that a list may pass it, but taken out before the other props reach the touchable.
   */
  index?: number;
  isActive?: boolean;
  /** Takes the option for a catalogue key. */
  localize?: boolean;
}

/** A round choice with a short text, such as a day. */
export function CircularItem({
  option,
  index: _index,
  isActive = false,
  localize = false,
  ...rest
}: CircularItemProps) {
  const styles = selectionStyles(useTheme());
  // `rest` follows the defaults, so a caller can replace the test id or the slop, but not the
  // style.
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      dims={false}
      slop={3}
      testID={testIds.selectionListCircularItemTO}
      {...rest}
      style={[styles.circle, isActive && styles.activeCircle]}
    >
      <KRText
        i18nKey={option}
        localize={localize}
        style={[styles.circleText, isActive && styles.activeCircleText]}
        testID={testIds.selectionListCircularText}
      />
    </Touchable>
  );
}
