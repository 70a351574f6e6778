/*
 * Lets the customer choose between a new number and bringing their own, and saves the answer to
 * the tariff cart. `useNumberChoice` holds the choice and the port-in form, and `useAttempt` wraps
 * the saving and supplies the loading and error states. Submitting reads the cart afresh, saves to
 * it and then remembers the answer; closing the modal remembers what the cart already says.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import type { ModalBodyProps } from '@/core/modals/useModal';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { CustomTab, CustomTabs } from '@/packages/framework/CustomTabs/CustomTabs';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { LoadingView } from '@/core/ui/QueryView';
import { readCart } from '@/graphql/cart/cart';
import { layout } from '../shell/layout';
import { useAttempt } from '../shell/useAttempt';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { NEW_SIM_MODAL_TYPE } from './portIn';
import { PortInForm } from './PortInForm';
import { useNumberChoice, type NumberChoice } from './useNumberChoice';

const { HAVE_SIM, DONT_HAVE_SIM } = NEW_SIM_MODAL_TYPE;

/**
 * Shared by both tabs, so that their explanations look alike.
 */
const Note = ({ title, text }: { title: string; text: string }) => (
  <View>
    <KRGText i18nKey={title} biggerText bold />
    <KRGText i18nKey={text} regular lineHeight={22} />
  </View>
);

const DontHaveSIMContent = () => (
  <Note
    title="new_sim_modal_tabs_first_tab_content_title"
    text="new_sim_modal_tabs_first_tab_content_sub_title"
  />
);

/**
 * The form gets the same `number` object as the modal, so what is entered there decides whether
 * the button below is enabled.
 */
const HaveSIMContent = ({ number }: { number: NumberChoice }) => (
  <View style={layout.block}>
    <PortInForm number={number} />
    <Note
      title="new_sim_modal_tabs_second_tab_content_title"
      text="new_sim_modal_tabs_second_tab_content_sub_title"
    />
  </View>
);

/** Asks whether the customer wants a new number or brings their own. */
export default function NewSimModal({ closeModal, setOnCloseHandler }: ModalBodyProps) {
  const cart = usePurchaseCart('tariff');
  // Held here and not in the tabs, so the choice outlasts switching between them and the loading
  // and error views that replace the whole content.
  const number = useNumberChoice(cart);
  const attempt = useAttempt();

  // Closing it is an answer, too: all stays as it is in the cart.
  const keepAsItIs = useEffectEvent(() =>
    number.remember(Boolean(cart.recap.numberTransferDate), true),
  );
  // Registered from an effect, while the effect event makes the handler see the latest cart and
  // choice when the modal closes, not those of the first render. A cart with a transfer date
  // counts as keeping the number.
  useEffect(() => setOnCloseHandler(() => keepAsItIs()), [setOnCloseHandler]);

  const submit = () =>
    attempt.run(async () => {
      // The rendered cart may be out of date by now, so saving works on a fresh copy. If there is
      // none, the throw stops the attempt before anything is saved.
      const held = await readCart(cart.id);
      if (!held) throw new Error('The cart has expired.');
      await number.save(held);
      // Comes after the awaited save, so a failed save is not remembered as an answer.
      number.remember(number.keepsNumber, true);
    }, closeModal);

  // These returns must stay below the hooks, which React needs to run in the same order on every
  // render.
  if (attempt.isLoading) return <LoadingView />;
  if (attempt.isError) {
    return (
      <ModalResultView
        isError
        title="something_went_wrong"
        description="general_error_message"
        onTryAgain={attempt.refetch}
      />
    );
  }
  // The selected tab is derived from `keepsNumber` and a press writes it back, so tab, content and
  // saved answer cannot drift apart.
  return (
    <View>
      <KRGText i18nKey="new_sim_modal_tabs_title" biggerText bold />
      <CustomTabs<NEW_SIM_MODAL_TYPE>
        selectedTab={number.keepsNumber ? HAVE_SIM : DONT_HAVE_SIM}
        onPress={(tab) => number.setKeepsNumber(tab === HAVE_SIM)}
      >
        <CustomTab value={DONT_HAVE_SIM}>new_sim_modal_tabs_first_tab</CustomTab>
        <CustomTab value={HAVE_SIM}>new_sim_modal_tabs_second_tab</CustomTab>
      </CustomTabs>
      {number.keepsNumber ? <HaveSIMContent number={number} /> : <DontHaveSIMContent />}
      <ModalPrimaryButton
        title="new_sim_modal_btn"
        disabled={!number.isComplete}
        onPress={submit}
        testKey="new_sim_modal_btn"
      />
    </View>
  );
}
