/*
 * Shows a notice about ending a contract and offers two ways on: a call to the customer hotline or
 * the list of the user's services. The screen itself sends no request and ends nothing; it is
 * opened from the last row of the account settings.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { NoticeLayout } from '@/core/ui/ScreenContainers/NoticeLayout';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { getBuildValue } from '@/platform/buildConfiguration';
import { openLinkingURL } from '@/platform/openLinkingURL';

export default function QMA12EndContract() {
  // Back and close share this one way out, so the two buttons in the header do the same.
  const leave = useLeaveScreen();
  // The hotline comes from the build configuration and is read at the tap. The "tel:" scheme hands
  // the number to the phone's dialler, and the result is not awaited.
  return (
    <AppScreenContainer
      title="qma_end_contract_title"
      showBack
      onBack={leave}
      onClose={leave}
      backButtonTestID="qma_end_contract_back_button"
      closeButtonTestID="qma_end_contract_close_button"
      clearStatusBarEntries={false}
    >
      <NoticeLayout
        picture={<Icon name={Images.icLoggedOutSystemRed} size={Metrics.icons.tripleLarge} />}
        header="qma_end_contract_header"
        buttons={
          <>
            <KRButton
              title="qma_end_contract_call_button"
              onPress={() => void openLinkingURL(`tel:${getBuildValue('customerHotline')}`)}
              testKey="endContractCallButton"
            />
            <KRButton
              type="secondary"
              title="qma_end_contract_my_services_button"
              onPress={() => navigationAdapter.navigate('VerticalProductSelectorScreen')}
              testKey="endContractMyServicesButton"
            />
          </>
        }
      >
        <KRGText i18nKey="qma_end_contract_description" QMA12CardSectionTitle textAlign="center" />
      </NoticeLayout>
    </AppScreenContainer>
  );
}
