/*
 * Shows the product the customer has now, with the money left on it. The name and the amount come
 * from the parent, while the wording beside the amount depends on the payment type in the store.
 */
import { View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { selectPaymentType } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { User_Types } from '@/packages/foundation/services/userTypes';
import { Heading } from '../../shell/Heading';
import { layout } from '../../shell/layout';
import { Panel } from '../../shell/Panel';

/**
 * The remaining amount is shown in whole crowns, cut towards zero and not rounded: 99.9 shows as
 * 99. The test keys keep the uncut number, so a test must look for 99.9 there.
 */
export function ExistingProductCard(props: { productName: string; remaining: number }) {
  const { icExisting_product } = useThemeImages();
  // Decides what the amount is called: remaining credit for a PAY_G line, an overpayment for one
  // of another payment type.
  const hasCredit = useAppSelector(selectPaymentType) === User_Types.PAY_G;
  return (
    <View style={layout.block}>
      <Heading
        title="migration_existing_product_title"
        text="migration_existing_product_sub_title"
      />
      <Panel style={layout.row} testID="existingProduct">
        <Icon name={icExisting_product} size={36} />
        <View style={layout.fill}>
          <KRGText h4 bold testKey={`${props.productName}-existingProduct`}>
            {props.productName}
          </KRGText>
          <View style={layout.price}>
            <KRGText h4 bold testKey={`${props.remaining}-existingProduct_remainingPrice`}>
              {crowns(Math.trunc(props.remaining))}
            </KRGText>
            <KRGText
              i18nKey={
                hasCredit
                  ? 'migration_existing_product_remaining_credit'
                  : 'qma12_migration_intro_screen_order_recap_price_billing_overpayment'
              }
              regular
              testKey={`${props.remaining}-existingProduct_remainingUnit`}
            />
          </View>
        </View>
      </Panel>
    </View>
  );
}
