/*
 * Fills the homepage with fixed content and exports three variants of it: a named customer, a
 * loading page and a visitor whose content failed. All three go through `Page`, which turns a name
 * and two flags into props for the header and the sections below it. Callbacks are made with
 * `report`, so anything that needs one is built inside a function, while content without callbacks
 * sits at module level.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Images } from '@/packages/foundation/images';
import { iconSource } from '@/packages/foundation/images/iconSource';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { Colors } from '@/packages/foundation/themes';
import { HomepageAssets } from '../assets';
import { Highlights } from '../Highlights/Highlights';
import type { HighlightCardConfig } from '../Highlights/HighlightsCard';
import { ProductDetailType } from '../ProductDetail/ProductDetail';
import type { ProductCardData } from '../ProductSelector/ProductCard';
import { ProductSelector } from '../ProductSelector/ProductSelector';
import { SeasonalOffersCard } from '../SeasonalOffersCard/SeasonalOffersCard';
import { sampleStories } from '../Stories/sampleStories';
import { Stories } from '../Stories/Stories';
import { Homepage } from './Homepage';

const { data, featured, headerBackground } = HomepageAssets;
const banner = require('@/assets/images/Dashboard/dashboardBanner.png');

/**
 * Two half-width cards come first, then one without `isHalfWidth`. Loading and error state are
 * absent here because `Page` adds them to a copy of each card.
 */
const highlights: HighlightCardConfig[] = [
  {
    isHalfWidth: true,
    header: { iconName: data, text: 'Data' },
    Body: <Highlights.Texts text={['614', 'MB']} />,
    footer: { iconName: HomepageAssets.connected, text: 'z 10 GB' },
  },
  {
    isHalfWidth: true,
    backgroundImage: headerBackground,
    header: { iconName: iconSource('ic_gift_white'), text: 'Odměny' },
    Body: <Highlights.Texts text={['120', 'bodů']} textStyle={{ color: Colors.white }} />,
    footer: { text: 'Platí do ledna' },
  },
  {
    header: { iconName: featured, text: 'Rodina' },
    Body: (
      <Highlights.UsageInfo title={['Jana', 'Petr', 'Eva']} iconName={data} value={[80, 45, 10]} />
    ),
    footer: { text: 'Obnoví se za 6 dní' },
  },
];

/**
 * The first product has two details and both actions; its usage of 42 matches 4,2 GB out of 10 GB.
 * The second has only `action2`, which shows how the card treats a single button: it becomes the
 * first in the row and gets the secondary look.
 */
const productsOf = ({ report }: SampleProps): ProductCardData[] => [
  {
    header: {
      title: 'product_and_services_postpaid_mobile_tariff',
      name: '777 123 456',
      image: 'phone',
    },
    products: [
      {
        type: ProductDetailType.NORMAL,
        iconName: 'data',
        title: 'Data',
        balance: '4,2 GB',
        detail: 'z 10 GB',
        usage: 42,
      },
      { type: ProductDetailType.CENTERED, iconName: 'countdown', detail: '250 min', usage: 80 },
    ],
    resetMessage: 'Obnoví se za 6 dní',
    action1: { title: 'Detail', onPress: report('action1') },
    action2: { title: 'Dokoupit', onPress: report('action2') },
  },
  {
    header: { title: 'Internet', name: 'Doma', image: 'modem', connectedVia: 'Wi-Fi' },
    products: [
      {
        type: ProductDetailType.SERVICE,
        iconName: 'data',
        title: 'Rychlost',
        detail: '500 Mb/s',
        balance: 'Připojeno',
      },
    ],
    action2: { title: 'Detail', onPress: report('action2') },
  },
];

function Page({
  report,
  userName,
  isLoading,
  hasError,
}: SampleProps & { userName?: string; isLoading?: boolean; hasError?: boolean }) {
  // The initializer runs once per mount, so the stories keep their identity when the page renders
  // again.
  const [stories] = useState(() => sampleStories({ report }, 3600));
  // The highlight cards take an error as a message key each, whereas `ProductSelector` takes the
  // plain `hasError` flag.
  const errorMessage = hasError ? 'dashboard_item_error_small_message' : undefined;
  // Holds what both forms of the offer share; the name decides below whether a primary message or
  // a logo is added.
  const offer = {
    onPress: report('onPress'),
    backgroundImage: banner,
    linkText: 'Chci to',
    secondaryMessage: { text: 'Dvojnásobek dat do konce roku' },
  };
  // The three-digit count exercises the badge with a number wider than one or two digits.
  const messages = {
    iconName: iconSource('ic_sms_system_white'),
    iconSize: 24,
    label: 'spoken_messages',
    notificationCount: 120,
    onPress: report('onPress'),
  };
  // Without a name `headerIcons` is undefined, which makes the header leave out the icon row. In
  // the card copies `isLoading` and `errorMessage` come after the spread, so they win over
  // anything a card sets itself.
  return (
    <Homepage
      userName={userName}
      isLoading={isLoading}
      headerIcons={userName ? [messages] : undefined}
    >
      <View style={{ gap: 24 }}>
        <Stories stories={stories} isLoading={isLoading} />
        <Highlights
          cards={highlights.map((card) => ({ ...card, isLoading, errorMessage }))}
          onTryAgain={report('onTryAgain')}
        />
        <ProductSelector
          data={productsOf({ report })}
          isLoading={isLoading}
          hasError={hasError}
          onTryAgain={report('onTryAgain')}
        />
        <SeasonalOffersCard
          {...offer}
          {...(userName
            ? { primaryMessage: { text: 'Zimní nabídka' } }
            : { logo: Images.logo_kr_white })}
        />
      </View>
    </Homepage>
  );
}

/**
 * The name switches three things at once: the greeting, the messages icon and the offer's primary
 * message.
 */
export const Customer: Sample = (props) => <Page {...props} userName="Jana" />;
Customer.fillsScreen = true;

/**
 * No name is needed, as the header draws placeholders while loading. The offer card gets no
 * loading flag and appears in its visitor form.
 */
export const Loading: Sample = (props) => <Page {...props} isLoading />;
Loading.fillsScreen = true;

/**
 * The failure reaches the highlights and the product selector; stories and the offer are drawn as
 * usual.
 */
export const VisitorWithFailures: Sample = (props) => <Page {...props} hasError />;
VisitorWithFailures.fillsScreen = true;
