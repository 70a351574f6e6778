/*
 * Supplies the consent rows of the privacy sections. Consents kept by the operator are read and
 * changed through usePrivacyConsents, cookie choices through the store. ProductContext says which
 * service the rows are about, except for the operator's own offers, which use the current account.
 * The rows share ConsentRow, which shows a placeholder for a switch until its values arrive, and
 * ConsentsNotLoaded takes their place when nothing could be read.
 */
import { createContext, Fragment, useContext, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectAcceptedCookies } from '@/core/store/selectors/cookies';
import { toggleCookie } from '@/core/store/slices/cookies';
import { PermissionItem, PrivacyToggleWithModal } from '@/features/onboarding';
import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { usePrivacyConsents } from '@/graphql/privacy/usePrivacyConsents';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Translator } from '@/packages/foundation/services/translator';
import { SettingsDivider } from '../section/SettingsSectionView';
import { ConsentsNotLoaded } from './ConsentsNotLoaded';
import { followPersonalisation } from './followPersonalisation';

/** The number of the service whose consents are shown; the empty text until that is known. */
export const ProductContext = createContext<string | undefined>(undefined);

/**
 * The id is generic because some rows stand for a PrivacyConsents value and others for a cookie
 * type.
 */
interface Row<Id> {
  id: Id;
  /** Catalogue keys. */
  title: string;
  description: string;
  icon: string;
}

/**
 * The id comes last here although it is first in Row. The three texts before it have the same
 * type, so the compiler does not notice if they are swapped. The comma in the type parameter keeps
 * it from being parsed as a JSX tag.
 */
const permissionBuilder = <Id,>(
  title: string,
  description: string,
  icon: string,
  id: Id,
): Row<Id> => ({ id, title, description, icon });

const MARKETING_PROFILES = {
  USE_OF_SERVICES: PrivacyConsents.SubKROperData,
  LOCATION_DATA: PrivacyConsents.SubKRLocalData,
};

/**
 * The order here is the order on screen. Each id is used to read the value, to change it and to
 * form the test id, as in toggle_SubKROperData.
 */
const MARKETING_PROFILES_LIST: Row<PrivacyConsents>[] = [
  permissionBuilder(
    'privacy_settings_use_of_services_title',
    'privacy_settings_use_of_services_body',
    'icMobileServiceSystem',
    MARKETING_PROFILES.USE_OF_SERVICES,
  ),
  permissionBuilder(
    'privacy_settings_location_data_title',
    'privacy_settings_location_data_body',
    'icLocationSystem',
    MARKETING_PROFILES.LOCATION_DATA,
  ),
];

/**
 * The personalised cookie has no row here, because followPersonalisation sets it from the consent
 * below.
 */
const COOKIES_LIST: Row<ICookieConsentType>[] = [
  permissionBuilder(
    'privacy_settings_cookies_required_title',
    'privacy_settings_cookies_required_description',
    'icLayerSystem',
    ICookieConsentType.REQUIRED,
  ),
  permissionBuilder(
    'privacy_settings_cookies_functional_title',
    'privacy_settings_cookies_functional_description',
    'icLayerSystem',
    ICookieConsentType.PERFORMANCE_AND_FUNCTIONAL,
  ),
  permissionBuilder(
    'privacy_settings_cookies_marketing_title',
    'privacy_settings_cookies_marketing_description',
    'icLayerSystem',
    ICookieConsentType.MARKETING,
  ),
];

/**
 * Looks like a cookie row but stands for a consent of the service, so it is drawn by
 * ProfilingConsents and needs a product.
 */
const PERSONALIZED: Row<PrivacyConsents> = permissionBuilder(
  'privacy_settings_cookies_personalised_title',
  'privacy_settings_cookies_personalised_description',
  'icLayerSystem',
  PrivacyConsents.SubPersonalIdentification,
);

/**
 * The placeholder and its container both take their width from here. The radius of 14 is half the
 * height of 28, which gives fully rounded ends.
 */
