/*
 * Ties each modal's name to its component, the settings of its sheet and the way it is launched,
 * in one object built when the module is first imported. The titles are translation keys, and the
 * register's test wants each of them in both languages. The same test wants an entry for each
 * modal that a link may open, so removing one here can break a link. `NotLoaded` in `loadModal`
 * looks up `withCloseButton` under the same name, so that setting also decides whether a modal
 * whose code failed to load can be closed.
 */
import type { ViewStyle } from 'react-native';

import { ModalLaunchMode, type ModalConfig } from '@/core/modals/modalDefinition';
import { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalRegister } from '@/core/modals/modalRegister';
import { ErrorModal } from '@/core/ui/BasicModalView/ErrorModal';
import { SuccessModal } from '@/core/ui/BasicModalView/SuccessModal';
import { loadModal } from './loadModal';

/**
 * A launch mode is set per entry, and an entry without one leaves the choice to the code that
 * opens modals. The four entries with `withCloseButton: false` all set this mode together with
 * `opensByItself`, so a new modal that must be answered has them as its pattern. The reverse does
 * not hold: `UNFINISHED_PAYMENT` sets both and can still be closed, `Payment` sets the mode but
 * does not open by itself, and `BIOMETRICS` opens by itself without the mode. Decide on each of
 * the three separately.
 */
const { ReplaceTop } = ModalLaunchMode;

/**
 * The zero is written out because a style without the key would leave any horizontal padding from
 * elsewhere in force. `Billing` and `Payment` share this one object, so a change here reaches
 * both, and a change for one of them needs a style of its own. It removes the padding for
 * everything in the container, the header included, which is why both entries pair it with
 * `indented`. Using it alone would put the title against the edge of the sheet.
 */
const edgeToEdge: ViewStyle = { paddingHorizontal: 0 };
/**
 * Gives the header back the distance from the edges that `edgeToEdge` takes from the whole
 * container. The margin counts on both sides: in a container 360 wide, a header that fills the row
 * gets 360 - 2 * 16 = 328, while the body below keeps the full 360. It belongs in `headerStyle`;
 * in `containerStyle` it would narrow the body as well.
 */
const indented: ViewStyle = { marginHorizontal: 16 };
/**
 * Only `PIMO` uses this. Its header is hidden with `display: 'none'`, so no space is wanted above
 * the content either, and `paddingTop` joins the horizontal zero. The bottom edge is cleared
 * separately, by `paddingBottom: 0` in `contentContainerStyle`, so the two settings have to change
 * together if the window is to get a border of space. Should the header be shown again, it would
 * need `indented` as in `Billing`. The entry keeps its title although the header is hidden, and
 * the register's test still requires a text for it in both languages.
 */
const chat: ViewStyle = { paddingHorizontal: 0, paddingTop: 0 };

/** A picture, texts and buttons. The title of one blank leaves the header to the close button. */
const message: ModalConfig = { notScrollable: false, title: ' ' };

/**
 * Every modal that can be opened by name. A component is loaded when its modal first opens, so it
 * must come through `loadModal`. Only the two general messages come with the app, as they may have
 * to say that the network is gone.
 */
