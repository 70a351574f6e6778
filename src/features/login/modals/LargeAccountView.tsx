import { KRGText } from '@/core/ui/KRGText/KRGText';
import { AccountNotice } from './AccountNotice';

/** For accounts that only the web self-service can handle. */
export const LargeAccountView = () => (
  <AccountNotice testID="IsLargeAccountView" imageTestID="IsLargeAccountImage">
    <KRGText
      h4
      bold
      textAlign="center"
      lineHeight={30}
      i18nKey="is_large_account_modal_info"
      testID="IsLargeAccountText"
    />
  </AccountNotice>
);