const SWITCH = { width: 49, height: 28 };
const switchShape = [{ main: bar(SWITCH.width, SWITCH.height, { borderRadius: 14 }) }];

/**
 * The role and the translated label let a screen reader announce the wait, which the shimmer alone
 * shows only to the eye.
 */
const SwitchToCome = () => (
  <View role="progressbar" aria-label={Translator.translate('query_loading')} style={styles.switch}>
    <Shimmer config={switchShape} />
  </View>
);

interface ConsentRowProps extends ComponentProps<typeof PermissionItem> {
  /** Only the switch waits, so that no row below moves when it comes. */
  isLoading?: boolean;
}

/** The card around it has the margins and the lines. */
const ConsentRow = ({ isLoading = false, toggle, ...props }: ConsentRowProps) => (
  <PermissionItem
    {...props}
    toggle={isLoading ? <SwitchToCome /> : toggle}
    iconSize={30}
    isLast
    containerStyles={styles.row}
  />
);

interface ProfilingConsentsProps {
  items: Row<PrivacyConsents>[];
  onItemChange?: (name: string, value: boolean) => void;
}

/**
 * Reads all consents of the product once and draws a row for each item from the same values. The
 * optional onItemChange is handed to usePrivacyConsents, which is how personalised targeting
 * reaches the cookies.
 */
function ProfilingConsents({ items, onItemChange }: ProfilingConsentsProps) {
  const product = useContext(ProductContext);
  const { values, handlePress, isDataLoading, refetch } = usePrivacyConsents({
    id: product,
    entityType: EntityTypes.PRODUCT,
    onItemChange,
  });
  // The failure shows only if there are no values, nothing is loading and the number is not the
  // empty text. While the number is awaited, the rows appear with placeholders instead. Values
  // that are already there keep the rows on screen, even if a later reading fails.
  if (!values && !isDataLoading && product !== '') return <ConsentsNotLoaded refetch={refetch} />;

  // The row reports the state before the press, while handlePress takes the wanted one, hence the
  // negation: a switch that was off sends true.
  return items.map(({ id, ...row }, index) => (
    <Fragment key={id}>
      {index > 0 && <SettingsDivider />}
      <ConsentRow
        {...row}
        isLoading={!values}
        value={Boolean(values?.[id])}
        onChange={(wasOn) => void handlePress(id)(!wasOn)}
        toggleTestId={`toggle_${id}`}
      />
    </Fragment>
  ));
}

export const MarketingProfiles = () => <ProfilingConsents items={MARKETING_PROFILES_LIST} />;

export const PersonalisedTargeting = () => (
  <ProfilingConsents items={[PERSONALIZED]} onItemChange={followPersonalisation} />
);

interface OfferRowProps extends Row<PrivacyConsents> {
  /**
   * Says whose consents are read. The id also becomes the service number of the modal switch, and
   * only the PRODUCT type sets isEuUser.
   */
  party: { id?: string; entityType?: string };
  modalType: ComponentProps<typeof PrivacyToggleWithModal>['modalType'];
  testID: string;
}

/**
 * Here the value from the switch goes to handlePress unchanged, unlike in ProfilingConsents, where
 * the old state is negated. Exchanging one kind of switch for the other means changing this too.
 */
function OfferRow({ id, party, modalType, testID, ...row }: OfferRowProps) {
  const { values, handlePress, isDataLoading, refetch } = usePrivacyConsents(party);
  // An empty id means that the number is still to come, so the row waits with a placeholder. An id
  // of undefined does not count as waiting and leads to the message once nothing is loading.
  if (!values && !isDataLoading && party.id !== '') return <ConsentsNotLoaded refetch={refetch} />;
  return (
    <ConsentRow
      {...row}
      isLoading={!values}
      toggle={
        <PrivacyToggleWithModal
          value={Boolean(values?.[id])}
          onChange={(isOn) => void handlePress(id)(isOn)}
          modalType={modalType}
          isEuUser={party.entityType === EntityTypes.PRODUCT}
          serviceNumber={party.id}
          label={row.title}
          testID={testID}
        />
      }
    />
  );
}

