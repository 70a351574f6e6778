import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { AddonsList } from '../addons/AddonsList';
import { useRoamingAddons } from '../addons/useRoamingAddons';
import { goBack, RoamingFrame, RoamingPage } from '../RoamingFrame';
import { RoamingLine, useRoamingLine } from '../RoamingLine';
import { RowCard, Section } from '../Section';
import { CountryListCard } from './CountryListCard';

const TravelAbroad = () => (
  <Section title="travel_abroad_title" description="travel_abroad_content">
    <RowCard
      title="travel_abroad_button"
      iconName="icMapGPS"
      onPress={() => navigationAdapter.navigate('CountryPicker', { isEu: false })}
    />
  </Section>
);

function Content() {
  const { serviceNumber } = useRoamingLine();
  const { roamingAddons, isLoading, isFetching, isError, refetch } =
    useRoamingAddons(serviceNumber);
  if (isLoading || (isError && isFetching)) return <LottieLoader />;
  if (isError) {
    return (
      <ResultCard
        type="failure"
        height="100%"
        title="error_message_long"
        text="error_loading_content"
        primaryBtnTitle="button_try_again"
        onPressPrimaryBtn={() => void refetch()}
        secondaryBtnTitle="button_go_back"
        onPressSecondaryBtn={goBack}
      />
    );
  }
  return (
    <RoamingPage>
      <RoamingLine />
      <TravelAbroad />
      <CountryListCard />
      {roamingAddons.length > 0 && (
        <AddonsList data={roamingAddons} serviceNumber={serviceNumber} />
      )}
    </RoamingPage>
  );
}

export default function RoamingScreen() {
  return (
    <RoamingFrame name="RoamingScreen" title="roaming_screen_page_title">
      <Content />
    </RoamingFrame>
  );
}
