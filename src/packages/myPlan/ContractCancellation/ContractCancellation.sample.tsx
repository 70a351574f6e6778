/*
 * Plays the host of the contract cancellation screen with made-up data. Host keeps the step and
 * the status of the confirmation, feeds them to the screen as props and moves them on from the
 * screen's callbacks, with `answer` standing for the server. The path runs from the reasons
 * through a wait to the summary, and there from the confirmation through loading to success or
 * failure. The samples at the end differ just in the flags they give to Host.
 */
import { useState } from 'react';

import { TImages } from '@/packages/foundation/images';
import { iconSource } from '@/packages/foundation/images/iconSource';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { answer, useSampleImages } from '../sampleData';
import { ContractCancellation } from './ContractCancellation';
import { Status, type CancellationStatus } from './ContractCancellationConfirmationModal';
import type { MainReason } from './reasons';

/**
 * The reasons cover different paths: one has extra information with an action, one has secondary
 * reasons and so leads to a second page, and two go straight on. Secondary ids are array
 * positions, here 0 to 2.
 */
const reasonsOf = (report: SampleProps['report']): MainReason[] => [
  {
    id: 'moving',
    reasonTitle: 'I’m moving house',
    isSelected: false,
    isContainExtraInfo: true,
    reasonSubTitle: 'Take us with you',
    reasonSubContent: 'We’ll move your services to the new address for free.',
    reasonSubActionButtonTitle: 'Change my address',
    reasonSubActionDeepLink: 'address',
    reasonSubActionPress: report('reasonSubActionPress'),
  },
  {
    id: 'quality',
    reasonTitle: 'I’m not happy with the service',
    isSelected: false,
    otherReasons: ['Weak signal at home', 'Slow data', 'Dropped calls'].map(
      (secondaryReasonTitle, id) => ({ id, secondaryReasonTitle, isSelected: false }),
    ),
  },
  { id: 'price', reasonTitle: 'It costs too much', isSelected: false },
  { id: 'other', reasonTitle: 'Another reason', isSelected: false },
];

/** Leads from the reasons to the result, and cancels the contract unless it refuses. */
function Host({
  report,
  refuses,
  isDataLoading,
}: SampleProps & { refuses?: boolean; isDataLoading?: boolean }) {
  // `waiting` still counts as the reasons screen, so the reasons stay mounted under the spinner
  // until the summary replaces them.
  const [step, setStep] = useState<'reasons' | 'waiting' | 'summary'>('reasons');
  const [status, setStatus] = useState<CancellationStatus>(Status.CONFIRMATION);
  const [hasOffer, setOffer] = useState(true);

  // Serves both the first confirmation and the retry after a failure. LOADING is set before the
  // request so that the sheet changes at once; the two handlers of `then` turn a fulfilled answer
  // into SUCCESS and a rejected one into FAIL.
  function cancelContract() {
    setStatus(Status.LOADING);
    answer(refuses).then(
      () => setStatus(Status.SUCCESS),
      () => setStatus(Status.FAIL),
    );
  }
  // Called during render with a name, it returns the handler for the button. The status has to go
  // back to CONFIRMATION along with the step, or the next summary would open its sheet on the old
  // result. `hasOffer` is not reset, so a discarded offer stays away.
  const leave = (name: string) => () => {
    report(name)();
    setStep('reasons');
    setStatus(Status.CONFIRMATION);
  };

  const offerCardData = {
    offerCardTagText: 'Just for you',
    offerCardImage: TImages.background.tertiary,
    offerCardIcon: iconSource('ic_data_white'),
    offerCardHeader: 'Stay and get twice the data',
    offerCardContent: '20 GB for the price of 10 GB, for a whole year.',
    offerCardPrimaryButtonText: 'add_data_buy_offer_button_text',
    offerCardPrimaryAction: report('offerCardPrimaryAction'),
    offerCardSecondaryButtonText: 'add_data_buy_offer_discard_with_payment',
    offerCardSecondaryAction: () => setOffer(false),
  };

  // The host's visibility flag is constantly true here, which leaves the opening of the sheet to
  // the summary's own state.
  return (
    <ContractCancellation
      screenTitle="contract_cancellation_modal_title"
      onClose={report('onClose')}
      isOnReasonsScreen={step !== 'summary'}
      isLoading={step === 'waiting'}
      ContractCancellationReasonsScreenData={{
        isDataLoading,
        contractCancellationMainReasonsData: reasonsOf(report),
        contractCancellationMainReasonsTitle: 'Why are you leaving?',
        contractCancellationMainReasonsSubTitle: 'Choose the main reason.',
        contractCancellationSecondaryReasonsTitle: 'What went wrong?',
        contractCancellationSecondaryReasonsSubTitle: 'Tick all that apply.',
        // The step changes only after the answer has come; until then the spinner covers the
        // reasons.
        onNext(reason) {
          report('onNext')(reason);
          setStep('waiting');
          void answer().then(() => setStep('summary'));
        },
      }}
      contractCancellationSummaryDetailsData={{
        offerCardData: hasOffer ? offerCardData : undefined,
        contractCancellationSummaryDetailsData: {
          offerName: 'Red Basic 10',
          offerCategory: 'Mobile plan',
          offerSummaryIcon: useSampleImages().calls,
          userNumber: '+420 601 000 100',
          userEmail: 'alena.dvorakova@example.com',
          cancellationDate: '31. 1. 2027',
        },
      }}
      contractCancellationConfirmationModalData={{
        isConfirmationModalVisible: true,
        modelRenderScreen: status,
        confirmationMenuPrimaryButtonAction: cancelContract,
        successPrimaryButtonAction: leave('successPrimaryButtonAction'),
        successSecondaryButtonAction: leave('successSecondaryButtonAction'),
        failPrimaryButtonAction: cancelContract,
        failSecondaryButtonAction: leave('failSecondaryButtonAction'),
      }}
    />
  );
}

export const Agreeing: Sample = (props) => <Host {...props} />;
export const Refusing: Sample = (props) => <Host {...props} refuses />;
export const Loading: Sample = (props) => <Host {...props} isDataLoading />;

for (const sample of [Agreeing, Refusing, Loading]) sample.fillsScreen = true;
