/*
 * Asks for the consents a service still lacks and, once none is missing, replaces itself with the
 * rewards platform. useJubilConsents reads and sends the consents, while this component holds only
 * the positions of the toggles. A successful change has to show up in the missing list: that list,
 * not the button, triggers the way in. Without a service number nothing can be sent, and a modal
 * leads back to the dashboard.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useKeptParams } from '@/core/navigation/useKeptParams';
import { useShowTray } from '@/core/navigation/useShowTray';
import { selectShownNumber } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { Images, Metrics } from '@/core/theme';
import { ErrorScreen } from '@/core/ui/ErrorScreen/ErrorScreen';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { NoticeLayout } from '@/core/ui/ScreenContainers/NoticeLayout';
import { PermissionItem, PrivacyToggleWithModal } from '@/features/onboarding';
import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Colors } from '@/packages/foundation/themes';
import { useNavigateToJubil } from './navigateToJubil';
import { useJubilConsents } from './useJubilConsents';

/**
 * Needs an entry for each consent that useJubilConsents can report as missing, since the list
 * below looks its rows up by that name.
 */
const rows = {
  [PrivacyConsents.SubKRCommercialCommunication]: {
    title: 'jubil_consents_offers_title',
    description: 'jubil_consents_offers_description',
    icon: 'icGift',
    modalType: ModalEnum.KR_OFFERS_CONSENT,
    testID: 'jubilConsentsOffers',
  },
  [PrivacyConsents.SubKR3rdPartyCommunication]: {
    title: 'jubil_consents_third_party_title',
    description: 'jubil_consents_third_party_description',
    icon: 'icClap',
    modalType: ModalEnum.THIRD_PARTY_CONSENT,
    testID: 'jubilConsentsThirdParty',
  },
} as const;

/** Lets into the loyalty programme only a service that takes offers of the operator and its partners. */
export default function JubilConsents() {
  // The empty string stands for no number, so the code below has one falsy case to test.
  const inFront = useAppSelector(selectShownNumber) ?? '';
  // The default applies only when the param is undefined; an empty string in the params stays
  // empty.
  const { serviceNumber = inFront } = useRouteParams('JubilConsents');
  useKeptParams(serviceNumber ? { serviceNumber } : undefined);
  const { missing, isBusy, hasFailed, give, retry } = useJubilConsents(serviceNumber);
  // Starts empty, so each consent counts as refused until its toggle is turned on.
  const [agreed, setAgreed] = useState<Partial<Record<PrivacyConsents, boolean>>>({});
  const { setTrayVisable } = useScreenProps();
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const isFocused = useIsFocused();
  useShowTray(false);

  function leave() {
    setTrayVisable?.(true);
    navigationAdapter.navigate('Dashboard');
  }

  // An effect event sees the current modal and leave function without being a dependency, so a new
  // render does not open the modal again.
  const refuse = useEffectEvent(() => {
    errorModal.openModal({
      header: 'error_general_message',
      description: 'missing_service_number_error',
      buttonTitle: 'button_go_back',
      withCloseButton: false,
      onButtonPress: () => {
        leave();
        errorModal.closeModal();
      },
    });
  });
  // Waits until the screen is in front. As isFocused is a dependency, coming back without a number
  // opens the modal once more.
  useEffect(() => {
    if (!serviceNumber && isFocused) refuse();
  }, [serviceNumber, isFocused]);

  // Consents that have not been read count as missing, so this cannot turn true before an answer
  // is there.
  const isAdmitted = missing.length === 0;
  // The hook runs at every render and only its callback is wrapped, so enter uses the latest
  // number and link query without starting the effect again.
  const enter = useEffectEvent(useNavigateToJubil(serviceNumber));
  // The focus test matters because enter replaces the current screen: run from behind, it could
  // replace another one.
  useEffect(() => {
    if (isAdmitted && isFocused) enter();
  }, [isAdmitted, isFocused]);

  // Busy is tested before failure, because during the first read the consents are not held yet and
  // hasFailed is already true. An admitted service also gets the loading screen, as the effect
  // above is about to replace this one and the form would have no rows.
  if (isBusy || isAdmitted) return <LoadingScreen />;
  // Covers a failed read and a failed change alike; retry picks the right one to repeat.
  if (hasFailed) return <ErrorScreen onRetryPress={retry} onGoBackPress={leave} onClose={leave} />;

  // The button needs every missing consent agreed to. With both missing and only the offers toggle
  // on, every() gives false and it stays disabled; if only the offers consent was missing, that
  // one toggle is enough.
  return (
    <AppScreenContainer
      title="jubil_consents_title"
      showBack
      onBack={leave}
      onClose={leave}
      backButtonTestID="jubil_consents_back_button"
      closeButtonTestID="jubil_consents_close_button"
    >
      <NoticeLayout
        picture={
          <View style={styles.plate}>
            <Icon
              name={Images.jubilLogo}
              size={120}
              resizeMode="contain"
              testID="jubilConsentsImage"
            />
          </View>
        }
        header="jubil_consents_header"
        buttons={
          <KRButton
            title="jubil_consents_primary_button"
            disabled={!serviceNumber || !missing.every((name) => agreed[name])}
            onPress={give}
            testKey="jubilConsentsPrimaryButton"
          />
        }
      >
        <View>
          {missing.map((name) => {
            // The modal type and test ID belong to the toggle; the title, description and icon
            // left in row go to PermissionItem.
            const { modalType, testID, ...row } = rows[name];
            // onChange merges into the latest state, so two quick changes do not undo each other.
            const toggle = (
              <PrivacyToggleWithModal
                value={agreed[name]}
                onChange={(isOn) => setAgreed((others) => ({ ...others, [name]: isOn }))}
                modalType={modalType}
                isEuUser
                serviceNumber={serviceNumber}
                label={row.title}
                testID={testID}
              />
            );
            return (
              <PermissionItem
                key={name}
                {...row}
                iconSize={32}
                toggle={toggle}
                isLast
                containerStyles={styles.row}
              />
            );
          })}
        </View>
      </NoticeLayout>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  // The logo is white.
  plate: { paddingHorizontal: 32, borderRadius: Metrics.modalRadius, backgroundColor: Colors.red },
  row: { paddingTop: 0 },
});
