/*
 * Draws one SIM card as a row with its icon, number, status badge, details or description, and
 * action buttons. What the card may do is decided beforehand and arrives in config, so the row
 * only lays it out and reports a pressed action through onAction. The sole state is whether the
 * details are open, held by SimDetails for each card separately.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { Fonts, Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton, TextButton } from '@/core/ui/Buttons/Buttons';
import { cardShape } from '@/core/ui/CardSections/cardShape';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { CardContainer } from '@/core/ui/ImportanceCard/CardContainer';
import { ImportancePalette } from '@/core/ui/ImportanceCard/importancePalette';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import { TMF639SIMType } from '@/graphql/schema/enumerations';
import { Badge } from '@/packages/foundation/components/Badge/Badge';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { simActionLabels, type SimActionsEnum, type SimCardConfig } from './simCardConfig';

/**
 * Prefix of every test ID here. The index is appended for details and actions, so changing their
 * order also changes their test IDs.
 */
const TEST_ID = 'My_SIM_Card';

/** The codes are not on the screen until they are asked for. */
function SimDetails({ details }: { details: SimCard['SIMDetails'] }) {
  // Starts closed on each mount. While closed, the values are not rendered at all, rather than
  // rendered and hidden. When open, each entry is keyed by its label, so labels must be unique
  // within a card.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      {isExpanded &&
        details.map(({ label, value }, index) => (
          <View key={label} style={styles.detail}>
            <KRGText regular testKey={`${TEST_ID}_Label_${index}`}>
              {label}
            </KRGText>
            <KRGText regular bold selectable testKey={`${TEST_ID}_Value_${index}`}>
              {value}
            </KRGText>
          </View>
        ))}
      <TextButton
        title={isExpanded ? 'my_sim_hide_details' : 'my_sim_show_details'}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        textStyle={styles.toggle}
        testKey={`${TEST_ID}_Expand_Details`}
      />
    </>
  );
}

interface SimCardRowProps {
  card: SimCard;
  config: SimCardConfig;
  onAction: (action: SimActionsEnum) => void;
}

export function SimCardRow({ card, config, onAction }: SimCardRowProps) {
  const { icESimHiIco, icSimHiIco } = useThemeImages();
  // All four come from the status configuration. The description is an optional translation key,
  // and an empty SIMActions leaves the row without buttons.
  const { statusLabel, importance, description, SIMActions } = config;
  const isESim = card.type === TMF639SIMType.eSIM;
  // Details take precedence over the description, so a card that has both shows only the details.
  // The divider appears if either is present.
  const hasDetails = card.SIMDetails.length > 0;
  // A lone action gets the primary button. With two, such as simBlock and simReorder, both are
  // secondary and neither stands out. The name is capitalised because JSX would take a lowercase
  // one for a built-in element.
  const Button = SIMActions.length === 1 ? ModalPrimaryButton : ModalSecondaryButton;
  // The number falls back to serviceNumber through ||, so an empty simPhoneNumber is replaced as
  // well as a missing one. The badge type stays positive for every status, and its colour comes
  // from importance through the style.
  return (
    <CardContainer style={styles.card} testID={`${TEST_ID}_${card.status}`}>
      <View style={styles.header}>
        <Icon name={isESim ? icESimHiIco : icSimHiIco} size={Metrics.icons.xl} />
        <View style={styles.facts}>
          <View>
            <KRGText i18nKey={isESim ? 'my_esim' : 'my_sim'} regular testKey={`${TEST_ID}_Title`} />
            <KRGText biggerText bold testKey={`${TEST_ID}_Phone_Number`}>
              {krPhoneNumberFormatter(card.simPhoneNumber || card.serviceNumber)}
            </KRGText>
          </View>
          <Badge
            type="positive"
            text={statusLabel}
            style={{ backgroundColor: ImportancePalette[importance] }}
          />
        </View>
      </View>
      {(hasDetails || !!description) && <DividerLine />}
      {hasDetails && <SimDetails details={card.SIMDetails} />}
      {!hasDetails && !!description && (
        <KRGText
          i18nKey={description}
          regular
          textAlign="center"
          testKey={`${TEST_ID}_Description`}
        />
      )}
      {SIMActions.map((action, index) => (
        <Button
          key={action}
          title={simActionLabels[action]}
          onPress={() => onAction(action)}
          style={styles.action}
          testKey={`${TEST_ID}_Action_${index}`}
        />
      ))}
    </CardContainer>
  );
}

/**
 * In card, the values after the cardShape spread override those it brings, so the spread has to
 * stay first.
 */
const styles = StyleSheet.create({
  card: { ...cardShape, flexGrow: 0, paddingHorizontal: 16, paddingBottom: 16, gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.smallMargin,
  },
  detail: { flexDirection: 'row', justifyContent: 'space-between' },
  toggle: { ...Fonts.type.underline, fontSize: Fonts.size.regular, lineHeight: 24 },
  action: { marginTop: 0 },
});
