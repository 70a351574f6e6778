import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { Opener } from '@/packages/foundation/sampleOpener';
import { SwitchAccount } from './SwitchAccount';

export const TwoAccounts: Sample = ({ report }) => (
  <Opener>
    {(isVisible, close) => (
      <SwitchAccount
        isVisible={isVisible}
        title="Switch account"
        currentAccount={{ name: 'Jana Malinová', icon: 'home' }}
        accounts={[{ id: 2, name: 'Malina s.r.o.', icon: 'home' }]}
        images={{ home: Images.ic_RefreshRed }}
        onAccountPress={report('onAccountPress')}
        onClosePress={close}
        onCancelPress={close}
      />
    )}
  </Opener>
);
