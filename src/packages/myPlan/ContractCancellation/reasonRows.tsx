/*
 * Draws the rows from which a customer picks reasons for leaving: one kind with a radio button and
 * a folding panel, one with a check box, and a placeholder for the time of loading. No row
 * remembers its own choice. It reads `isSelected` from the reason it is given and hands that
 * reason to `onSelect`, so a press shows only once the owner passes the reason back with a new
 * mark, as `markReasons` produces it. Both kinds share `ReasonLine`, where the words and the
 * control answer to the same handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/packages/foundation/components/CheckBox/CheckBox';
import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { RadioButton } from '@/packages/foundation/components/RadioButton/RadioButton';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import type { MainReason, SecondaryReason } from './reasons';

/**
 * The control in `children` takes its own presses, so give it the same handler as `onPress`;
 * otherwise the words and the control would behave differently.
 */
interface ReasonLineProps {
  title: string;
  isBold?: boolean;
  onPress: () => void;
  titleTestID: string;
  /** The radio button or the check box, which is what screen readers and the keyboard meet. */
  children: ReactNode;
}

/**
 * The touchable only widens the area for a finger. `accessible={false}` keeps it from merging the
 * control into one element, and `tabIndex={-1}` keeps it out of the tab order, so the control
 * needs an `accessibilityLabel` of its own.
 */
function ReasonLine({ title, isBold, onPress, titleTestID, children }: ReasonLineProps) {
  const common = useCommonStyles();
  return (
    <Touchable accessible={false} tabIndex={-1} onPress={onPress} style={[common.row, styles.line]}>
      {children}
      <KRText style={[common.text, common.grow, isBold && common.bold]} testID={titleTestID}>
        {title}
      </KRText>
    </Touchable>
  );
}

interface MainReasonProps {
  contractCancellationMainReasonData: MainReason;
  /**
   * Receives the reason as it was drawn, with `isSelected` still at its value from before the
   * press.
   */
  onSelect: (reason: MainReason) => void;
  /**
   * Leaves out the line below, which is there to part a reason from the next one.
   */
  isLastItem?: boolean;
}

/** A reason to choose; a chosen one may offer something better than leaving. */
export function ContractCancellationMainReason({
  contractCancellationMainReasonData: reason,
  onSelect,
  isLastItem,
}: MainReasonProps) {
  const common = useCommonStyles();
  const backgroundColor = useTheme().colors.backgroundColorThree;
  // Both conditions are needed: a chosen reason without extra information opens nothing and keeps
  // the line below it, while an open panel replaces that line. The `!!` turns a missing flag into
  // false, so `isOpen` is a plain boolean.
  const isOpen = reason.isSelected && !!reason.isContainExtraInfo;
  // Pressing a reason that is already chosen calls `onSelect` again; nothing here filters that
  // out.
  const select = () => onSelect(reason);
  // The panel is handed to `Fold` whether open or not. Its button appears only with a title that
  // is not empty, and passes the deep link, which may be undefined, to the reason's own handler if
  // there is one.
  return (
    <View testID={FrameworkTestKeys.ContractCancellationMainReasonsContainer}>
      <ReasonLine
        title={reason.reasonTitle}
        isBold={reason.isSelected}
        onPress={select}
        titleTestID={FrameworkTestKeys.ContractCancellationMainReasonTitle}
      >
        <RadioButton
          selected={reason.isSelected}
          onPress={select}
          accessibilityLabel={reason.reasonTitle}
          testID={FrameworkTestKeys.ContractCancellationMainReasonRadioButton}
        />
      </ReasonLine>
      <Fold isOpen={isOpen}>
        <View style={[styles.panel, { backgroundColor }]}>
          <KRText
            style={[common.text, common.bold]}
            testID={FrameworkTestKeys.ContractCancellationMainReasonSubTitle}
          >
            {reason.reasonSubTitle}
          </KRText>
          <KRText
            style={common.text}
            testID={FrameworkTestKeys.ContractCancellationMainReasonContent}
          >
            {reason.reasonSubContent}
          </KRText>
          {!!reason.reasonSubActionButtonTitle && (
            <KRButton
              type="secondary"
              title={reason.reasonSubActionButtonTitle}
              onPress={() => reason.reasonSubActionPress?.(reason.reasonSubActionDeepLink)}
              style={styles.action}
              testID={FrameworkTestKeys.ContractCancellationMainReasonActionButton}
            />
          )}
        </View>
      </Fold>
      {!isOpen && !isLastItem && (
        <View
          style={[common.rule, styles.inset]}
          testID={FrameworkTestKeys.ContractCancellationMainReasonSeparator}
        />
      )}
    </View>
  );
}

interface SecondaryReasonProps {
  contractCancellationSecondaryReasonData: SecondaryReason;
  /**
   * Is called for ticking and unticking alike; the owner works out the new mark from the reason's
   * `isSelected`.
   */
  onSelect: (reason: SecondaryReason) => void;
}

/** A reason to tick. */
export function ContractCancellationSecondaryReason({
  contractCancellationSecondaryReasonData: reason,
  onSelect,
}: SecondaryReasonProps) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  // Takes no argument, so whatever the check box reports through `onValueChange` is dropped. A
  // press on the words, which has no value to report, thus ends in the same call.
  const select = () => onSelect(reason);
  return (
    <View
      style={{ backgroundColor }}
      testID={FrameworkTestKeys.ContractCancellationSecondaryReasonsContainer}
    >
      <ReasonLine
        title={reason.secondaryReasonTitle}
        onPress={select}
        titleTestID={FrameworkTestKeys.ContractCancellationSecondaryReasonText}
      >
        <CheckBox
          value={reason.isSelected}
          onValueChange={select}
          accessibilityLabel={reason.secondaryReasonTitle}
          testID={FrameworkTestKeys.ContractCancellationSecondaryReasonCheckBox}
        />
      </ReasonLine>
    </View>
  );
}

/**
 * One row: a circle where the control will be and a bar where the title will be. The margin of 16
 * matches the padding of `styles.line`, so change the two together or the content will jump when
 * it arrives.
 */
const loadingConfig: ShimmerLoadingConfig = [
  {
    left: circle(19, { marginRight: 17 }),
    main: bar('90%', 16, { marginVertical: 5 }),
    containerStyle: { margin: 16 },
  },
];

/** Stands for the main reasons while they load. */
export function ContractCancellationReasonsShimmer() {
  // Six rows of a fixed number and order, which is why the index will do as key. The line goes
  // above each row but the first, giving five lines for six rows.
  const { colors } = useTheme();
  return (
    <View
      aria-busy
      style={{ backgroundColor: colors.cardBackgroundColor }}
      testID={FrameworkTestKeys.ContractCancellationReasonsShimmerContainer}
    >
      {Array.from({ length: 6 }, (_, index) => (
        <View key={index} testID={FrameworkTestKeys.ContractCancellationReasonsShimmer}>
          {index > 0 && (
            <View
              style={[styles.inset, { height: 1, backgroundColor: colors.cardBackgroundColorTwo }]}
              testID={FrameworkTestKeys.ContractCancellationReasonsShimmerSeparator}
            />
          )}
          <Shimmer config={loadingConfig} />
        </View>
      ))}
    </View>
  );
}

/**
 * `inset` keeps the separators 16 from the edge, level with the content of `line` and `panel`,
 * which have the same padding.
 */
const styles = StyleSheet.create({
  line: { gap: 14, padding: 16 },
  inset: { marginHorizontal: 16 },
  panel: { gap: 4, padding: 16 },
  action: { marginTop: 28 },
});
