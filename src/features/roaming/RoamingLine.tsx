import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { selectMobileAssets } from '@/core/session/assetSelectors';
import { selectServiceNumberFromDashboard } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';

/** Packs are for the line whose card the home shows, or else for the first of the subscription. */
export const useRoamingLine = () =>
  useDAVivadTariffIds(useAppSelector(selectServiceNumberFromDashboard));

/** Names that line to a customer who has others. */
export function RoamingLine() {
  const { serviceNumber } = useRoamingLine();
  const hasSeveral = useAppSelector(selectMobileAssets).length > 1;
  if (!serviceNumber || !hasSeveral) return null;
  return (
    <KRGText
      i18nKey="roaming_for_number"
      translateOption={{ number: krPhoneNumberFormatter(serviceNumber) }}
      regular
      bold
    />
  );
}