/** The operator's own offers go to the account, whichever of its products is chosen. */
function CaLevelConsents() {
  // Without a current account the id stays undefined and the type falls back to PRODUCT. Only
  // OWNING_ACCOUNT selects the account consent; every other type gets the one that starts with
  // Sub.
  const { id, entityType = EntityTypes.PRODUCT } = useAppSelector(selectCurrentAccount) ?? {};
  return (
    <OfferRow
      id={
        entityType === EntityTypes.OWNING_ACCOUNT
          ? PrivacyConsents.CAKRCommercialCommunication
          : PrivacyConsents.SubKRCommercialCommunication
      }
      party={{ id, entityType }}
      title="privacy_settings_korimo_offers_title"
      description="privacy_settings_korimo_offers_description"
      icon="icGift"
      modalType={ModalEnum.KR_OFFERS_CONSENT}
      testID="toggleCommercialCommunication"
    />
  );
}

/**
 * Its party is always of the type PRODUCT, whatever the current account is. The caller draws it
 * only where the product is defined, so the id is a number or the empty text.
 */
const EuLevelConsents = () => (
  <OfferRow
    id={PrivacyConsents.SubKR3rdPartyCommunication}
    party={{ id: useContext(ProductContext), entityType: EntityTypes.PRODUCT }}
    title="privacy_settings_third_party_switch_title"
    description="privacy_settings_third_party_switch_description"
    icon="icClap"
    modalType={ModalEnum.THIRD_PARTY_CONSENT}
    testID="toggleSubKR3rdPartyCommunication"
  />
);

/** All offers in one card, which says only once that nothing could be read. */
export function PrivacyMarketingConsents() {
  // The two readings here only decide between the rows and a single shared message; each row reads
  // its own values again through OfferRow.
  const product = useContext(ProductContext);
  const account = usePrivacyConsents(useAppSelector(selectCurrentAccount) ?? {});
  const service = usePrivacyConsents({ id: product, entityType: EntityTypes.PRODUCT });
  // Both hooks above run in any case, as hooks must, and the service is left out only here. An
  // undefined or empty product leaves the account alone to decide.
  const profiles = product ? [account, service] : [account];
  // One profile with values, or still loading, is enough to keep the rows. If the account fails
  // while the service is read, only the account's row shows a message. If both fail, this card
  // shows one message, and its button repeats both readings.
  if (!profiles.some(({ values, isDataLoading }) => values || isDataLoading)) {
    return <ConsentsNotLoaded refetch={() => profiles.forEach(({ refetch }) => void refetch())} />;
  }
  // The empty text passes this test, so the second row is already there with its placeholder while
  // the number is awaited.
  return (
    <>
      <CaLevelConsents />
      {product !== undefined && (
        <>
          <SettingsDivider />
          <EuLevelConsents />
        </>
      )}
    </>
  );
}

/**
 * Reads from the store, so there is no loading or failure to show. A press flips the one cookie
 * type whatever state the row reports, and the required type is disabled and cannot be switched
 * off here.
 */
export function CookiesConsents() {
  const dispatch = useAppDispatch();
  const accepted = useAppSelector(selectAcceptedCookies);
  return COOKIES_LIST.map(({ id, ...row }, index) => (
    <Fragment key={id}>
      {index > 0 && <SettingsDivider />}
      <ConsentRow
        {...row}
        value={accepted.includes(id)}
        disabled={id === ICookieConsentType.REQUIRED}
        onChange={() => dispatch(toggleCookie([id]))}
        toggleTestId={`toggle_${id}`}
      />
    </Fragment>
  ));
}

/**
 * The fixed width gives the waiting bar the room it needs beside the texts.
 */
const styles = StyleSheet.create({
  row: { paddingTop: 0, paddingBottom: 0 },
  switch: { width: SWITCH.width },
});
