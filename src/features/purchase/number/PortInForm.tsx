/*
 * Collects what is needed to move a number: the phone number, the code and, once the code has been
 * asked about and not refused, the day. The values live in the form inside `number`, and `porting`
 * tells how far the check of the code has got. `PortInForm` decides which of the hint and the
 * calendar is open, and passes the date part its state and a way to change it.
 */
import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { INTERNATIONAL_PHONE_PREFIX } from '@/core/config/domainConstants';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { FormInput } from '@/core/ui/forms/FormInput';
import { getErrorInputProps } from '@/core/ui/forms/inputColors';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { FailureView } from '@/core/ui/QueryView';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { layout } from '../shell/layout';
import { getDateFormatted } from './portIn';
import { PortInDateCalendar } from './PortInDateCalendar';
import type { NumberChoice } from './useNumberChoice';

/**
 * Shared by the date field and its shimmer, so the layout does not jump when the days arrive.
 */
const FIELD_HEIGHT = 56;
const fieldShimmer = [{ main: bar('100%', FIELD_HEIGHT, { marginTop: 12, borderRadius: 6 }) }];

/**
 * Open or closed is decided by the parent, because the calendar shares that state with the code
 * hint.
 */
interface PortInDateProps {
  number: NumberChoice;
  isOpen: boolean;
  toggle: () => void;
}

function PortInDate({ number: { form, porting, date }, isOpen, toggle }: PortInDateProps) {
  const { colors } = useTheme();
  const { icChevronDownRed, icChevronUpRed } = useThemeImages();
  // One frame for both the field and the calendar, so that they look like parts of one input.
  const frame = [styles.frame, { borderColor: colors.textInput.default.baseColor }];
  // Loading and failure come before the field, so the calendar is not offered without its days.
  // The retry asks for them again.
  if (porting.isLoading) return <Shimmer config={fieldShimmer} />;
  if (porting.isError) return <FailureView title="error_message_short" onRetry={porting.refetch} />;

  return (
    <View style={styles.date}>
      <Touchable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[layout.row, frame, styles.field]}
        testID="date_input_field"
      >
        <View style={layout.fill}>
          <KRGText
            i18nKey="date_input_label"
            {...(date ? { smaller: true } : { biggerText: true })}
            color={colors.textInput.default.labelTextColor}
          />
          {!!date && <KRGText biggerText>{getDateFormatted(date)}</KRGText>}
        </View>
        <Icon name={isOpen ? icChevronUpRed : icChevronDownRed} size={Metrics.icons.small} />
      </Touchable>
      {isOpen && (
        <PortInDateCalendar
          selectedDay={date}
          freeDays={porting.days}
          onDayPress={(day) => {
            // Writes the day into the form and then closes the calendar. `toggle` does close it
            // here, as a day can be pressed only while the calendar is open.
            form.setValue('date', day);
            toggle();
          }}
          style={frame}
        />
      )}
      {!!date && <KRGText i18nKey="date_helper_text" smaller style={styles.help} />}
    </View>
  );
}

/**
 * Announced by screen readers through its `status` role, since it appears away from the icon that
 * opens it.
 */
function PortInCodeToolTip() {
  const backgroundColor = useTheme().colors.backgroundColorSeven;
  return (
    <View
      role="status"
      style={[layout.card, styles.tip, { backgroundColor }]}
      testID="tool_tip_container"
    >
      <KRGText i18nKey="new_sim_modal_tabs_second_tab_code_tool_tip" smaller />
    </View>
  );
}

/** The number to be moved here, the code for that, and the day. */
export function PortInForm({ number }: { number: NumberChoice }) {
  const theme = useTheme();
  const { icInfoCircleSvg } = useThemeImages();
  const { form, porting } = number;
  // Subscribes to the errors, so each input can swap its helper text for the message of its own
  // field.
  const { errors } = useFormState({ control: form.control });
  // One state for both parts, so hint and calendar cannot be open together; `undefined` means that
  // both are closed.
  const [open, setOpen] = useState<'hint' | 'calendar'>();
  // Returns a press handler for one part. With the hint open, pressing the calendar's field gives
  // `calendar`, and pressing it again gives `undefined`.
  const toggle = (part: typeof open) => () => setOpen(open === part ? undefined : part);
  // Common to both inputs. `as const` keeps `numeric` a literal type instead of widening it to any
  // string.
  const field = {
    control: form.control,
    keyboardType: 'numeric',
    showHelperText: true,
    // Going into a text field closes the hint or the calendar.
    onFocus: () => setOpen(undefined),
  } as const;

  // For the code, the props of a refusal are spread after the usual message and so replace it: a
  // code can be well formed and still be refused. A refusal also takes the date part away.
  return (
    <View style={styles.form}>
      <FormInput
        {...field}
        name="phoneNumber"
        label="phone_number_input_label"
        prefix={INTERNATIONAL_PHONE_PREFIX}
        errorMessages={errors.phoneNumber?.message ?? 'phone_number_helper_text'}
        testID="phone_number_input_field"
      />
      <FormInput
        {...field}
        name="code"
        label="code_input_label"
        errorMessages={errors.code?.message ?? 'code_number_helper_text'}
        {...(porting.isRefused && {
          ...getErrorInputProps(theme),
          error: true,
          errorMessages: 'code_input_error_text',
        })}
        showRightIcon
        rightIconName={icInfoCircleSvg}
        rightIconPress={toggle('hint')}
        rightIconAccessibilityLabel={Translator.translate('purchase_code_hint_label')}
        rigthIconTestID="tool_tip_icon"
        testID="code_input_field"
      />
      {open === 'hint' && <PortInCodeToolTip />}
      {porting.isAsked && !porting.isRefused && (
        <PortInDate number={number} isOpen={open === 'calendar'} toggle={toggle('calendar')} />
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` in `frame` clips the content to the rounded corners.
 */
const styles = StyleSheet.create({
  form: { gap: 4 },
  date: { gap: 4, marginTop: 12 },
  tip: { marginTop: 8 },
  help: { marginHorizontal: 12 },
  frame: { borderWidth: 1, borderRadius: 6, overflow: 'hidden' },
  field: { minHeight: FIELD_HEIGHT, paddingHorizontal: 12 },
});