export const modalsRegister: ModalRegister = {
  [ModalEnum.Billing]: {
    component: loadModal(() => import('@/features/billing/BillingModal/BillingModal')),
    config: { title: 'billing_modal_title', containerStyle: edgeToEdge, headerStyle: indented },
  },
  [ModalEnum.Payment]: {
    component: loadModal(() => import('@/features/billing/BillPaymentModal/BillPaymentModal')),
    config: {
      notScrollable: false,
      containerStyle: edgeToEdge,
      headerStyle: indented,
    },
    launchMode: ReplaceTop,
  },
  [ModalEnum.COOKIES]: {
    component: loadModal(() => import('@/features/onboarding/agreements/CookiesConsentModal')),
    config: { notScrollable: false, withCloseButton: false, title: 'cookies_agreement_title' },
    launchMode: ReplaceTop,
    opensByItself: true,
  },
  [ModalEnum.TERMS_AND_CONDITIONS]: {
    component: loadModal(() => import('@/features/onboarding/agreements/TermsAndConditionsModal')),
    config: { notScrollable: false, withCloseButton: false, title: 'terms_and_conditions_title' },
    launchMode: ReplaceTop,
    opensByItself: true,
  },
  [ModalEnum.TERMS_CONDITIONS_CONTENT]: {
    component: loadModal(() => import('@/features/onboarding/terms/TermsConditionsContentModal')),
    config: { notScrollable: false, title: 'terms_and_conditions_title' },
  },
  [ModalEnum.NEW_SIM]: {
    component: loadModal(() => import('@/features/purchase/number/NewSimModal')),
    config: { notScrollable: false, title: 'new_sim_modal_title' },
  },
  [ModalEnum.BIOMETRICS]: {
    component: loadModal(() => import('@/features/onboarding/biometrics/BiometricsModal')),
    config: { notScrollable: false, title: 'biometric_modal_title' },
    opensByItself: true,
  },
  [ModalEnum.KRTV_ORDER_PAYMENT]: {
    component: loadModal(() => import('@/features/purchase/tv/KRTVOrderPaymentModal')),
    config: { notScrollable: false, title: 'card_details_modal_title' },
  },
  [ModalEnum.KRTV_REMOVE_LINKED_DEVICE]: {
    component: loadModal(() => import('@/features/products/devices/KRTVRemoveLinkedDeviceModal')),
    config: {
      title: 'krtv_remove_linked_device_title',
      scrollViewProps: { keyboardShouldPersistTaps: 'always' },
    },
    launchMode: ReplaceTop,
  },
  [ModalEnum.VERIFICATION_PAYMENT]: {
    component: loadModal(() => import('@/features/purchase/checkout/VerificationPaymentModal')),
    config: { notScrollable: false, title: 'one_czk_confirmation_modal_title' },
  },
  [ModalEnum.ENV_SELECT]: {
    component: loadModal(() => import('@/features/developer/EnvSelectModal')),
    config: { title: 'select_bgw_env_title', containerStyle: { paddingVertical: 15 } },
  },
  [ModalEnum.EXISTING_CREDENTIALS]: {
    component: loadModal(() => import('@/features/login/modals/ExistingCredentialsModal')),
    config: message,
    opensByItself: true,
  },
  [ModalEnum.CARD_DETAILS]: {
    component: loadModal(() => import('@/features/payments/CardDetailsModal/CardDetailsModal')),
    config: { notScrollable: false },
  },
  [ModalEnum.CHANGE_SUBSCRIPTION]: {
    component: loadModal(() => import('@/features/subscriptions/plans/ChangeSubscriptionModal')),
    config: { notScrollable: false },
  },
  [ModalEnum.SUSPEND_SUBSCRIPTION]: {
    component: loadModal(() => import('@/features/subscriptions/ending/SuspendSubscriptionModal')),
    config: { notScrollable: false, title: 'subscription_status_box_suspend_footer_link' },
  },
  [ModalEnum.SIM_SERVICE_OPERATIONS]: {
    component: loadModal(
      () => import('@/features/subscriptions/sim/blocking/SimServiceOperationsModal'),
    ),
    config: { notScrollable: false },
  },
  [ModalEnum.SIM_SERVICE_UNBLOCK]: {
    component: loadModal(
      () => import('@/features/subscriptions/sim/blocking/SimServiceUnblockModal'),
    ),
    config: { notScrollable: false, title: 'unblock_modal_title' },
  },
  [ModalEnum.REISSUE_SIM]: {
    component: loadModal(() => import('@/features/subscriptions/sim/reissue/ReissueSimModal')),
    config: message,
  },
  [ModalEnum.REISSUE_ESIM]: {
    component: loadModal(() => import('@/features/subscriptions/sim/reissue/ReissueESimModal')),
    config: { notScrollable: false, title: 'reissue_esim_modal_modal_title' },
  },
  [ModalEnum.SELF_EMPLOYED_INFO]: {
    component: loadModal(() => import('@/features/purchase/contact/SelfEmployedInfoModal')),
    config: { notScrollable: false, title: 'self_employed_info_modal_title' },
  },
  [ModalEnum.RENEW_PLAN]: {
    component: loadModal(() => import('@/features/subscriptions/plans/RenewPlanModal')),
    config: { notScrollable: false, title: 'subscription_renew_modal_title' },
  },
  [ModalEnum.ESIM_ACTIVATION]: {
    component: loadModal(
      () => import('@/features/subscriptions/sim/activation/EsimActivationModal'),
    ),
    config: { notScrollable: false },
  },
  [ModalEnum.ACTIVATE_SIM]: {
    component: loadModal(() => import('@/features/subscriptions/sim/activation/ActivateSimModal')),
    config: { notScrollable: false },
  },
  [ModalEnum.SUCCESS_MODAL]: {
    component: SuccessModal,
    config: message,
    launchMode: ReplaceTop,
  },
  [ModalEnum.ERROR_MODAL]: {
    component: ErrorModal,
    config: message,
    launchMode: ReplaceTop,
  },
  [ModalEnum.CANCEL_SUBSCRIPTION]: {
    component: loadModal(() => import('@/features/subscriptions/ending/CancelSubscriptionModal')),
    config: { notScrollable: false, title: 'cancel_subscription_modal_title' },
  },
  [ModalEnum.REPAY_SUBSCRIPTION]: {
    component: loadModal(() => import('@/features/subscriptions/repay/RepaySubscriptionModal')),
    config: { notScrollable: false },
  },
  [ModalEnum.CHOOSE_SALES_AGENT]: {
    component: loadModal(() => import('@/features/purchase/salesAgent/ChooseSalesAgentModal')),
    config: message,
    launchMode: ReplaceTop,
  },
  [ModalEnum.CHANGE_SALES_AGENT_SUCCESS]: {
    component: loadModal(
      () => import('@/features/purchase/salesAgent/ChangeSalesAgentSuccessModal'),
    ),
    config: message,
    launchMode: ReplaceTop,
  },
  [ModalEnum.MARKETPLACE_AVAILABILITY]: {
    component: loadModal(
      () => import('@/features/business/marketplace/MarketplaceAvailabilityModal'),
    ),
    config: message,
    launchMode: ReplaceTop,
  },
  [ModalEnum.ACCOUNT_SWITCHER]: {
    component: loadModal(() => import('@/features/accounts/SwitchAccountModal/SwitchAccountModal')),
    config: { notScrollable: false, title: 'ca_switch_modal_title' },
  },
  [ModalEnum.PIMO]: {
    component: loadModal(() => import('@/features/chat/windows/PimoChatModal')),
    config: {
      title: 'need_help_section_pimo',
      contentContainerStyle: { paddingBottom: 0 },
      containerStyle: chat,
      headerStyle: { display: 'none' },
    },
  },
  [ModalEnum.PROMISE_TO_PAY]: {
    component: loadModal(() => import('@/features/billing/PromiseToPayModal/PromiseToPayModal')),
    config: { notScrollable: false, title: 'billing_postpone_payment_title' },
  },
  [ModalEnum.LOGIN_MIGRATION_INFO]: {
    component: loadModal(() => import('@/features/login/modals/LoginMigrationInfoModal')),
  },
  [ModalEnum.KR_OFFERS_CONSENT]: {
    component: loadModal(() => import('@/features/onboarding/consents/KROffersConsentModal')),
    config: { notScrollable: false, title: 'privacy_settings_kr_offers_modal_title' },
  },
  [ModalEnum.THIRD_PARTY_CONSENT]: {
    component: loadModal(
      () => import('@/features/onboarding/consents/ThirdPartyOffersConsentModal'),
    ),
    config: { notScrollable: false, title: 'privacy_settings_third_party_offers_modal_title' },
  },
  [ModalEnum.UNFINISHED_PAYMENT]: {
    component: loadModal(
      () => import('@/features/payments/UnfinishedPaymentModal/UnfinishedPaymentModal'),
    ),
    config: {
      notScrollable: false,
      title: 'transaction_title',
      scrollViewProps: { tabIndex: 0 },
    },
    launchMode: ReplaceTop,
    opensByItself: true,
  },
  [ModalEnum.TOP_UP]: {
    component: loadModal(() => import('@/features/payments/TopUpModal/TopUpModal')),
    config: {
      notScrollable: false,
      title: 'product_and_services_credit_top_up',
    },
  },
  [ModalEnum.DISCOUNT_VOUCHER_CODE]: {
    component: loadModal(() => import('@/features/purchase/voucher/DiscountVoucherModal')),
    config: { notScrollable: false, title: 'discount_voucher_title' },
  },
  [ModalEnum.MISSING_MSISDN]: {
    component: loadModal(() => import('@/features/login/modals/MissingMSISDNModal')),
    config: { notScrollable: false, withCloseButton: false, title: 'missing_MSISDN_modal_title' },
    launchMode: ReplaceTop,
    opensByItself: true,
  },
  [ModalEnum.SECOND_FA_NOT_MATCH_MSISDN]: {
    component: loadModal(() => import('@/features/login/modals/SecondFANotMatchingMSISDNModal')),
    config: {
      notScrollable: false,
      withCloseButton: false,
      title: 'second_FA_not_match_MSISDN_modal_title',
    },
    launchMode: ReplaceTop,
    opensByItself: true,
  },
  [ModalEnum.RESET_PASSWORD]: {
    component: loadModal(() => import('@/features/products/password/KRTVResetPasswordModal')),
    config: {
      notScrollable: false,
      title: 'reset_password_modal_title',
      scrollViewProps: { keyboardShouldPersistTaps: 'always' },
    },
    launchMode: ReplaceTop,
  },
  [ModalEnum.REPAY_KRTV_TARVO]: {
    component: loadModal(() => import('@/features/subscriptions/repay/RepayKRTVTarvoModal')),
    config: { notScrollable: false, title: 'payment_by_card_modal_title' },
  },
  [ModalEnum.ADDONS_BUY_ACTIVE_PAYMENT]: {
    component: loadModal(() => import('@/features/roaming/purchase/AddOnsBuyActivePaymentModal')),
    config: { notScrollable: false },
  },
};
