/*
 * Lets the customer choose how many pieces of a roaming pack to buy and opens the payment with
 * that choice. Three components pass the data down: the screen checks the route params, the middle
 * one swaps the opened offer for the current one, and the last one holds the wheel. The wheel's
 * index is the only state; the number of pieces and the total shown follow from it. If params or
 * the offer are missing, an error takes the place of the page.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useDraft } from '@/core/session/draft';
import type { LineIds } from '@/core/session/line';
import { Images, Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRWheelSelector } from '@/packages/foundation/components/KRWheelSelector/KRWheelSelector';
import type { RoamingOffer } from '../PickedCountryScreen/roamingOffers';
import { useCurrentOffer } from '../PickedCountryScreen/usePickedCountry';
import { RoamingError, RoamingFrame, RoamingPage } from '../RoamingFrame';
import { formatTotal, setUpWheel } from './pieces';

/**
 * Breaks after a full stop only where white space follows: 'Valid at once. Ends by itself.'
 * becomes two lines, while '1.5 GB' stays whole.
 */
const sentenceByLine = (text: string) => text.replace(/\.\s+/g, '.\n');

/**
 * All are required here, as the screen has already turned away incomplete params.
 */
interface OfferProps {
  offer: RoamingOffer;
  rootId: string;
  countryCode: string;
  line: LineIds;
}

function Offer({ offer, rootId, countryCode, line }: OfferProps) {
  // Memoised because the wheel reports the chosen entry as an object and its index is found by
  // identity. With new entries on every render, an entry from an earlier list would not be found.
  const { entries, firstIndex } = useMemo(() => setUpWheel(offer), [offer]);
  // The draft is kept under the offer's id, so each offer has its own choice.
  const [index, setIndex] = useDraft(offer.id, firstIndex);
  // Undefined if the limits give no numbers: from 5 to 2 the wheel is empty and firstIndex is -1.
  // The price line and the wheel are then left out, and the payment opens without pieces, which
  // totalOf counts as one.
  const chosen = entries[index];
  // Entries hold their number as text, so '3' becomes 3 for the total and the order.
  const pieces = chosen && Number(chosen.value);
  const { openModal } = useModalOpener();

  return (
    <RoamingFrame name="AddOnsBuyActiveScreen" title={offer.name}>
      <RoamingPage banner={{ source: Images.addonsBanner, height: 160 }}>
        <View style={styles.texts}>
          <KRGText QMA12H3Bold>{offer.name}</KRGText>
          <LineLabel serviceNumber={line.serviceNumber} />
          {chosen && (
            <KRGText
              i18nKey="addOns_buy_active_price"
              translateOption={{ price: formatTotal(offer, pieces), instance: pieces }}
              biggerText
              bold
              accessibilityLiveRegion="polite"
            />
          )}
          {!!offer.description && (
            <KRGText regular lineHeight={Metrics.lineHeight.description}>
              {sentenceByLine(offer.description)}
            </KRGText>
          )}
          {chosen && (
            <View style={styles.wheel} testID="KRWheelSelectorContainer">
              <KRWheelSelector
                wheelValues={entries}
                defaultSelectedIndex={index}
                currency="x"
                onValueChange={(entry) => setIndex(entries.indexOf(entry))}
                accessibilityLabel="spoken_pieces"
              />
            </View>
          )}
        </View>
      </RoamingPage>
      <ModalPrimaryButton
        title="addOns_buy_active_btn"
        onPress={() =>
          openModal(ModalEnum.ADDONS_BUY_ACTIVE_PAYMENT, {
            addOnsProduct: offer,
            line,
            rootId,
            countryCode,
            pieces,
          })
        }
        style={styles.buy}
      />
    </RoamingFrame>
  );
}

/**
 * The key remounts the page when the offer's id changes, so an index chosen for one offer is not
 * applied to the wheel of another. Unlike the payment, this does not fall back to the opened
 * offer: without a current one, the error is shown.
 */
function CurrentOffer({ offer: opened, ...props }: OfferProps) {
  const { offer } = useCurrentOffer(opened, props.countryCode, props.line);
  return offer ? <Offer key={offer.id} offer={offer} {...props} /> : <RoamingError />;
}

/**
 * All four params are optional in the route, so each is checked here; an empty rootId or
 * countryCode counts as missing. The offer hook sits in a component of its own because it needs
 * them complete.
 */
export default function AddOnsBuyActiveScreen() {
  const params = useRouteParams('AddOnsBuyActiveScreen');
  const { AddOnsProduct: offer, rootId, countryCode, line } = params;
  return offer && rootId && countryCode && line ? (
    <CurrentOffer offer={offer} rootId={rootId} countryCode={countryCode} line={line} />
  ) : (
    <RoamingError />
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, gap: Metrics.spacing.medium },
  wheel: { flexGrow: 1, justifyContent: 'center' },
  buy: {
    marginHorizontal: Metrics.QMA12.horizontalMargin,
    marginTop: Metrics.spacing.medium,
    marginBottom: Metrics.section,
  },
});
