/*
 * Shows the switches for two kinds of cookies and, if a service number is found, one for
 * personalisation. The cookie switches read the store and dispatch to it directly. The
 * personalisation switch works through usePrivacyConsents, which is given the number as a
 * product's id and followPersonalisation as the handler for changes.
 */
import type { ComponentProps } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectServiceNumberDigi } from '@/core/session/line';
import { EntityTypes } from '@/core/session/userModel';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { useAppSelector } from '@/core/store/hooks';
import { selectAcceptedCookies } from '@/core/store/selectors/cookies';
import { toggleCookie } from '@/core/store/slices/cookies';
import { dispatch } from '@/core/store/store';
import { TextWithLinks } from '@/core/ui/TextWithLinks/TextWithLinks';
import { getServiceNumbersFromProducts } from '@/graphql/model/relatedParties';
import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { usePrivacyConsents } from '@/graphql/privacy/usePrivacyConsents';
import { useProductList } from '@/graphql/products/productList';
import { TogglerRow } from '../controls/TogglerRow';
import { ConsentsNotLoaded } from '../privacy/ConsentsNotLoaded';
import { followPersonalisation } from '../privacy/followPersonalisation';
import { SettingsCard } from '../section/SettingsCard';
import { SettingsDivider } from '../section/SettingsSectionView';

const openLink = (url: string) =>
  navigationAdapter.navigate('WebViewScreen', { url, showTrayOnClose: false });

/**
 * Takes linkTestKey out of the props because it belongs to the link; everything else goes to
 * TogglerRow unchanged.
 */
const OptInRow = ({
  linkTestKey,
  ...row
}: ComponentProps<typeof TogglerRow> & { linkTestKey: string }) => (
  <TogglerRow {...row}>
    <TextWithLinks
      i18Key="onboarding_optins_further_info"
      lineHeight={20}
      regular
      linkProps={{ testKey: linkTestKey }}
      onLinkPress={openLink}
    />
  </TogglerRow>
);

/**
 * A component of its own because its hook needs a service number and hooks cannot be called under
 * a condition: the section mounts it only when there is a number.
 */
function PersonalisationToggler({ serviceNumber }: { serviceNumber: string }) {
  const name = PrivacyConsents.SubPersonalIdentification;
  const consents = usePrivacyConsents({
    id: serviceNumber,
    entityType: EntityTypes.PRODUCT,
    onItemChange: followPersonalisation,
  });
  // Without values there is no position to show, so the notice takes the switch's place and gets
  // everything the hook returned.
  if (!consents.values) return <ConsentsNotLoaded {...consents} />;

  // A consent that is missing from the values counts as not given, so a press on it asks for true.
  const isGiven = Boolean(consents.values[name]);
  return (
    <OptInRow
      title="settings_privacy_title_personalisation"
      text="settings_privacy_text_personalisation"
      selected={isGiven}
      onClick={() => void consents.handlePress(name)(!isGiven)}
      linkTestKey="onboardingOptins3"
    />
  );
}

export function PrivacyCookiesSection() {
  const accepted = useAppSelector(selectAcceptedCookies);
  // While the product list has no data this works on an empty list, so the personalisation row
  // appears only once products are there.
  const numbers = getServiceNumbersFromProducts(useProductList().data?.products ?? []);
  const ownNumber = useAppSelector(selectServiceNumberDigi);
  // The session's number is used only if it is among the products' numbers; otherwise the first
  // one that is not empty is taken. With ['', '601', '602'], an own number of '602' gives '602'
  // and one of '777' gives '601'. With an empty list the result is undefined and the row is left
  // out.
  const serviceNumber = numbers.find((number) => number === ownNumber) ?? numbers.find(Boolean);

  // Makes the two props in which the cookie rows differ by type. A press dispatches a toggle and
  // not a target value; the switch moves when the accepted list in the store changes.
  const cookie = (type: ICookieConsentType) => ({
    selected: accepted.includes(type),
    onClick: () => dispatch(toggleCookie([type])),
  });

  return (
    <SettingsCard>
      <OptInRow
        title="settings_privacy_title_performance"
        text="settings_privacy_text_performance"
        {...cookie(ICookieConsentType.PERFORMANCE_AND_FUNCTIONAL)}
        linkTestKey="onboardingOptins1"
      />
      <SettingsDivider />
      <OptInRow
        title="settings_privacy_title_marketing"
        text="settings_privacy_text_marketing"
        {...cookie(ICookieConsentType.MARKETING)}
        linkTestKey="onboardingOptins2"
      />
      {!!serviceNumber && (
        <>
          <SettingsDivider />
          <PersonalisationToggler serviceNumber={serviceNumber} />
        </>
      )}
    </SettingsCard>
  );
}
