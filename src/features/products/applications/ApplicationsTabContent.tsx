/*
 * Lists the TV applications as cards: the operator's own first, then each partner that the plan
 * includes. The first card's button leads to an app store, a partner's to a web view, and a
 * partner's card also shows an activation code. All card texts are catalogue keys built from the
 * application's name.
 */
import { Platform } from 'react-native';

import { useLocale } from '@/core/language/useLocale';
import { Images } from '@/core/theme';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { ServiceCard } from './ServiceCard';
import {
  enableHBOCard,
  enableVoyoCard,
  getActivationCode,
  getKRTVStoreLink,
  handleOpenWebView,
  Service,
  KRTVSubscriptionMockDataPayload,
} from './tvApplications';

/**
 * For hbo the title becomes product_and_services_applications_hbo_title. The keys are plain
 * strings, so the compiler won't notice one that the catalogue lacks.
 */
const textsOf = (application: string) => ({
  title: `product_and_services_applications_${application}_title`,
  subtitle: `product_and_services_applications_${application}_subtitle`,
  ctaText: `product_and_services_applications_${application}_cta`,
});

/**
 * The props are spread last, so a caller can override the size and the line height.
 */
const Words = (props: KRGTextProps) => <KRGText biggerText lineHeight={26} {...props} />;

function PartnerCard({ service }: { service: Service }) {
  const language = useLocale();
  // The catalogue and test keys are in lower case while the enum values are not: HBO becomes hbo.
  const name = service.toLowerCase();
  return (
    <ServiceCard
      {...textsOf(name)}
      banner={service === Service.HBO ? Images.hboBanner : Images.voyoBanner}
      ctaOnClick={() => handleOpenWebView(language, service)}
    >
      <Words>
        <Words
          i18nKey={`product_and_services_applications_${name}_description`}
          testKey={`${name}_description`}
        />
        <Words bold selectable testKey={`${name}_activation_code`}>
          {getActivationCode(service)}
        </Words>
      </Words>
    </ServiceCard>
  );
}

export function ApplicationsTabContent() {
  // The plan is a constant, Tovena with the Quenzo add-on. The add-on satisfies the HBO check and
  // the tariff the Voyo check, so both partner cards appear.
  const { name, addOns } = KRTVSubscriptionMockDataPayload;
  return (
    <>
      <ServiceCard
        {...textsOf('krtv')}
        banner={Images.krtvBanner}
        ctaOnClick={() => void openLinkingURL(getKRTVStoreLink(Platform.OS))}
      >
        <Words>
          <Words
            i18nKey="product_and_services_applications_krtv_description_1"
            testKey="krtv_description_1"
          />
          <Words
            i18nKey="product_and_services_applications_krtv_description_2"
            bold
            testKey="krtv_description_2"
          />
          <Words
            i18nKey="product_and_services_applications_krtv_description_3"
            testKey="krtv_description_3"
          />
        </Words>
      </ServiceCard>
      {enableHBOCard(name, addOns) && <PartnerCard service={Service.HBO} />}
      {enableVoyoCard(name) && <PartnerCard service={Service.Voyo} />}
    </>
  );
}
