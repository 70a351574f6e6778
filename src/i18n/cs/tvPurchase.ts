/**
 * Covers the Czech wording of buying the TV service as a monthly subscription, and of removing a
 * device linked to it. The purchase texts follow the buyer from the benefits page and the plan
 * listing through address and contact forms to a recap, payment and its result. The four stepper
 * labels name the stages service, packages, details and summary, and must be shown in that order.
 * Prices are passed in as {{amount}} already formatted, because no text here adds a currency. The
 * consent text contains an HTML link, so it needs a renderer that understands markup; shown as
 * plain text, its tags would be visible.
 */
const tvPurchase = {
  krtv_purchase_header: 'Nákup Korimo TV',
  krtv_purchase_header_title: 'Korimo TV jako předplatné',
  krtv_purchase_header_subtitle: 'Korimo Tarvo',
  krtv_purchase_header_benefits_header: 'Korimo Tarvo',
  krtv_purchase_header_benefits_sub_header: 'Tarif jako předplatné. Co to je?',
  krtv_purchase_benefit_page_main_header: 'Všechno v jedné aplikaci',
  krtv_purchase_benefit_page_main_sub_header:
    'Nemusíte do prodejny ani volat na zákaznickou linku. Nečekají vás žádné platby navíc.\nVšechno máte v aplikaci k dispozici 24 hodin denně, 7 dní v týdnu.',
  krtv_purchase_benefit_page_back_btn_title: 'Zpět k nákupu',
  krtv_purchase_benefit_page_back_sec_header_1: 'Jen tak dlouho, jak chcete',
  krtv_purchase_benefit_page_back_sec_sub_header_1: 'Předplatné můžete v aplikaci kdykoliv zrušit.',
  krtv_purchase_benefit_page_back_sec_header_2: 'Snadné platby kartou',
  krtv_purchase_benefit_page_back_sec_sub_header_2:
    'Platbu vám každý měsíc automaticky strhneme z karty.',
  krtv_purchase_benefit_page_back_sec_header_3: 'Vše pod kontrolou',
  krtv_purchase_benefit_page_back_sec_sub_header_3:
    'Své předplatné i všechny platby vidíte v aplikaci.',
  krtv_listing_title: 'Vyberte si Korimo TV',
  krtv_listing_sub_title: 'Předplatné můžete v aplikaci kdykoliv zrušit',
  krtv_plan_button: 'Vybrat',
  krtv_plan_recommended_title: 'Doporučujeme',
  krtv_listing_footer_title: 'Váš výběr',
  krtv_listing_footer_sub_title: 'Měsíční cena',
  krtv_listing_footer_button: 'Pokračovat',
  krtv_listing_header_payment_period: 'měsíčně',
  krtv_purchase_checkbox_text:
    'Souhlasím s <a href="https://www.korimo.example/o-korimo/ke-stazeni/predsmluvni-informace/">podmínkami služby</a>. Prohlašuji, že mám bydliště v České republice.',
  residence_address_form_title: 'Adresa bydliště',
  residence_address_form_description: 'Vyplňte prosím adresu, na které bydlíte.',
  residence_contact_data_form_title: 'Kontaktní údaje',
  residence_contact_data_form_description:
    'Vyplňte prosím telefonní číslo, na kterém vás zastihneme.',
  krtv_purchase_header_title_monthly_label: 'měsíčně',
  krtv_purchase_header_for_next_steps: 'Nákup Korimo TV',
  krtv_order_recap_header_headline: 'Souhrn',
  krtv_order_recap_header_sub_headline: 'Vybraná služba',
  krtv_order_recap_header_sub_pdf: 'Souhrn',
  krtv_order_recap_price_monthly: 'měsíčně',
  krtv_purchase_horizontal_stepper_one: 'Služba',
  krtv_purchase_horizontal_stepper_two: 'Balíčky',
  krtv_purchase_horizontal_stepper_three: 'Údaje',
  krtv_purchase_horizontal_stepper_four: 'Souhrn',
  krtv_purchase_order_recap_price_title: 'Cena',
  krtv_purchase_order_recap_price_payment_content: 'Platbu strhneme z vaší uložené karty.',
  krtv_purchase_order_recap_price_payment_modal_cancel_btn_content: 'Zaplatit {{amount}}',
  krtv_purchase_order_recap_price_content: 'První měsíc zaplatíte při dokončení objednávky.',
  krtv_purchase_order_recap_payment_title: 'Platba',
  krtv_purchase_order_recap_monthly_price: 'Měsíční cena',
  krtv_purchase_order_recap_payment_description: 'každý měsíc kartou',
  krtv_purchase_order_recap_payment_price_after: 'Měsíční cena na',
  krtv_purchase_order_recap_payment_price_before: 'Měsíční cena poté',
  krtv_purchase_order_recap_payment_details_title: 'Podrobnosti',
  krtv_purchase_order_recap_payment_details: 'Každý měsíc automaticky strhneme částku {{amount}}.',
  krtv_purchase_order_recap_payment_details_with_discount:
    'Každý měsíc automaticky strhneme částku {{amount}}, a to',
  krtv_purchase_order_recap_payment_details_before_discount:
    'Poté budete měsíčně platit {{amount}}.',
  krtv_purchase_order_recap_success_order_completion_description:
    'Děkujeme za nákup. Užijte si Korimo TV!',
  krtv_purchase_order_recap_success_order_completion_title: 'Objednávka je dokončená',
  krtv_purchase_order_recap_success_order_completion_btn_content: 'Hotovo',
  krtv_purchase_order_recap_failure_order_completion_description:
    'Zkontrolujte zůstatek na kartě a její limity pro elektronické platby.\n\nMůžete také zkusit zaplatit jinou kartou.',
  krtv_purchase_order_recap_failure_order_completion_title: 'Platba se nezdařila',
  krtv_purchase_order_recap_failure_order_completion_btn_content: 'Zkusit znovu',
  krtv_remove_linked_device_title: 'Odebrat zařízení',
  krtv_remove_linked_device_description: 'Opravdu chcete toto zařízení odebrat?',
  krtv_remove_linked_device_btn_content: 'Odebrat zařízení',
  krtv_remove_linked_device_success_title: 'Zařízení je odebrané',
  krtv_remove_linked_device_success_decription:
    'Zařízení můžete kdykoliv znovu přidat, stačí se na něm přihlásit do aplikace Korimo TV.',
  krtv_remove_linked_device_success_description:
    'Zařízení můžete kdykoliv znovu přidat, stačí se na něm přihlásit do aplikace Korimo TV.',
  krtv_remove_linked_device_failure_description:
    'Zařízení se nepodařilo odebrat. Zkuste to prosím znovu.',
  krtv_remove_linked_device_failure_title: 'Ajaj…. něco se nepovedlo!',
  krtv_remove_linked_device_failure_btn_content: 'Zkusit znovua',
};

/**
 * A discounted price takes two sentences with separate amounts. The with_discount text ends in "a
 * to" without a full stop, because the length of the discount must follow it; the before_discount
 * text then gives the later price. With 99 Kč now and 199 Kč later, the first reads "strhneme
 * částku 99 Kč, a to" plus the period, and the second "Poté budete měsíčně platit 199 Kč." The
 * labels work alike: price_after ends in "na" and awaits a period, while price_before announces
 * the price that comes afterwards. Without a discount, payment_details is complete by itself.
 */
export default tvPurchase;
