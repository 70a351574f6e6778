/*
 * Asks for the block on a SIM card to be lifted. useSimBlock, called with the state "inactive",
 * supplies the order, the card data and the translator, and OrderSteps receives them together with
 * the texts for success, for a failed order and for card data that could not be read. The
 * paragraphs depend on the status of the cards, while the button sends the same order in either
 * case.
 */
import { View, type ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { BiggerText } from '@/core/ui/KRGText/typography';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { forOneLine, type LineDialogProps } from '../../orders/forOneLine';
import { OrderSteps } from '../../orders/OrderSteps';
import { useSimBlock } from './useSimBlock';

const TEST_ID = 'Sim_Service_Unblock_Modal_View';

/**
 * One blocked status for each kind of card. A single card with either of them is enough for the
 * texts that offer the unblocking.
 */
const blocked = [SimCardStatus.SIM_BLOCKED, SimCardStatus.ESIM_BLOCKED];

const texts: ViewStyle = { marginTop: Metrics.section, gap: Metrics.doubleBaseMargin };

function SimServiceUnblockModal(modal: LineDialogProps) {
  // The state "inactive" turns the intent into "unblock". The title key is only used once the type
  // of the first card is known, because the translated title names that type.
  const { say, order, data, send } = useSimBlock(
    modal,
    'inactive',
    'sim_service_unblock_modal_title',
  );
  // A link leads here whatever the state of the card, and a block may only be on its way.
  const paragraphs = data.simCardData.some(({ status }) => blocked.includes(status))
    ? ['sim_service_unblock_content_1', 'sim_service_unblock_content_2']
    : ['sim_service_unblock_unneeded_content_1', 'sim_service_unblock_unneeded_content_2'];
  // These texts are translated here instead of being passed on as keys, since say also fills in
  // the kind of card.
  const failure = (key: string) => ({
    title: say('sim_service_unblock_error_title'),
    description: say(key),
  });
  // Trying again runs the same guarded send as the button, so a retry passes the outage guard as
  // well.
  return (
    <OrderSteps
      data={data}
      order={order}
      onTryAgain={send}
      onClose={modal.closeModal}
      success={
        <ModalResultView
          title={say('sim_service_unblock_success_title')}
          description={say('sim_service_unblock_success_description')}
        />
      }
      failure={failure('sim_service_unblock_error_description')}
      dataFailure={failure('sim_service_unblock_sim_data_error_description')}
    >
      <View style={texts} testID={`${TEST_ID}_Container`}>
        {paragraphs.map((paragraph, index) => (
          <BiggerText key={paragraph} testKey={`${TEST_ID}_Content_${index + 1}`}>
            {say(paragraph)}
          </BiggerText>
        ))}
      </View>
      <ModalPrimaryButton
        title={say('sim_service_unblock_cta')}
        onPress={send}
        testKey={`${TEST_ID}_Button`}
      />
    </OrderSteps>
  );
}

export default forOneLine(SimServiceUnblockModal, { takes: 'anyMobile' });
