/*
 * Lets the customer block a SIM card or, where the line allows it, go on to order a replacement
 * instead. The feature flag and the line together decide whether both options appear or only
 * blocking, and the title and texts follow from that. useSimBlock supplies the data, the order and
 * the sending of the block, which OrderSteps carries through to a result. Choosing a replacement
 * blocks nothing here: it closes the dialog and opens the ordering screen.
 */
import { StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useDraft } from '@/core/session/draft';
import { Metrics, useThemeColors } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { TouchableRadio } from '@/core/ui/TouchableRadio/TouchableRadio';
import { TMF639SIMType } from '@/graphql/schema/enumerations';
import { forOneLine, type LineDialogProps } from '../../orders/forOneLine';
import { OrderSteps } from '../../orders/OrderSteps';
import { useCanOrderSim } from '../useCanOrderSim';
import { useSimBlock } from './useSimBlock';

const TEST_ID = 'Sim_Service_Operations_Modal_View';

/**
 * Each entry is the start, the stressed middle and the end of one paragraph. The start also serves
 * as the React key, so it must differ between paragraphs.
 */
const paragraphs = [
  [
    'sim_service_operations_first_content_1',
    'sim_service_operations_first_content_2',
    'sim_service_operations_first_content_3',
  ],
  [
    'sim_service_operations_second_content_1',
    'sim_service_operations_second_content_2',
    'sim_service_operations_second_content_3',
  ],
] as const;

/**
 * Shares its first two parts with the paragraph above and differs in the ending, for when no
 * replacement is on offer.
 */
const blockingOnly = [
  [
    'sim_service_operations_first_content_1',
    'sim_service_operations_first_content_2',
    'sim_service_operations_block_only_content',
  ],
] as const;

/**
 * The choice is compared with this object by identity, both for the selected radio and for the
 * button, so it must stay a single constant and not be rebuilt during render.
 */
const BLOCK = {
  label: 'sim_service_operations_block_only_option',
  button: 'sim_service_operations_cta_block_only_option',
  testID: `${TEST_ID}_First_Option_Container`,
};

const REISSUE = {
  label: 'sim_service_operations_reorder_sim_option',
  button: 'sim_service_operations_cta_reorder_sim_option',
  testID: `${TEST_ID}_Second_Option_Container`,
};

/** Blocks a lost card, or leads to the order of a new one. */
function SimServiceOperationsModal(modal: LineDialogProps) {
  const { primaryColor } = useThemeColors();
  const canOrder = useCanOrderSim(modal.openModalParams.serviceNumber);
  // The flag hook stands before && so that it runs on every render. With the operands swapped, a
  // line that cannot order would skip the hook and break React's hook order.
  const canReissue = useFeatureFlag(FeatureFlagEnum.BPU_0_BLOCK_REISSUE_SIM) && canOrder;
  // With blocking as the only option, its label doubles as the title, which also names the radio
  // group.
  const title = canReissue ? 'sim_service_operations_modal_title' : BLOCK.label;
  const { type, say, guard, order, data, send } = useSimBlock(modal, 'active', title);
  // Starts on blocking, so the button works without a selection and the single option is already
  // marked.
  const [chosen, setChosen] = useDraft('choice', BLOCK);

  // The dialog closes before the screen opens, so it does not stay over it. A type other than SIM,
  // including an unknown one, leads to the eSIM screen.
  const reissue = guard(() => {
    modal.closeModal();
    navigationAdapter.navigate(
      type === TMF639SIMType.SIM ? 'ReissueSimScreen' : 'ReissueESimScreen',
      modal.openModalParams,
    );
  });
  // Both failures share a title, and the key tells a failed block from card data that could not be
  // read.
  const failure = (key: string) => ({
    title: say('sim_service_operations_error_title'),
    description: say(key),
  });

  // The button follows the choice in both text and effect: blocking sends the order from this
  // dialog, and the other option runs reissue. A retry always means send, because only blocking
  // places an order here.
  return (
    <OrderSteps
      data={data}
      order={order}
      onTryAgain={send}
      onClose={modal.closeModal}
      success={
        <ModalResultView
          title={say('sim_service_operations_success_title')}
          description={say('sim_service_operations_success_description')}
        />
      }
      failure={failure('sim_service_operations_block_error_description')}
      dataFailure={failure('sim_service_operations_sim_data_error_description')}
    >
      <View style={styles.choice} testID={`${TEST_ID}_Container`}>
        {(canReissue ? paragraphs : blockingOnly).map(([start, stressed, end]) => (
          <KRGText key={start} biggerText testKey={`${TEST_ID}_First_Content`}>
            {say(start)}
            <KRGText biggerText bold color={primaryColor}>
              {say(stressed)}
            </KRGText>
            {say(end)}
          </KRGText>
        ))}
        <View role="radiogroup" aria-label={say(title)}>
          {(canReissue ? [BLOCK, REISSUE] : [BLOCK]).map((option, index) => (
            <TouchableRadio
              key={option.label}
              selected={option === chosen}
              onPress={() => setChosen(option)}
              touchableProps={{ style: styles.option, testID: option.testID }}
              testID={`${TEST_ID}_Option_${index + 1}_Toggle`}
            >
              <KRGText
                biggerText
                bold={option === chosen}
                style={styles.label}
                testKey={`${TEST_ID}_Option_${index + 1}_Txt`}
              >
                {say(option.label)}
              </KRGText>
            </TouchableRadio>
          ))}
        </View>
      </View>
      <ModalPrimaryButton
        title={say(chosen.button)}
        onPress={chosen === BLOCK ? send : reissue}
        testKey={`${TEST_ID}_Button`}
      />
    </OrderSteps>
  );
}

/**
 * The label takes the remaining width of its row, so a long text wraps beside the radio.
 */
const styles = StyleSheet.create({
  choice: { marginTop: Metrics.section, gap: Metrics.doubleBaseMargin },
  option: { minHeight: 48, gap: Metrics.baseMargin },
  label: { flex: 1 },
});

/**
 * The wrapper, not the bare component, is what the app opens, and it provides the openModalParams
 * that are read above as one line.
 */
export default forOneLine(SimServiceOperationsModal, { takes: 'anyMobile' });
