import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { useCancelSubscription } from '@/graphql/orders/cancelSubscription';
import { useCancelKRTVTarvoSubscription } from '@/graphql/orders/cancelTvSubscription';
import { Illustrated, Paragraph } from '../Illustrated';
import { OrderSteps } from '../orders/OrderSteps';
import { selectKRTVTarvoL1ProductId, TV_ROOT } from '../orders/productTree';
import { useOrder, useOutageGuard } from '../orders/useOrder';
import { CancelSubscriptionSuccess, getOKUCode } from './CancelSubscriptionSuccess';
import { useEndingLine } from './useEndingLine';

const TEST_ID = 'cancel_subscription_modal';

const mobileTexts = {
  body: 'cancel_subscription_modal_body_first_part',
  keep: 'cancel_subscription_modal_changed_my_mind_button',
  error: 'cancel_subscription_modal_error_message',
};

const tvTexts = {
  body: 'cancel_KRTV_subscription_modal_body_first_part',
  keep: 'cancel_KRTV_subscription_modal_changed_my_mind_button',
  error: 'cancel_KRTV_subscription_modal_error_message',
};

/** Ends a TV subscription, or a mobile one, whose number can then move to another operator. */
export default function CancelSubscriptionModal({
  openModalParams,
  setTitle,
  closeModal,
}: ModalBodyProps<ModalEnum.CANCEL_SUBSCRIPTION>) {
  const { icBraceletOff } = useThemeImages();
  const line = useEndingLine(openModalParams.serviceNumber);
  const mobileOrder = useOrder(useCancelSubscription(), line.withoutTariff);
  const tvOrder = useOrder(useCancelKRTVTarvoSubscription(), {
    ...line.root,
    productOfferingID: TV_ROOT,
    level1ProductInstanceID: selectKRTVTarvoL1ProductId(line.tree),
  });
  const isTv =
    tvOrder.isSuccess ||
    getProductGroup(line.tree?.products?.[0]) === SubscriptionType.KrtvSubscription;
  const order = isTv ? tvOrder : mobileOrder;
  const cancel = useOutageGuard(closeModal)(order.place);
  const texts = isTv ? tvTexts : mobileTexts;
  const failure = { title: 'cancel_subscription_modal_error_title', description: texts.error };
  const end = { date: line.endDate };

  const success = isTv ? (
    <ModalResultView
      title="cancel_KRTV_subscription_modal_success_title"
      description="cancel_KRTV_subscription_modal_success_body"
      descriptionTranslateOption={end}
    />
  ) : (
    <CancelSubscriptionSuccess
      code={getOKUCode(mobileOrder.answer)}
      setTitle={setTitle}
      onClose={closeModal}
    />
  );

  return (
    <OrderSteps
      data={line}
      order={order}
      onTryAgain={cancel}
      success={success}
      failure={failure}
      dataFailure={failure}
    >
      <Illustrated image={icBraceletOff} imageTestID={`${TEST_ID}_icon`}>
        <Paragraph>
          <Paragraph i18nKey={texts.body} testKey={`${TEST_ID}_body_first_part`} />
          {'\u00a0'}
          <Paragraph
            i18nKey="cancel_subscription_modal_body_second_part"
            translateOption={end}
            bold
            testKey={`${TEST_ID}_body_second_part`}
          />
        </Paragraph>
        {isTv && (
          <Paragraph i18nKey="cancel_KRTV_subscription_modal_info" testKey={`${TEST_ID}_info`} />
        )}
      </Illustrated>
      <ModalPrimaryButton
        title="cancel_subscription_modal_cancel_button"
        onPress={cancel}
        testKey={`${TEST_ID}_cancel_button`}
      />
      <ModalSecondaryButton
        title={texts.keep}
        onPress={closeModal}
        style={{ marginTop: Metrics.baseMargin }}
        testKey={`${TEST_ID}_changed_my_mind_button`}
      />
    </OrderSteps>
  );
}
