/*
 * Asks for the reasons in up to two pages under one shared confirm button. The component stores
 * only what the customer did: the id of the main reason, the ticks and the reason for which the
 * page was turned. On each render it lays these over the host's data, so the list shown, the
 * chosen reason and the current page all follow from them. The host hears nothing until the button
 * hands over the finished reason.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { LeftIconErrorMessage } from '@/packages/foundation/components/LeftIconErrorMessage/LeftIconErrorMessage';
import { SectionHeader } from '@/packages/foundation/components/SectionHeader/SectionHeader';
import { getThemeImages } from '@/packages/foundation/images';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import {
  ContractCancellationMainReason,
  ContractCancellationReasonsShimmer,
  ContractCancellationSecondaryReason,
} from './reasonRows';
import { markReasons, type MainReason, type ReasonsChoice } from './reasons';

export interface ReasonsData {
  /**
   * While true, the shimmer takes the place of the list, even if reasons have already been given.
   */
  isDataLoading?: boolean;
  /**
   * Missing data counts as an empty list; nothing can be chosen then, and the confirm button stays
   * disabled.
   */
  contractCancellationMainReasonsData?: MainReason[];
  /** Gets the chosen reason, with the ticks on its secondary reasons. */
  onNext: (reason: MainReason) => void;
  /** Catalogue keys. */
  contractCancellationMainReasonsTitle?: string;
  contractCancellationMainReasonsSubTitle?: string;
  contractCancellationSecondaryReasonsTitle?: string;
  contractCancellationSecondaryReasonsSubTitle?: string;
}

export interface ContractCancellationReasonsProps {
  ContractCancellationReasonsScreenData?: ReasonsData;
}

/** Asks why the customer leaves: one main reason, then any number of its secondary ones. */
export function ContractCancellationReasons({
  ContractCancellationReasonsScreenData: data,
}: ContractCancellationReasonsProps) {
  const common = useCommonStyles();
  const { name, colors } = useTheme();
  // Holds ids and ticks rather than copies of the reasons, so data that arrives or changes later
  // is still marked correctly.
  const [choice, setChoice] = useState<ReasonsChoice>({ ticks: {} });
  // An id instead of a plain flag: the second page belongs to one main reason. If the data no
  // longer contains that reason, the main page shows again.
  const [turnedFor, setTurnedFor] = useState<MainReason['id']>();
  const reasons = markReasons(data?.contractCancellationMainReasonsData ?? [], choice);
  const chosen = reasons.find((reason) => reason.isSelected);
  // The check on `chosen` is needed: at the start both ids would be undefined, and comparing them
  // alone would open the second page with nothing chosen.
  const isSecondPage = !!chosen && chosen.id === turnedFor;

  // A reason with secondary ones takes two presses: the first turns the page, the second calls
  // `onNext`. With a missing or empty `otherReasons` the length is undefined or 0, so the first
  // press already calls it.
  function confirm() {
    if (!chosen) return;
    if (!isSecondPage && chosen.otherReasons?.length) setTurnedFor(chosen.id);
    else data?.onNext(chosen);
  }

  // Choosing a main reason starts with empty ticks. Secondary ids may repeat from one main reason
  // to another, so ticks carried over could mark rows the customer never touched.
  const mainPage = (
    <>
      <SectionHeader
        title={data?.contractCancellationMainReasonsTitle ?? ''}
        subtitle={data?.contractCancellationMainReasonsSubTitle}
        style={styles.header}
        subtitleStyle={styles.subtitle}
        titleAccessbilityLabel={FrameworkTestKeys.ContractCancellationMainReasonsSectionHeader}
      />
      <View role="radiogroup" style={[common.card, common.framed, styles.list]}>
        {data?.isDataLoading ? (
          <ContractCancellationReasonsShimmer />
        ) : (
          reasons.map((reason, index) => (
            <ContractCancellationMainReason
              key={reason.id}
              contractCancellationMainReasonData={reason}
              onSelect={({ id }) => setChoice({ id, ticks: {} })}
              isLastItem={index === reasons.length - 1}
            />
          ))
        )}
      </View>
      <View style={styles.free} />
      <LeftIconErrorMessage
        errorMessage="contract_cancellation_main_reasons_error_message"
        icon={getThemeImages(name).ic_exclamation}
        style={styles.warning}
        iconContainerStyle={styles.warningSign}
        testID={FrameworkTestKeys.ContractCancellationWarningMessage}
      />
    </>
  );

  // A press stores the opposite of the row's present state and keeps the other ticks: with 0 and 1
  // ticked, pressing 0 gives `{ 0: false, 1: true }`. The ticks are optional, as the confirm
  // button asks only for a main reason.
  const secondPage = (
    <>
      <SectionHeader
        title={data?.contractCancellationSecondaryReasonsTitle ?? ''}
        subtitle={data?.contractCancellationSecondaryReasonsSubTitle}
        style={styles.header}
        subtitleStyle={[styles.subtitle, styles.lowerSubtitle]}
        titleAccessbilityLabel={FrameworkTestKeys.ContractCancellationSecondaryReasonsSectionHeader}
      />
      <View style={[common.framed, styles.list]}>
        {chosen?.otherReasons?.map((reason) => (
          <ContractCancellationSecondaryReason
            key={reason.id}
            contractCancellationSecondaryReasonData={reason}
            onSelect={({ id, isSelected }) =>
              setChoice({ ...choice, ticks: { ...choice.ticks, [id]: !isSelected } })
            }
          />
        ))}
      </View>
      <View style={styles.free} />
    </>
  );

  // The changed key mounts a new ScrollView when the page turns, which drops the old scroll
  // position. The choice survives because it is kept in this component, outside the ScrollView.
  return (
    <ScrollView
      // Each page begins at its top.
      key={String(isSecondPage)}
      style={{ backgroundColor: colors.backgroundColorTwo }}
      contentContainerStyle={styles.free}
      testID={FrameworkTestKeys.ContractCancellationReasonsContainer}
    >
      {isSecondPage ? secondPage : mainPage}
      <View style={styles.bottom}>
        <KRText
          i18nKey="contract_cancellation_reasons_bottom_section"
          style={common.text}
          testID={FrameworkTestKeys.ContractCancellationReasonsBottomSectionText}
        />
        <View style={[styles.rule, { backgroundColor: colors.cardBackgroundColorTwo }]} />
        <KRButton
          title="contract_cancellation_reasons_confirm_button"
          disabled={!chosen}
          onPress={confirm}
          testID={FrameworkTestKeys.ContractCancellationReasonsConfirmButton}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `free` works in two places: on the content container it stretches a short page to the height of
 * the screen, and on the empty view it takes up the spare room, which pushes the bottom section
 * down.
 */
const styles = StyleSheet.create({
  header: { marginTop: 60, marginBottom: 30, marginHorizontal: 16 },
  subtitle: { marginBottom: 0 },
  lowerSubtitle: { marginTop: 16 },
  list: { marginBottom: 8 },
  free: { flexGrow: 1 },
  warning: { marginHorizontal: 16, borderColor: Colors.dark_orange },
  warningSign: { backgroundColor: Colors.dark_orange },
  bottom: { paddingHorizontal: 16, paddingVertical: 25 },
  rule: { height: 1, marginTop: 40, marginBottom: 25 },
});
