import { StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { QMA12ScreenUI } from '../QMA12ScreenUI';

export default function AccountAssociationSuccessScreen() {
  const { icTickSuccessHifi } = useThemeImages();
  const {
    title = 'account_association_success_title',
    buttonText = 'account_association_success_button',
    description,
    path = 'Dashboard',
  } = useRouteParams('AccountAssociationSuccessScreen');

  return (
    <QMA12ScreenUI screenID="successScreen" withPimoIcon withBottomBar={false}>
      <View style={styles.message}>
        <Icon name={icTickSuccessHifi} size={180} />
        <KRGText i18nKey={title} h2 bold role="heading" textAlign="center" />
        {!!description && <KRGText i18nKey={description} h3 textAlign="center" />}
      </View>
      <ModalPrimaryButton
        title={buttonText}
        onPress={() => navigationAdapter.navigateWithResetAction(path)}
        testID="account_association_success_screen_button"
      />
    </QMA12ScreenUI>
  );
}

const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.QMA12.verticalMargin,
  },
});
