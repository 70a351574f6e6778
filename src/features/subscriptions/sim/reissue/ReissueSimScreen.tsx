/*
 * Lets the user choose how and where a replacement SIM card is delivered, then opens the modal
 * that orders it. The screen has two faces, the delivery methods and the address form, and
 * isEditing switches between them. Contact, method, address and isEditing are held as drafts.
 * Leaving the form copies its valid values to the address on the card, whereas the order reads the
 * form itself.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useDraft } from '@/core/session/draft';
import { useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import type { ContactValues } from '@/core/store/slices/tariffPurchase';
import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { QueryView } from '@/core/ui/QueryView';
import {
  DeliveryContactForm,
  deliveryFormAdaptor,
  DeliveryMethodsSelector,
  useContactForm,
} from '@/features/purchase';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { selectProductDeliveryOptions, selectProductOfferingItem } from '@/graphql/model/offerings';
import { getProductId } from '@/graphql/model/product';
import { useProductOfferingQualificationForOldPurchaseQuery } from '@/graphql/offers/productOfferingQualification';
import { useLine } from '../../orders/useLine';
import { SimScreenFrame } from '../SimScreenFrame';
import { DeliveryAddressCard, type Address } from './DeliveryAddressCard';

const label: TextStyle = { marginBottom: Metrics.baseMargin };
const heading: ViewStyle = { gap: Metrics.smallMargin, marginBottom: Metrics.mainContentPadding };

export default function ReissueSimScreen() {
  const line = useRouteParams('ReissueSimScreen');
  const { openModal } = useModalOpener();
  const catalogue = useProductOfferingQualificationForOldPurchaseQuery();
  // The tariff of the line itself, needed because the delivery options are looked up by tariff. It
  // counts only if the store has none selected.
  const ownTariffId = getProductId(useLine(line).tree?.products) ?? '';
  // A tariff is picked only while a purchase is unfinished.
  const tariffId = useAppSelector(getSelectedTariffId) || ownTariffId;
  const [contact, setContact] = useDraft<ContactValues>('contact');
  const form = useContactForm(contact, setContact);
  const { isValid } = form.formState;
  // Post is the choice until the user makes another one.
  const [selectedMethod, setSelectedMethod] = useDraft<string>('method', DeliveryMethodName.POST);
  const [isEditing, setIsEditing] = useDraft('isEditing', false);
  const [address, setAddress] = useDraft<Address>('address');

  // Takeaway is filtered out of what the offer lists. If nothing else remains, the heading above
  // the methods disappears too, though the selector is still rendered.
  const deliveryOptions = selectProductDeliveryOptions(
    selectProductOfferingItem(catalogue.productOfferingList, tariffId),
  ).filter(({ name }) => name !== DeliveryMethodName.TAKEAWAY);

  /** The card shows what an order would be sent to, however the form was left. */
  function leaveForm() {
    // An invalid form clears the address instead of keeping the last valid one. If a saved address
    // loses its postcode in the form, and the form requires one, the card goes back to its title
    // without an address.
    setAddress(isValid ? form.getValues() : undefined);
    setIsEditing(false);
  }

  // The form is read at the moment of the press, so the modal gets its current values and not
  // those of an earlier render. Later entries win over earlier ones of the same name, so
  // selectedMethod is the one held here.
  const order = () =>
    openModal(ModalEnum.REISSUE_SIM, {
      ...line,
      ...deliveryFormAdaptor(form.getValues()),
      selectedMethod,
    });
  const close = () => navigationAdapter.pop();

  // The form's own ways out both call leaveForm, as does the back button of the frame. A new way
  // out has to do the same, or the card would show an outdated address.
  const details = (
    <DeliveryContactForm
      form={form}
      selectedMethod={selectedMethod}
      setShowDeliveryDetails={leaveForm}
      addressTitle="delivery_address_form_title"
      addressDescription="delivery_address_form_description"
      contactTitle="contact_data_form_title"
      contactDescription="contact_data_form_description"
      testKey="reissueSim"
      withFullName
      buttonTitle="purchase_continue_button"
      onButtonPress={leaveForm}
    />
  );

  // The card is passed as a function, which leaves it to the selector where and whether to draw
  // it. isValid comes from the form and not from the address draft, in line with what the order
  // sends.
  const methods = (
    <>
      <LineLabel serviceNumber={line.serviceNumber} style={label} />
      {deliveryOptions.length > 0 && (
        <View style={heading}>
          <H3Bold i18nKey="delivery_method_title" role="heading" />
          <KRGText i18nKey="delivery_method_description" regular />
        </View>
      )}
      <DeliveryMethodsSelector
        deliveryOptions={deliveryOptions}
        selectedMethod={selectedMethod}
        setSelectedMethod={setSelectedMethod}
        addressEditorCard={() => (
          <DeliveryAddressCard address={address} onEdit={() => setIsEditing(true)} />
        )}
        isValid={isValid}
        buttonTitle="order_button_title"
        buttonOnPress={order}
      />
    </>
  );

  // Back leads from the form to the methods and from there off the screen, while close leaves from
  // either face. Only the chosen face is mounted, but the form keeps its values across the switch
  // because useContactForm is called by the screen.
  return (
    <SimScreenFrame
      title="reissue_sim_page_title"
      onBack={isEditing ? leaveForm : close}
      backButtonTestID="backIcon"
      onClose={close}
      closeButtonTestID="closeIcon"
    >
      <QueryView query={catalogue}>{() => (isEditing ? details : methods)}</QueryView>
    </SimScreenFrame>
  );
}
