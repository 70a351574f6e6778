/*
 * Opens the roaming part of the app: the line concerned, a way to all countries, the EU card and
 * the add-ons the line has. Content first finds the line and then asks for the add-ons by its
 * service number, treating both queries as one for loading, errors and retry. The line it found is
 * handed to both ways into the country picker.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { LineIds } from '@/core/session/line';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { mergeSources } from '@/graphql/client/mergeSources';
import { AddonsList } from '../addons/AddonsList';
import { useRoamingAddons } from '../addons/useRoamingAddons';
import { goBack, RoamingFrame, RoamingPage } from '../RoamingFrame';
import { RowCard, Section } from '../Section';
import { CountryListCard } from './CountryListCard';
import { useRoamingLine } from './useRoamingLine';

/**
 * `isEu: false` asks for the worldwide list.
 */
const TravelAbroad = ({ line }: { line?: LineIds }) => (
  <Section title="travel_abroad_title" description="travel_abroad_content">
    <RowCard
      title="travel_abroad_button"
      iconName="icMapGPS"
      onPress={() => navigationAdapter.navigate('CountryPicker', { isEu: false, line })}
    />
  </Section>
);

/**
 * Apart from RoamingScreen, so that the frame with its buttons stays in place while the content
 * loads or fails.
 */
function Content() {
  const { line, ...lineQuery } = useRoamingLine();
  const { roamingAddons, ...addonsQuery } = useRoamingAddons(line?.serviceNumber);
  const { isLoading, isFetching, isError, refetch } = mergeSources([lineQuery, addonsQuery]);
  // After a failure, a running retry shows the loader again instead of the error card.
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
      <LineLabel serviceNumber={line?.serviceNumber} />
      <TravelAbroad line={line} />
      <CountryListCard line={line} />
      {roamingAddons.length > 0 && (
        <AddonsList data={roamingAddons} serviceNumber={line?.serviceNumber} />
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
