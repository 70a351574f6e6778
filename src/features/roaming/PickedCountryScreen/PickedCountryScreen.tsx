/*
 * Shows what a line can buy for one country. The country and the line come from the route; the
 * offers, the day pass and `rootId` come from one hook, and the add-ons already held in the region
 * from another. The recommendation, the calculator and the list of add-ons all draw on these, and
 * buying from either section takes the same path.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import type { LineIds } from '@/core/session/line';
import { Images } from '@/core/theme';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import type { Country } from '../CountryPicker/countries';
import { RoamingError, RoamingFrame, RoamingPage } from '../RoamingFrame';
import { AddonsSection } from './AddonsSection';
import { ChosenCountryInfo } from './ChosenCountryInfo';
import { RecommendationSection } from './RecommendationSection';
import type { RoamingOffer } from './roamingOffers';
import { useActiveAddonsInRegion, useGetPickedCountryRoamingData } from './usePickedCountry';

function PickedCountry({ country, line }: { country: Country; line?: LineIds }) {
  const { data, rootId, isLoading, isError, tryAgain } = useGetPickedCountryRoamingData(
    country.code,
    line,
  );
  const { addons, dayPass } = data;
  const activeAddonsInRegion = useActiveAddonsInRegion(country.code, line);
  // A country without a picture gets the bundled banner.
  const source = country.image ? { uri: country.image } : Images.addonsBanner;
  // The whole offer travels with the route, together with the ids that the purchase screen is
  // given.
  const buy = (AddOnsProduct: RoamingOffer) =>
    navigationAdapter.navigate('AddOnsBuyActiveScreen', {
      AddOnsProduct,
      rootId,
      countryCode: country.code,
      line,
    });

  // A retry sets `isLoading` while `isError` may still hold, so the loader is shown instead of the
  // error. This return has to stay below the hooks.
  if (isError && !isLoading) return <RoamingError onRetry={tryAgain} />;
  return (
    <RoamingFrame name="PickedCountryScreen" title={country.name}>
      {isLoading ? (
        <LottieLoader />
      ) : (
        <RoamingPage banner={{ source, height: 160 }}>
          <RecommendationSection countryName={country.name} dayPass={dayPass} onBuy={buy} />
          <ChosenCountryInfo country={country} offers={addons} heldAddons={activeAddonsInRegion} />
          {addons.length > 0 && <AddonsSection offers={addons} onBuy={buy} />}
        </RoamingPage>
      )}
    </RoamingFrame>
  );
}

export default function PickedCountryScreen() {
  // Checked outside PickedCountry so that its hooks run only with a country. Without one there is
  // nothing to load again, hence an error with no retry.
  const { country, line } = useRouteParams('PickedCountryScreen');
  return country ? <PickedCountry country={country} line={line} /> : <RoamingError />;
}
