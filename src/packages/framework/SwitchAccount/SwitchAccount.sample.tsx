/*
 * Shows the account sheet with one current account and one other, in pictures that suit the theme.
 * Opener holds the visibility, and both ways out use its close callback.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { useTheme } from '@/packages/foundation/themes';
import { SwitchAccount } from './SwitchAccount';

/**
 * The keys are the names that the accounts give as their icon. Both sets need the same keys, and
 * the paths are written out because the bundler resolves require calls statically.
 */
const icons = {
  home: require('@/assets/images/SwitchAccount/icHome.png'),
  business: require('@/assets/images/SwitchAccount/icBusiness.png'),
};

const darkIcons = {
  home: require('@/assets/images/Dark/SwitchAccount/icHomeWhite.png'),
  business: require('@/assets/images/Dark/SwitchAccount/icBusiness.png'),
};

export const TwoAccounts: Sample = function TwoAccounts({ report }) {
  const { isDark } = useTheme();
  return (
    <Opener>
      {(isVisible, close) => (
        <SwitchAccount
          isVisible={isVisible}
          title="Switch account"
          currentAccount={{ name: 'Jana Malinová', icon: 'home' }}
          accounts={[{ id: 2, name: 'Malina s.r.o.', icon: 'business' }]}
          images={isDark ? darkIcons : icons}
          onAccountPress={report('onAccountPress')}
          onClosePress={close}
          onCancelPress={close}
        />
      )}
    </Opener>
  );
};
