/**
 * Czech texts for the first run of the app and the journey into a subscription: contact checks,
 * permissions, marketing and cookie consents, the introduction, number transfer, order summary,
 * eSIM activation and discount codes. It also holds the full terms of use for two self-service
 * offerings, stored clause by clause. The values are not all plain sentences: some are sentence
 * fragments, some contain HTML and some are web addresses. A caller therefore has to know the form
 * of an entry before showing it.
 */
const onboarding = {
  onboarding_continue_label: 'Začít',
  onboarding_greeting_text: 'Začínáme',
  onboarding_welcome_text: 'Vítejte v Můj Korimo. Nastavte si aplikaci.',
  onboarding_start_action_label: 'Jdeme na to',
  onboarding_screens_title: 'Můj Korimo',
  onboarding_device_permissions_step_title: 'Oprávnění v zařízení',
  onboarding_marketing_consents_step_title: 'Nabídky na míru',
  onboarding_marketing_consents_step_description:
    'Vyberte si, jaké nabídky od nás chcete dostávat. Rozhodnutí můžete kdykoliv změnit v nastavení aplikace.',
  onboarding_usage_consents_step_title: 'Data o využívání služeb',
  onboarding_usage_data_step_desc:
    'Vaše souhlasy platí ve všech aplikacích a na všech webech Korimo. Co nastavíte tady, bude nastavené všude.',
  onboarding_consents_reading: 'Zjišťujeme, co už máte nastavené: {{done}} z {{total}} služeb.',
  onboarding_consents_saving:
    'Ukládáme vaše nastavení: {{done}} z {{total}} služeb. Můžete pokračovat, jen aplikaci zatím nezavírejte.',
  onboarding_congratulations_title: 'Gratulujeme!',
  onboarding_congratulations_sub_title: 'Vše je hotovo. Ať vám aplikace dobře slouží.',
  terms_and_conditions_agree_title: 'Souhlasím',
  terms_and_conditions_continue_button: 'Pokračovat',
  terms_and_conditions_hyperlink_text: 'Podmínky používání',
  privacy_policy_hyperlink_text: 'zásady ochrany osobních údajů',
  onboarding_link_privacy_policy:
    'https://www.korimo.example/o-korimo/ke-stazeni/ochrana-soukromi/prohlaseni-o-ochrane-osobnich-udaju1/',
  onboarding_link_terms_and_conditions:
    'https://www.korimo.example/o-korimo/ke-stazeni/obchodni-podminky/',
  onboarding_step_intro_title: 'Máme správně vaše kontaktní údaje?',
  onboarding_step_contact_bold_description: 'Díky nim vám neunikne žádná důležitá zpráva.',
  onboarding_step_contact_email: 'E-mail: {{email}}',
  onboarding_step_contact_phone: 'Telefon: {{phone}}',
  onboarding_step_contact_empty: 'neuvedeno',
  onboarding_step_contact_no_contact: 'Zatím na vás nemáme žádný kontakt.',
  onboarding_step_fill_out_missing_contacts: 'Doplňte prosím chybějící údaje.',
  onboarding_step_button_fill_out_contacts: 'Doplnit údaje',
  onboarding_step_is_contact_info_correct: 'Jsou tyto údaje správné?',
  onboarding_step_button_contact_info_is_correct: 'Ano, jsou správné',
  onboarding_step_button_contact_info_is_not_correct: 'Ne, chci je změnit',
  onboarding_step_contact_edit_phone: 'Změnit telefonní číslo',
  onboarding_step_contact_edit_email: 'Změnit e-mail',
  onboarding_step_editing_step_nr: 'Krok {{step}} z 2',
  onboarding_step_button_confirm_contact: 'Potvrdit kontakt',
  onboarding_step_button_edit_contact: 'Upravit kontakt',
  onboarding_step_button_continue: 'Pokračovat',
  onboarding_step_contact_modal_provide_phone: 'Zadejte své telefonní číslo',
  onboarding_step_contact_modal_number_needs_verification:
    'Na toto číslo vám pošleme SMS s ověřovacím kódem.',
  onboarding_step_contact_modal_provide_phone_code:
    'Zadejte ověřovací kód, který jsme vám právě zaslali na telefonní číslo {{phone}}',
  onboarding_step_contact_modal_resend_phone_code: 'Poslat kód znovu',
  onboarding_step_contact_modal_phone_is_verified: 'Telefonní číslo je ověřené.',
  onboarding_step_verify_email_modal_1_title: 'Ověření e-mailu',
  onboarding_step_contact_modal_provide_email: 'Zadejte svou e-mailovou adresu',
  onboarding_step_contact_modal_email_needs_verification:
    'Na tuto adresu vám pošleme ověřovací odkaz.',
  onboarding_step_verify_email_modal_2_title: 'Podívejte se do e-mailu',
  onboarding_step_contact_modal_click_link:
    'Klepněte prosím na ověřovací odkaz, který jsme právě poslali do vaší e-mailové schránky {{email}}.',
  onboarding_step_verification_code_modal_title: 'Ověřovací kód',
  onboarding_step_contact_fill_in_email: 'Vyplňte e-mail',
  onboarding_step_contact_fill_in_phone: 'Vyplňte telefonní číslo',
  onboarding_step_contact_modal_generic_error: 'Kód není správný, zkuste to prosím znovu.',
  onboarding_step_button_ok: 'OK',
  onboarding_step_button_edit: 'Upravit',
  onboarding_step_button_skip: 'Přeskočit',
  onboarding_actualize_contacts_modal_title: 'Aktualizace kontaktních údajů',
  onboarding_actualize_contacts_title_enter: 'Zadejte své aktuální kontaktní údaje',
  onboarding_actualize_contacts_title_confirm: 'Potvrďte své kontaktní údaje',
  onboarding_actualize_contacts_button: 'Aktualizovat',
  onboarding_actualize_contacts_button_again: 'Aktualizovat znovu',
  onboarding_cookies_title: 'Cookies',
  onboarding_cookies_button: 'Rozumím',
  onboarding_cookies_step_title: 'Používání cookies v aplikaci Můj Korimo',
  onboarding_cookies_text1:
    'Cookies jsou malé soubory, které si aplikace ukládá ve vašem telefonu. Pamatují si vaše nastavení a pomáhají nám zjistit, co v aplikaci funguje dobře a co ne.',
  onboarding_cookies_text2:
    'Bez funkčních cookies se aplikace neobejde. Díky nim se můžete přihlásit a aplikace si pamatuje jazyk, který jste si vybrali.',
  onboarding_cookies_text3:
    'S vaším souhlasem používáme i analytické cookies. Ukazují nám, jak lidé aplikaci používají, abychom ji mohli dál zlepšovat.',
  onboarding_cookies_text4:
    'S vaším souhlasem používáme také marketingové cookies. Pomáhají nám ukazovat vám nabídky, které se vám mohou hodit, a\u00a0to i na jiných webech.',
  onboarding_cookies_text5: 'Své rozhodnutí můžete kdykoliv změnit v nastavení aplikace.',
  onboarding_cookies_urlsText:
    'Více o ochraně soukromí ve společnosti Korimo naleznete %1$s, a to včetně informací o %1$s.',
  onboarding_cookies_urlsText_text1: 'zde',
  onboarding_cookies_urlsText_link1:
    'https://www.korimo.example/o-korimo/ke-stazeni/ochrana-soukromi/prohlaseni-o-ochrane-osobnich-udaju1/',
  onboarding_cookies_urlsText_text2: 'cookies obecně',
  onboarding_cookies_urlsText_link2:
    'https://www.korimo.example/o-korimo/ke-stazeni/ochrana-soukromi/',
  onboarding_optins_step_title: 'Vaše souhlasy',
  onboarding_optins_step_subtitle: 'Vyberte si, o čem od nás chcete vědět',
  onboarding_optins_step_body:
    'Každý souhlas je dobrovolný a můžete ho kdykoliv odvolat. Vaše služby budou fungovat stejně i bez něj.',
  onboarding_optins_step_info_number: 'Souhlasy platí pro číslo, pod kterým jste přihlášeni.',
  general_disagree_button: 'Nesouhlasím',
  general_agree_button: 'Souhlasím',
  onboarding_biometrics_step_title: 'Biometrické přihlášení',
  onboarding_biometrics_step_description: 'Jednoduché přihlášení do aplikace.',
  onboarding_permanent_login_step_title: 'Trvalé přihlášení',
  onboarding_permanent_login_step_description:
    'Chcete zapnout trvalé přihlášení a mít Můj Korimo v telefonu vždy po ruce?',
  onboarding_step_button_skip_permanent_login: 'Teď ne',
  onboarding_permissions_location_title: 'Poloha',
  onboarding_permissions_location_body:
    'Ukážeme vám nejbližší prodejny a poznáme, ve které zemi využíváte roaming.',
  onboarding_permissions_location_body_ios:
    'Ukážeme vám nejbližší prodejny a poznáme, ve které zemi využíváte roaming. Polohu zjišťujeme, jen když máte aplikaci otevřenou.',
  onboarding_push_step_title: 'Oznámení',
  onboarding_push_step_description: 'Oznámení vám budeme posílat přímo do telefonu.',
  onboarding_contacts_step_title: 'Kontakty',
  onboarding_contacts_step_description:
    'Na některých místech vám aplikace bude napovídat z vašich kontaktů.',
  onboarding_permissions_phone_title: 'Telefon',
  onboarding_permissions_phone_body: 'Na zákaznickou linku se dovoláte přímo z aplikace.',
  onboarding_permissions_camera_title: 'Fotoaparát',
  onboarding_permissions_camera_body: 'Kód stačí naskenovat, nemusíte ho opisovat.',
  onboarding_permissions_network_title: 'Síť',
  onboarding_permissions_network_body: 'Údaje o vašem připojení nám pomáhají zlepšovat síť.',
  onboarding_korimo_offers_title: 'Chcete od Korimo dostávat nabídky „na míru“?',
  onboarding_korimo_offers_body:
    'Pokud souhlasíte, budeme pro vás vybírat nabídky podle toho, jaké služby máte a jak je používáte. Pošleme vám je v SMS, e-mailem nebo jako oznámení v aplikaci, případně vám zavoláme. Souhlas můžete kdykoliv odvolat v nastavení aplikace.',
  onboarding_services_title: 'Využívání služeb',
  onboarding_services_body:
    'Pokud souhlasíte, budeme vyhodnocovat, jak naše služby používáte: kolik voláte, píšete a surfujete a kde vám naše síť slouží nejlépe. Pomáhá nám to plánovat síť a chystat tarify, které vám dávají smysl. Obsah vašich hovorů a zpráv nikdy nezkoumáme.',
  onboarding_partners_offers_title: 'Chcete, abychom vám ukazovali nabídky vybraných partnerů?',
  onboarding_partners_offers_body:
    'Pokud souhlasíte, čas od času vám dáme vědět o zajímavé nabídce našich partnerů, třeba o slevě v obchodě nebo na výlet. Pošleme vám ji sami a vaše kontaktní údaje partnerům nepředáme. Souhlas můžete kdykoliv odvolat v nastavení aplikace.',
  onboarding_targeted_advertising_title: 'Cílená reklama',
  onboarding_targeted_advertising_body:
    'Pokud souhlasíte, použijeme údaje o vašich službách a zájmech k výběru reklam, které uvidíte v našich aplikacích a na jiných webech. Nebude jich víc, jen vám budou lépe odpovídat. Souhlas můžete kdykoliv odvolat v nastavení aplikace.',
  onboarding_personalisation_title: 'Personalizace',
  onboarding_targeted_personalisation_body:
    'Pokud souhlasíte, přizpůsobíme vám naše aplikace a weby. Funkce a služby, které používáte nejčastěji, budete mít po ruce a ukážeme vám jen tipy, které se vám mohou hodit. Souhlas můžete kdykoliv odvolat v nastavení aplikace.',
  onboarding_marketing_confirm_button: 'Potvrdit nastavení',
  onboarding_optins_personal_offers_title: 'Nabídky přímo pro vás',
  onboarding_optins_personal_offers_subtitle: 'Vybereme je podle vašich služeb',
  onboarding_optins_personal_offers_text1:
    'Souhlasím s tím, aby Korimo používalo údaje o mých službách a o tom, jak je využívám, k přípravě nabídek pro mě a posílalo mi je v SMS, e-mailem nebo v aplikaci. \nSouhlas mohu kdykoliv odvolat.',
  onboarding_optins_partner_offers_title: 'Nabídky našich partnerů',
  onboarding_optins_partner_offers_subtitle: 'Slevy a výhody i mimo naše služby',
  onboarding_optins_partner_offers_text:
    'Souhlasím s tím, aby mi Korimo posílalo nabídky vybraných partnerů v SMS, e-mailem nebo v aplikaci. Moje kontaktní údaje jim nepředá. Souhlas mohu kdykoliv odvolat.',
  onboarding_optins_web_title: 'Web a aplikace na míru',
  onboarding_optins_web_text1:
    'Souhlasím s tím, aby Korimo přizpůsobovalo obsah aplikace Korimo Tarvo a webové samoobsluhy Můj Korimo tomu, jak je používám. Souhlas mohu kdykoliv odvolat.',
  onboarding_optins_further_info: 'Více informací naleznete %1$s.',
  onboarding_optins_further_info_text1: 'zde',
  onboarding_optins_further_info_link1:
    'https://www.korimo.example/o-korimo/ke-stazeni/ochrana-soukromi/',
  terms_and_conditions_title: 'Podmínky používání aplikace',
  terms_conditions_content_header: 'Podmínky používání samoobsluhy Korimo Tarvo',
  terms_and_conditions_title_with_cookies: 'Podmínky používání a cookies',
  terms_and_conditions_description: 'Používáním aplikace Korimo Tarvo souhlasíte\u00a0s%1$s.',
  terms_and_conditions_description_text1: 'podmínkami používání aplikace',
  terms_and_conditions_small_description: 'Můžete si také přečíst naše aktualizované %1$s.',
  terms_and_conditions_small_description_text1: 'zásady ochrany osobních\u00a0údajů',
  terms_and_conditions_button: 'Souhlasit a pokračovat',
  terms_and_conditions_with_cookies_desc:
    'Aplikace Korimo Tarvo potřebuje ke svému fungování na tomto zařízení funkční cookies. K analytickým ani marketingovým účelům cookies nepoužíváme.',
  qma12_terms_and_conditions_description:
    'Používáním aplikace <b>{{appName}}</b> souhlasíte s <a href="terms">podmínkami používání aplikace</a>.<br /><br />Můžete si také přečíst naše aktualizované <a href="policy">Zásady ochrany osobních údajů</a>.',
  qma12_terms_and_conditions_with_cookies_desc:
    '<br /><br />Aplikace {{appName}} potřebuje ke svému fungování na tomto zařízení funkční cookies. K analytickým ani marketingovým účelům cookies nepoužíváme.',
  cookies_agreement_title: 'Korimo Cookies',
  cookies_agreement_description:
    'Aby naše aplikace dobře fungovala, rádi bychom používali různé druhy cookies. Klepnutím na Povolit vše nám na tomto zařízení povolíte cookies pro funkční, analytické a marketingové účely. Když klepnete na Podrobné nastavení, sami určíte, co nám povolíte.',
  cookies_agreement_secondary_button: 'Podrobné nastavení',
  cookies_agreement_accept_all_btn: 'Povolit vše',
  cookies_agreement_accept_necessary_btn: 'Povolit nezbytné',
  cookies_agreement_more_info: 'Více o ochraně soukromí',
  explanatory_screen_step0_title_part1: 'Seznamte se s Korimo Tarvo. ',
  explanatory_screen_step0_title_part2: 'Bez smlouvy, ',
  explanatory_screen_step0_title_part3: 'bez papírování, všechno v aplikaci.',
  explanatory_screen_step0_subtitle_unbound: 'Bez závazku',
  explanatory_screen_step0_subtitle_freedom: 'Naprostá svoboda',
  explanatory_screen_step0_description_unbound: 'Předplatné můžete kdykoliv zrušit.',
  explanatory_screen_step0_description_freedom:
    'Odjíždíte nebo si dáváte pauzu? Předplatné jednoduše pozastavte.',
  new_sim_modal_title: 'Telefonní číslo',
  new_sim_modal_tabs_title: 'Chcete nové telefonní číslo?',
  new_sim_modal_tabs_first_tab: 'Ano',
  new_sim_modal_tabs_second_tab: 'Ne',
  new_sim_modal_tabs_first_tab_content_title: 'Dostanete nové číslo.',
  new_sim_modal_tabs_first_tab_content_sub_title: 'Pošleme vám SIM kartu s novým číslem.',
  new_sim_modal_tabs_second_tab_content_title: 'Vaše číslo',
  new_sim_modal_tabs_second_tab_content_sub_title:
    'Do Korimo ho přeneseme automaticky a bez starostí.',
  phone_number_input_label: 'Vaše současné číslo',
  phone_number_helper_text: 'Ve tvaru 777777777',
  code_input_label: 'Přenosový kód',
  code_number_helper_text: 'Kód získáte od svého stávajícího operátora',
  date_input_label: 'Datum přenosu',
  date_helper_text: 'Vyberte datum přenosu svého čísla',
  phone_number_input_error_text: 'Vyplňte své telefonní číslo ve formátu 777777777.',
  code_more_14_input_error_text: 'Neplatný kód. Ujistěte se, že zadáváte 14místný číselný kód.',
  code_input_error_text: 'Neplatný kód. Ujistěte se, že zadáváte správný kód.',
  new_sim_modal_tabs_second_tab_code_tool_tip:
    'Přenosový kód je 14místné číslo, které potřebujeme k přenosu vašeho čísla od stávajícího operátora. Dostanete ho, když u něj vypovíte smlouvu nebo požádáte o přenos čísla. Obvykle přijde e-mailem nebo v SMS a někdy ho najdete i v samoobsluze operátora. Pokud ho nemůžete najít, zkuste ve svých zprávách vyhledat „ČVOP“ nebo „přenos čísla“, případně zavolejte na zákaznickou linku stávajícího operátora.',
  new_sim_modal_btn: 'Pokračovat',
  intro_screen_step0_title_part1: 'Vítejte v předplatném Korimo Tarvo. ',
  intro_screen_step0_title_part2: 'Buďte flexibilní, ',
  intro_screen_step0_title_part3: 'z aplikace zvládnete všechno, ať jste kdekoliv.',
  intro_screen_step0_subtitle_unbound: 'Bez závazků',
  intro_screen_step0_subtitle_freedom: 'Vše pod kontrolou',
  intro_screen_step0_description_unbound:
    'Nemusíte podepisovat žádnou smlouvu. Všechno vyřídíte přímo v aplikaci.',
  intro_screen_step0_description_freedom:
    'Víte, že předplatné nějakou dobu nevyužijete? Můžete si ho pozastavit.',
  intro_screen_login_btn_part0: 'Už máte tarif Korimo Tarvo? ',
  intro_screen_login_btn_part1: 'Přihlaste se',
  intro_screen_buy_tarrif: 'Koupit předplatné',
  existing_credentials_modal_header_part1: 'Přihlaste se prosím do ',
  existing_credentials_modal_header_part2: 'Korimo Tarvo ',
  existing_credentials_modal_header_part3: 'správným e-mailem',
  existing_credentials_modal_info: 'Zadali jste přihlašovací údaje\npro aplikaci Můj Korimo.',
  is_large_account_modal_info:
    'Ke svému zákaznickému účtu se dostanete ve webové samoobsluze Můj Korimo.',
  intro_screen_buy_tariff: 'Koupit předplatné',
  intro_screen_order_recap_title: 'Souhrn objednávky',
  intro_screen_order_recap_sub_title: 'Už to skoro máme!',
  intro_screen_order_recap_sub_pdf_title: 'Souhrn',
  intro_screen_order_recap_subscription_basic_title: 'Neomezený Basic Tarvo',
  intro_screen_order_recap_subscription_super_title: 'Neomezený Super Tarvo',
  intro_screen_order_recap_subscription_premium_title: 'Neomezený Premium 5G Tarvo',
  intro_screen_order_recap_delivery_way_post: 'Česká pošta',
  intro_screen_order_recap_delivery_way_messenger: 'Kurýrní služba',
  intro_screen_order_recap_new_phone_number: 'Nové telefonní číslo',
  intro_screen_order_recap_existing_phone_number: 'Současné telefonní číslo',
  intro_screen_order_price_modal_tile: 'Cena',
  intro_screen_order_price_modal_tariff_price_title: 'Měsíční platba',
  intro_screen_order_price_modal_tariff_price_alteration_title: 'Měsíční platba za',
  intro_screen_order_price_modal_tariff_price_after_alteration_title: 'Měsíční platba poté',
  intro_screen_order_price_modal_refunded_price_title: 'Vratná ověřovací platba',
  intro_screen_order_price_modal_button_tile: 'Dokončit objednávku',
  intro_screen_order_price_modal_footer_text:
    'Služba se spustí automaticky, jakmile aktivujete novou SIM kartu.',
  one_czk_confirmation_modal_title: 'Informace o platbě',
  one_czk_confirmation_modal_content_title: 'Zadejte platební kartu',
  one_czk_confirmation_modal_first_content:
    'Potřebujeme ověřit platnost vaší platební karty. Provedeme proto ověřovací platbu 1\u00a0Kč, kterou vám automaticky vrátíme.',
  one_czk_confirmation_modal_second_content:
    'Později automaticky strhneme částku {{amount}} každý měsíc.',
  one_czk_confirmation_modal_btn: 'Nastavit kartu',
  CodeInvalidException: 'Kód není správný, zkuste to prosím znovu.',
  INTERNAL_ERROR: 'Ajaj… Něco se nepovedlo! Zkuste to prosím později.',
  esim_activation_main_title: 'eSIM je již na cestě',
  esim_activation_first_desc:
    'Může chvíli trvat, než eSIM dorazí do vašeho telefonu. Počkejte prosím a pak postupujte podle pokynů v oznámení, které vám pošleme.',
  esim_activation_cta: 'OK',
  intro_screen_order_recap_delivery_way_esim: 'eSIM přímo do telefonu',
  discount_voucher_title: 'Přidat slevový kód',
  discount_voucher_label: 'Zadejte slevový kód',
  discount_voucher_input: 'Slevový kód',
  discount_voucher_error_was_apply: 'Slevový kód už jste použili.',
  discount_voucher_error_wrong_format: 'Slevový kód nemá správný formát.',
  discount_voucher_applay_button: 'Použít',
  discount_voucher_error_invalid: 'Kód není platný.',
  discount_voucher_is_valid: 'Kód je platný.',
  discount_voucher_discount_remove: 'Odebrat',
  discount_voucher_discount_title: 'Sleva',
  discount_voucher_discount_update: 'Změnit',
  discount_voucher_error_expired: 'Slevový kód již není platný.',
  qma_terms_conditions_title: 'Podmínky používání',
  qma_terms_conditions_content_header: 'Podmínky používání samoobsluhy Můj Korimo',
  qma_terms_and_conditions_general: 'I. Obecné',
  qma_terms_and_conditions_general_1:
    '1. Tyto podmínky vysvětlují, jak můžete používat samoobsluhu Můj Korimo, tedy webovou samoobsluhu na www.korimo.example a mobilní aplikaci Můj Korimo. Samoobsluhu provozujeme my, Korimo, operátor, se kterým máte uzavřenou smlouvu o poskytování služeb elektronických komunikací. Naše úplné identifikační a kontaktní údaje najdete ve své smlouvě a na www.korimo.example.',
  qma_terms_and_conditions_general_2:
    '2. V samoobsluze uvidíte svá vyúčtování a spotřebu, můžete platit, dobíjet kredit, měnit služby, objednávat nové a spravovat údaje svého účtu. Co přesně v ní najdete, záleží na tom, jaké služby u nás máte, jaká máte přístupová práva a zda používáte web, nebo aplikaci.',
  qma_terms_and_conditions_general_3:
    '3. Aplikaci si můžete stáhnout z obchodů Google Play, App Store a Huawei AppGallery. Odjinud ji prosím neinstalujte, nemusela by být od nás. Aplikaci si pravidelně aktualizujte: správné fungování můžeme zaručit jen u nejnovější verze a někdy vás můžeme o aktualizaci požádat, než budete pokračovat.',
  qma_terms_and_conditions_general_4:
    '4. Samoobsluha je zdarma. K jejímu používání potřebujete připojení k internetu, které účtujeme podle vašeho tarifu a v zahraničí podle ceníku roamingu. Služby, které si v samoobsluze objednáte nebo změníte, stojí tolik, kolik vám ukážeme před potvrzením objednávky.',
  qma_terms_and_conditions_general_5:
    '5. Používáním samoobsluhy s těmito podmínkami souhlasíte. Pokud s nimi nesouhlasíte, samoobsluhu prosím nepoužívejte. Rádi vám pomůžeme na zákaznické lince nebo v kterékoliv naší prodejně.',
  qma_terms_and_conditions_general_6:
    '6. Tyto podmínky doplňují smlouvu, kterou s námi máte, naše všeobecné podmínky a ceník. Pokud by se od sebe lišily, má přednost smlouva, po ní všeobecné podmínky a ceník a teprve potom tyto podmínky.',
  qma_terms_and_conditions_access: 'II. Přístup a hesla',
  qma_terms_and_conditions_access_1:
    '1. Co v samoobsluze uvidíte a co v ní můžete dělat, záleží na tom, jak se přihlásíte:',
  qma_terms_and_conditions_access_1_1:
    '1.1. E-mailem a heslem se přihlásíte ke svému Korimo účtu a spravujete všechny služby, které k němu máte připojené.',
  qma_terms_and_conditions_access_1_2:
    '1.2. Číslem služby a heslem se přihlásíte ke správě jednoho konkrétního čísla, jeho spotřeby, nastavení a balíčků.',
  qma_terms_and_conditions_access_1_3:
    '1.3. Číslem plátce a administrátorským heslem se přihlásíte ke správě celého zákaznického účtu včetně vyúčtování v PDF, smluv a dalších uživatelů.',
  qma_terms_and_conditions_access_1_4:
    '1.4. U některých kroků vás požádáme o potvrzení totožnosti kódem, který vám pošleme na kontaktní telefon nebo e-mail. Kód platí jen jednou a jen krátkou dobu.',
  qma_terms_and_conditions_access_1_5:
    '1.5. V aplikaci si můžete zapnout přihlašování otiskem prstu nebo obličejem. Ověření provádí přímo váš telefon: otisk prstu ani snímek obličeje se k nám nikdy nedostanou. Tímto způsobem aplikaci otevře každý, jehož otisk nebo obličej máte v telefonu uložený.',
  qma_terms_and_conditions_access_2:
    '2. Chraňte své přihlašovací údaje, aby je nikdo nemohl zneužít:',
  qma_terms_and_conditions_access_2_1:
    '2.1. Zvolte si heslo, které se nedá snadno uhodnout a které nepoužíváte nikde jinde.',
  qma_terms_and_conditions_access_2_2:
    '2.2. Heslo ani ověřovací kódy nikomu neříkejte. My se vás na heslo do samoobsluhy nikdy nezeptáme po telefonu, v SMS ani e-mailem.',
  qma_terms_and_conditions_access_2_3:
    '2.3. Telefon si zamykejte a na cizím zařízení se ze samoobsluhy vždy odhlaste.',
  qma_terms_and_conditions_access_2_4:
    '2.4. Když ztratíte telefon nebo SIM kartu nebo máte podezření, že vaše heslo zná někdo jiný, heslo si změňte a hned nám zavolejte na zákaznickou linku. Přístup do samoobsluhy pak můžeme zablokovat.',
  qma_terms_and_conditions_access_3:
    '3. Vše, co se v samoobsluze stane pod vašimi přihlašovacími údaji, považujeme za vaše jednání, ledaže jste nám už nahlásili jejich zneužití nebo jsme zneužití zavinili my. Po několika chybných heslech za sebou můžeme přihlášení z bezpečnostních důvodů zablokovat. Přístup si obnovíte pomocí funkce zapomenutého hesla, na zákaznické lince nebo v prodejně.',
  qma_terms_and_conditions_billing: 'III. Vyúčtování',
  qma_terms_and_conditions_billing_1:
    '1. V samoobsluze najdete aktuální i předchozí vyúčtování a přehled plateb, které jsme od vás přijali. O novém vyúčtování vám dáme vědět v SMS, e-mailem nebo v aplikaci, podle toho, jak to máte nastavené. Pro zobrazení vyúčtování v PDF se potřebujete přihlásit administrátorským heslem.',
  qma_terms_and_conditions_billing_2:
    '2. Pokud si myslíte, že je ve vyúčtování chyba, můžete ho reklamovat na zákaznické lince, písemně nebo v prodejně. Lhůty pro reklamaci stanoví zákon a naše všeobecné podmínky. Vyúčtování prosím zaplaťte včas, i když jste podali reklamaci. Pokud budete mít pravdu, přeplacenou částku vám vrátíme.',
  qma_terms_and_conditions_payments: 'IV. Placení vyúčtování',
  qma_terms_and_conditions_payments_1:
    '1. Vyúčtování můžete v samoobsluze zaplatit platební kartou nebo si z něj zkopírovat platební údaje do internetového bankovnictví. Při platbě kartou zadáváte údaje o kartě na zabezpečené stránce platební brány. Celé číslo karty nevidíme ani neukládáme.',
  qma_terms_and_conditions_payments_2:
    '2. Vyúčtování je zaplacené, jakmile celá částka dorazí na náš účet se správným variabilním symbolem. V samoobsluze se platba může ukázat s určitým zpožděním. Pokud zaplatíte jen část, zbytek připočteme k dalšímu vyúčtování; do té doby ho stále dlužíte.',
  qma_terms_and_conditions_payments_3:
    '3. Pokud nemůžete zaplatit včas, samoobsluha vám může nabídnout pozdější splatnost. Nové datum uvidíte, než ho potvrdíte. Když nezaplatíte ani do něj, budeme postupovat stejně jako u každého jiného nezaplaceného vyúčtování podle všeobecných podmínek.',
  qma_terms_and_conditions_prepaid: 'V. Placení předplacených služeb',
  qma_terms_and_conditions_prepaid_1:
    '1. V samoobsluze můžete dobít kredit svému číslu i jinému předplacenému číslu v naší síti. Před zaplacením si prosím zkontrolujte číslo i částku: připsaný kredit už nemůžeme vzít zpět ani převést na jiné číslo.',
  qma_terms_and_conditions_prepaid_2:
    '2. Pokud nechcete kredit hlídat, můžete si nastavit automatické dobíjení:',
  qma_terms_and_conditions_prepaid_2_1:
    '2.1. Vyberete si částku a to, kdy máme dobíjet: pravidelně v určitý den, nebo pokaždé, když kredit klesne pod určitou hranici.',
  qma_terms_and_conditions_prepaid_2_2:
    '2.2. Uložením platební karty a potvrzením nastavení souhlasíte s tím, že vám můžeme zvolenou částku z karty strhávat opakovaně a nebudeme se pokaždé ptát.',
  qma_terms_and_conditions_prepaid_2_3:
    '2.3. O každém dobití vám dáme vědět. Pokud se platba nezdaří, kredit nedobijeme a napíšeme vám i o tom.',
  qma_terms_and_conditions_prepaid_2_4:
    '2.4. Automatické dobíjení můžete v samoobsluze kdykoliv změnit nebo vypnout. Změna platí od nejbližšího dalšího dobití.',
  qma_terms_and_conditions_activation: 'VI. Aktivace a změna služeb Korimo Tarvo',
  qma_terms_and_conditions_activation_1:
    '1. Korimo Tarvo je digitální předplatné, které si objednáte, platíte a spravujete online. Před dokončením objednávky vám ukážeme souhrn s tarifem, cenou, případnou slevou a způsobem doručení a k němu smluvní dokumenty. Pečlivě si je prosím projděte.',
  qma_terms_and_conditions_activation_2:
    '2. Při objednávce zadáte platební kartu. Její platnost ověříme platbou 1 Kč, kterou vám automaticky vrátíme. Měsíční cenu předplatného pak budeme strhávat ze stejné karty, dokud kartu nezměníte nebo předplatné nezrušíte.',
  qma_terms_and_conditions_activation_3:
    '3. Smlouva je uzavřená, jakmile vám objednávku potvrdíme e-mailem. Služba se spustí, když aktivujete novou SIM kartu nebo eSIM. Pokud si k nám přenášíte číslo od jiného operátora, začne fungovat v den přenosu.',
  qma_terms_and_conditions_activation_4:
    '4. Jste-li spotřebitel, můžete od smlouvy uzavřené online odstoupit do 14 dnů bez udání důvodu. Pokud jste na vlastní žádost začali službu už využívat, zaplatíte jen její poměrnou část.',
  qma_terms_and_conditions_activation_5:
    '5. Tarif si můžete v samoobsluze změnit. Před potvrzením změny vám ukážeme novou cenu a den, od kterého nový tarif platí. Pokud změnu nepůjde provést, třeba proto, že už jiná probíhá, dáme vám vědět a současný tarif vám zůstane.',
  qma_terms_and_conditions_activation_6:
    '6. Předplatné můžete v samoobsluze pozastavit nebo zrušit. Ukážeme vám, od kdy bude pozastavené nebo kdy skončí a co se stane s vaším číslem. Předplatné, které už máte zaplacené, můžete využívat až do konce zaplaceného období.',
  qma_terms_and_conditions_spending:
    'VII. Aktuální útrata a spotřeba, nastavení vyúčtování a limitů',
  qma_terms_and_conditions_spending_1:
    '1. Aktuální útrata a spotřeba v samoobsluze jsou jen informativní. Údaje o hovorech, zprávách a datech přicházejí se zpožděním, u služeb využitých v zahraničí i několikadenním. Rozhodující je částka na vyúčtování.',
  qma_terms_and_conditions_spending_2:
    '2. Můžete si nastavit, jak vám máme vyúčtování posílat a jak má být podrobné. Změna platí od příštího vyúčtování. Některé možnosti mohou být zpoplatněné; v tom případě cenu uvidíte ještě před potvrzením.',
  qma_terms_and_conditions_spending_3:
    '3. U některých služeb si můžete nastavit limit útraty. Když se k němu přiblížíte nebo ho dosáhnete, dáme vám vědět a placené služby můžeme omezit. Protože údaje o spotřebě přicházejí se zpožděním, útrata může limit i přesáhnout. Služby, které jste využili, je třeba zaplatit.',
  qma_terms_and_conditions_services: 'VIII. Nastavení služeb',
  qma_terms_and_conditions_services_1:
    '1. V samoobsluze si můžete zapínat a vypínat služby a balíčky, například datové balíčky, roaming, hlasovou schránku nebo blokování placených služeb. U každé služby najdete její popis a cenu.',
  qma_terms_and_conditions_services_2:
    '2. Potvrzením objednávky nebo změny služby nás žádáte o její provedení a souhlasíte s cenou. Změnu obvykle provedeme během několika minut; pokud bude trvat déle nebo začne platit až od určitého dne, dáme vám vědět.',
  qma_terms_and_conditions_services_3:
    '3. Některé balíčky se automaticky obnovují, dokud je nevypnete. Jestli se balíček obnovuje, kdy a za kolik, najdete v jeho podrobnostech. Když ho vypnete, můžete jeho zbytek využít do konce aktuálního období.',
  qma_terms_and_conditions_services_4:
    '4. Některé služby nemusí jít kombinovat nebo jsou dostupné jen k určitým tarifům. Pokud nová služba nahradí jinou, kterou už máte, řekneme vám to před potvrzením objednávky.',
  qma_terms_and_conditions_services_5:
    '5. Když SIM kartu ztratíte nebo vám ji někdo ukradne, hned ji v samoobsluze zablokujte nebo zavolejte na zákaznickou linku. V samoobsluze si také můžete objednat náhradní SIM kartu nebo přejít na eSIM. Jakmile novou SIM aktivujete, stará přestane fungovat.',
  qma_terms_and_conditions_services_6:
    '6. Za volbu správného nastavení odpovídáte vy. Pokud si nejste jisti, co které nastavení dělá, zeptejte se nás před změnou na zákaznické lince nebo v prodejně.',
  qma_terms_and_conditions_contract:
    'IX. Nastavení smlouvy a uzavření smlouvy o zvýhodněných podmínkách',
  qma_terms_and_conditions_contract_1:
    '1. V samoobsluze si můžete prohlížet své smlouvy, měnit je a uzavírat nové. Patří mezi ně i smlouvy o zvýhodněných podmínkách, ve kterých se zavážete využívat naše služby po určitou dobu a získáte za to slevu na tarif nebo telefon.',
  qma_terms_and_conditions_contract_2:
    '2. Uzavírat a měnit smlouvy může jen zákazník nebo osoba, kterou k tomu zmocnil. Potvrzením smlouvy v samoobsluze prohlašujete, že toto oprávnění máte.',
  qma_terms_and_conditions_contract_3:
    '3. Před uzavřením smlouvy dostanete její úplné znění, shrnutí a cenu. Smlouvu uzavřete potvrzením v samoobsluze; můžeme vás přitom požádat i o ověřovací kód. Takto uzavřená smlouva platí stejně jako smlouva podepsaná na papíře.',
  qma_terms_and_conditions_contract_4:
    '4. Uzavřenou smlouvu vám pošleme na e-mail a najdete ji i v samoobsluze. Uložte si ji prosím: až vám u nás smlouva skončí, nemusí být možné se přihlásit.',
  qma_terms_and_conditions_contract_5:
    '5. Jste-li spotřebitel, můžete od smlouvy uzavřené v samoobsluze do 14 dnů odstoupit bez udání důvodu. Formulář pro odstoupení najdete na www.korimo.example. Pokud jste ke smlouvě dostali telefon nebo jiné zařízení, bude potřeba nám ho vrátit.',
  qma_terms_and_conditions_contract_6:
    '6. Pokud smlouvu o zvýhodněných podmínkách ukončíte předčasně, můžeme po vás chtít vrácení části výhody, kterou jste získali. Kolik by to bylo, najdete ve smlouvě a před vaším rozhodnutím vám to rádi spočítáme.',
  qma_terms_and_conditions_privacy: 'X. Ochrana vašeho soukromí ve webové samoobsluze a aplikaci',
  qma_terms_and_conditions_privacy_1_1: '1. Kdo se stará o vaše osobní údaje',
  qma_terms_and_conditions_privacy_1_2:
    'Správcem osobních údajů, které v samoobsluze zpracováváme, jsme my, Korimo. S dotazy se můžete obrátit na našeho pověřence pro ochranu osobních údajů na adrese osobni-udaje@korimo.example.',
  qma_terms_and_conditions_privacy_1_3:
    'Tato část popisuje jen to, co je zvláštní pro samoobsluhu. O tom, jak s osobními údaji zacházíme obecně a jaká máte práva, si můžete přečíst %1$s.',
  qma_terms_and_conditions_privacy_1_3_text1: 'zde',
  qma_terms_and_conditions_privacy_2_1: '2. Jaké údaje zpracováváme',
  qma_terms_and_conditions_privacy_2_2: 'Když samoobsluhu používáte, zpracováváme:',
  qma_terms_and_conditions_privacy_2_2_a:
    'a) vaše identifikační a kontaktní údaje, například jméno, adresu, telefonní číslo a e-mail, a přihlašovací údaje;',
  qma_terms_and_conditions_privacy_2_2_b:
    'b) údaje o vašich službách, například o tarifu, spotřebě, vyúčtováních, platbách a objednávkách;',
  qma_terms_and_conditions_privacy_2_2_c:
    'c) údaje o vašem zařízení a o používání samoobsluhy, například model telefonu, verzi operačního systému a aplikace, čas přihlášení a chyby, ke kterým došlo.',
  qma_terms_and_conditions_privacy_3_1: '3. Proč údaje zpracováváme',
  qma_terms_and_conditions_privacy_3_2: 'Údaje používáme:',
  qma_terms_and_conditions_privacy_3_2_a:
    'a) abychom vám mohli samoobsluhu poskytovat a plnit, co v ní zadáte, abychom ji zabezpečili, opravovali chyby a dodržovali zákonné povinnosti. K tomu váš souhlas nepotřebujeme;',
  qma_terms_and_conditions_privacy_3_2_b:
    'b) abychom pro vás připravovali nabídky na míru, ukazovali vám vhodnou reklamu a přizpůsobovali vám obsah samoobsluhy, pokud jste nám k tomu dali souhlas. Odvolat ho můžete kdykoliv v nastavení aplikace.',
  qma_terms_and_conditions_privacy_4_1: '4. O jaká oprávnění vás aplikace požádá',
  qma_terms_and_conditions_privacy_4_2:
    'Aplikace vás může požádat o svolení posílat oznámení, používat kontakty, díky kterým snáz vyberete číslo k dobití, a zjišťovat polohu, podle které vám ukáže nejbližší prodejny. Kterékoliv z těchto oprávnění můžete odmítnout nebo později změnit v nastavení telefonu. Zbytek aplikace bude fungovat dál.',
  qma_terms_and_conditions_privacy_5_1: '5. Přihlašování e-mailem',
  qma_terms_and_conditions_privacy_5_2:
    'Pokud se přihlašujete e-mailem, používáte jeden Korimo účet pro více našich služeb. Jak tento účet funguje a jaké údaje v něm zpracováváme, popisujeme %1$s.',
  qma_terms_and_conditions_privacy_5_2_text1: 'zde',
  qma_terms_and_conditions_privacy_6_1: '6. Kdo další může vaše údaje vidět',
  qma_terms_and_conditions_privacy_6_2:
    'Firmy, které nám s provozem samoobsluhy pomáhají, například s hostingem, platbami nebo rozesíláním zpráv, zpracovávají údaje na základě smlouvy a jen podle našich pokynů. Pokud používáte číslo vedené na účtu někoho jiného, vidí údaje o jeho službách a útratě i správce tohoto účtu.',
  qma_terms_and_conditions_privacy_7_1: '7. Cookies a podobné technologie',
  qma_terms_and_conditions_privacy_7_2:
    'Samoobsluha používá cookies a podobné technologie. Bez funkčních se neobejde, ostatní používáme jen s vaším souhlasem. Jejich přehled a účel najdete %1$s.',
  qma_terms_and_conditions_privacy_7_2_text1: 'zde',
  qma_terms_and_conditions_privacy_7_3:
    'Nastavení cookies můžete kdykoliv změnit v nastavení aplikace nebo dole na kterékoliv stránce našeho webu.',
  qma_terms_and_conditions_privacy_8_1: '8. Jak dlouho údaje uchováváme a jaká máte práva',
  qma_terms_and_conditions_privacy_8_2:
    'Údaje uchováváme po dobu, kdy samoobsluhu používáte, a potom jen tak dlouho, jak vyžaduje zákon nebo jak je potřebujeme k vyřešení případných nároků. Máte právo na přístup ke svým údajům, na jejich opravu, výmaz nebo přenesení a můžete vznést námitku proti jejich zpracování. Pokud se domníváte, že něco děláme špatně, můžete si také stěžovat u Úřadu pro ochranu osobních údajů.',
  qma_terms_and_conditions_multiple_numbers: 'XI. Více čísel',
  qma_terms_and_conditions_multiple_numbers_1:
    '1. V samoobsluze můžete pod jedním přihlášením spravovat více čísel a zákaznických účtů. Při připojení dalšího účtu musíte doložit, že k němu máte přístup, například jeho heslem nebo kódem zaslaným na jeho kontaktní telefon.',
  qma_terms_and_conditions_multiple_numbers_2:
    '2. Správce účtu rozhoduje, kdo může jeho čísla spravovat a co s nimi smí dělat, a tento přístup může kdykoliv změnit nebo odebrat. Za objednávky uživatelů účtu nám odpovídá správce.',
  qma_terms_and_conditions_multiple_numbers_3:
    '3. Pokud spravujete číslo, které používá někdo jiný, respektujte jeho soukromí. Řekněte mu, že vidíte údaje o jeho spotřebě a útratě.',
  qma_terms_and_conditions_outages: 'XII. Výpadky a omezení',
  qma_terms_and_conditions_outages_1:
    '1. Děláme všechno pro to, aby byla samoobsluha stále dostupná, výpadky ale nemůžeme vyloučit. O plánované údržbě vám pokud možno dáme vědět předem a snažíme se ji dělat tehdy, kdy vás bude nejméně rušit.',
  qma_terms_and_conditions_outages_2:
    '2. Výpadek samoobsluhy nemá vliv na vaše volání, zprávy ani data. Co spěchá, vyřídíte na zákaznické lince nebo v prodejně. Splatnost vyúčtování se kvůli výpadku nemění.',
  qma_terms_and_conditions_outages_3:
    '3. Přístup do samoobsluhy můžeme omezit nebo zablokovat, pokud ji někdo zneužívá, pokud je ohrožená její bezpečnost nebo cizí údaje nebo pokud tyto podmínky závažně porušíte. Důvod vám sdělíme, ledaže nám to zákon zakazuje.',
  qma_terms_and_conditions_outages_4:
    '4. Do fungování samoobsluhy prosím nezasahujte: nepokoušejte se obejít její zabezpečení, přetěžovat ji, upravovat ji ani z ní automaticky sbírat data.',
  qma_terms_and_conditions_common: 'XIII. Společná ustanovení',
  qma_terms_and_conditions_common_1:
    '1. Samoobsluha, její vzhled, texty a ochranné známky patří nám nebo našim partnerům. Používat je můžete jen ke správě svých služeb.',
  qma_terms_and_conditions_common_2:
    '2. Samoobsluhu stále rozvíjíme, a proto můžeme její funkce přidávat, měnit i rušit. Změnit můžeme i tyto podmínky, například kvůli novým funkcím nebo změně zákona. O změně vám dáme v samoobsluze předem vědět. Pokud s ní nebudete souhlasit, můžete samoobsluhu přestat používat; vaše smlouva o službách zůstává v platnosti.',
  qma_terms_and_conditions_common_3:
    '3. Tyto podmínky se řídí českým právem. Pokud se na něčem nedohodneme, mohou se spotřebitelé obrátit na Český telekomunikační úřad, který rozhoduje spory o službách elektronických komunikací. Pokud se česká a anglická verze podmínek liší, platí česká.',
  qma_terms_and_conditions_common_4:
    '4. Tyto podmínky platí od 1. března 2025 a nahrazují podmínky ze dne 1. září 2023.',
  davivad_krid_terms_conditions_title: 'Podmínky používání',
  davivad_krid_terms_conditions_content_header: 'Podmínky používání samoobsluhy Korimo Tarvo',
  davivad_krid_terms_and_conditions_general: 'I. Obecné',
  davivad_krid_terms_and_conditions_general_1:
    '1. Korimo Tarvo je digitální předplatné pro váš mobil. Objednáte si ho, platíte a spravujete sami v samoobsluze Korimo Tarvo, kterou otevřete v aplikaci. Tyto podmínky vysvětlují, jak samoobsluhu používat.',
  davivad_krid_terms_and_conditions_general_2:
    '2. Samoobsluhu provozujeme my, Korimo, operátor, který vám předplatné poskytuje. Naše úplné identifikační a kontaktní údaje najdete ve své smlouvě a na www.korimo.example.',
  davivad_krid_terms_and_conditions_general_3:
    '3. Aplikaci si můžete zdarma stáhnout z obchodů Google Play, App Store a Huawei AppGallery. Odjinud ji prosím neinstalujte a pravidelně ji aktualizujte. Starší verze mohou přestat fungovat a někdy vás můžeme o aktualizaci požádat, než budete pokračovat.',
  davivad_krid_terms_and_conditions_general_4:
    '4. K používání samoobsluhy potřebujete připojení k internetu. Pokud používáte mobilní data, započítávají se do vašeho tarifu a v zahraničí je účtujeme podle ceníku roamingu.',
  davivad_krid_terms_and_conditions_general_5:
    '5. Používáním samoobsluhy s těmito podmínkami souhlasíte. Pokud s nimi nesouhlasíte, samoobsluhu prosím nepoužívejte a ozvěte se nám na zákaznickou linku.',
  davivad_krid_terms_and_conditions_general_6:
    '6. Tyto podmínky doplňují smlouvu o předplatném, naše všeobecné podmínky a ceník. Pokud by se od sebe lišily, má přednost smlouva, po ní všeobecné podmínky a ceník a teprve potom tyto podmínky.',
  davivad_krid_terms_and_conditions_general_7:
    '7. Samoobsluha slouží ke správě vašeho vlastního předplatného. Neobjednávejte ani neměňte prosím předplatné za někoho jiného, pokud vás k tomu nezmocnil.',
  davivad_krid_terms_and_conditions_access: 'II. Přístup a hesla',
  davivad_krid_terms_and_conditions_access_1:
    '1. Do samoobsluhy se přihlašujete e-mailem a heslem svého Korimo účtu. Účet si založíte při objednávce prvního předplatného a svůj e-mail potvrdíte odkazem, který vám pošleme.',
  davivad_krid_terms_and_conditions_access_2:
    '2. Pro větší bezpečnost vás můžeme požádat o druhé ověření kódem, který pošleme na vaše telefonní číslo. Udržujte ho proto v nastavení aplikace aktuální. Můžete si také zapnout přihlašování otiskem prstu nebo obličejem; ověřuje je váš telefon a k nám se tyto údaje nikdy nedostanou.',
  davivad_krid_terms_and_conditions_access_3:
    '3. Zvolte si silné heslo, které nepoužíváte nikde jinde, a nikomu ho neříkejte, stejně jako ověřovací kódy. My se vás na heslo nikdy nezeptáme po telefonu, v SMS ani e-mailem.',
  davivad_krid_terms_and_conditions_access_4:
    '4. Když ztratíte telefon nebo máte podezření, že vaše heslo zná někdo jiný, heslo si změňte a hned nám zavolejte na zákaznickou linku. Přístup k účtu pak můžeme zablokovat.',
  davivad_krid_terms_and_conditions_access_5:
    '5. Vše, co se v samoobsluze stane po přihlášení k vašemu účtu, považujeme za vaše jednání, ledaže jste nám už nahlásili zneužití účtu nebo jsme zneužití zavinili my.',
  davivad_krid_terms_and_conditions_payments: 'III. Platby',
  davivad_krid_terms_and_conditions_payments_1:
    '1. Předplatné platíte dopředu, vždy na jedno období, platební kartou, kterou jste zadali při objednávce. Zadáním karty a dokončením objednávky souhlasíte s tím, že vám z ní můžeme cenu předplatného strhávat automaticky každý měsíc.',
  davivad_krid_terms_and_conditions_payments_2:
    '2. Platnost nové karty ověříme platbou 1 Kč, kterou vám automaticky vrátíme. Údaje o kartě zadáváte na zabezpečené stránce platební brány; celé číslo karty nevidíme ani neukládáme.',
  davivad_krid_terms_and_conditions_payments_3:
    '3. Platební kartu můžete v samoobsluze kdykoliv změnit. Udělejte to prosím dřív, než té staré skončí platnost, aby předplatné pokračovalo bez přerušení.',
  davivad_krid_terms_and_conditions_payments_4:
    '4. Pokud se platba nezdaří, dáme vám vědět a zkusíme to znovu. Když se nám částku nepodaří strhnout ani potom, můžeme předplatné pozastavit, dokud nezaplatíte. Pokud nezaplatíte delší dobu, předplatné může skončit a můžete přijít o své telefonní číslo.',
  davivad_krid_terms_and_conditions_payments_5:
    '5. Přehled plateb a daňové doklady najdete v samoobsluze. Pokud si myslíte, že jsme vám strhli špatnou částku, můžete ji reklamovat na zákaznické lince nebo písemně, a to ve lhůtách, které stanoví zákon a naše všeobecné podmínky.',
  davivad_krid_terms_and_conditions_activating_services: 'IV. Aktivace a změna služeb Korimo Tarvo',
  davivad_krid_terms_and_conditions_activating_services_1:
    '1. Před dokončením objednávky vám ukážeme souhrn s tarifem, cenou, případnou slevou a způsobem doručení a k němu smluvní dokumenty. Smlouva je uzavřená, jakmile vám objednávku potvrdíme e-mailem.',
  davivad_krid_terms_and_conditions_activating_services_2:
    '2. SIM kartu si můžete nechat doručit, nebo použít eSIM, pokud ji váš telefon podporuje. Služba se spustí, když SIM kartu nebo eSIM aktivujete. Pokud si k nám přenášíte číslo od jiného operátora, začne fungovat v den přenosu.',
  davivad_krid_terms_and_conditions_activating_services_3:
    '3. Jste-li spotřebitel, můžete od smlouvy do 14 dnů odstoupit bez udání důvodu. Pokud jste na vlastní žádost začali službu už využívat, zaplatíte jen její poměrnou část. Formulář pro odstoupení najdete na www.korimo.example.',
  davivad_krid_terms_and_conditions_activating_services_4:
    '4. Tarif si můžete v samoobsluze změnit. Před potvrzením změny vám ukážeme novou cenu a den, od kterého nový tarif platí.',
  davivad_krid_terms_and_conditions_activating_services_5:
    '5. Když předplatné nějakou dobu nebudete využívat, můžete si ho pozastavit. Po tuto dobu za něj neplatíte a nemůžete volat, posílat zprávy ani používat data. Obnovíte ho v samoobsluze.',
  davivad_krid_terms_and_conditions_activating_services_6:
    '6. Předplatné můžete v samoobsluze kdykoliv zrušit. Skončí posledním dnem období, které už máte zaplacené. Pokud si chcete číslo nechat, požádejte včas o jeho přenos k jinému operátorovi.',
  davivad_krid_terms_and_conditions_protecting_privacy:
    'V. Ochrana vašeho soukromí v samoobsluze a aplikaci',
  davivad_krid_terms_and_conditions_protecting_privacy_1: '1. Kdo se stará o vaše osobní údaje',
  davivad_krid_terms_and_conditions_protecting_privacy_1_1:
    'Správcem osobních údajů, které v samoobsluze zpracováváme, jsme my, Korimo. S dotazy se můžete obrátit na našeho pověřence pro ochranu osobních údajů na adrese osobni-udaje@korimo.example.',
  davivad_krid_terms_and_conditions_protecting_privacy_2: '2. Jaké údaje zpracováváme',
  davivad_krid_terms_and_conditions_protecting_privacy_2_1:
    'Zpracováváme vaše identifikační, kontaktní a přihlašovací údaje, údaje o předplatném, spotřebě, platbách a objednávkách a údaje o vašem zařízení a o používání aplikace, například model telefonu, verzi aplikace, čas přihlášení a chyby, ke kterým došlo.',
  davivad_krid_terms_and_conditions_protecting_privacy_3: '3. Proč údaje zpracováváme',
  davivad_krid_terms_and_conditions_protecting_privacy_3_1: 'Údaje používáme ke dvěma účelům:',
  davivad_krid_terms_and_conditions_protecting_privacy_3_2:
    'a) Abychom vám mohli poskytovat předplatné a samoobsluhu, zabezpečit je, opravovat chyby a dodržovat zákonné povinnosti. K tomu váš souhlas nepotřebujeme.',
  davivad_krid_terms_and_conditions_protecting_privacy_3_3:
    'b) Abychom pro vás připravovali nabídky na míru, ukazovali vám vhodnou reklamu a přizpůsobovali vám obsah aplikace. To děláme jen s vaším souhlasem, který můžete kdykoliv odvolat v nastavení aplikace.',
  davivad_krid_terms_and_conditions_protecting_privacy_4: '4. Více o osobních údajích',
  davivad_krid_terms_and_conditions_protecting_privacy_4_1:
    'Tyto podmínky popisují jen to, co je zvláštní pro samoobsluhu. O tom, jak s osobními údaji zacházíme obecně, komu je můžeme předat a jaká máte práva, si můžete přečíst %1$s.',
  davivad_krid_terms_and_conditions_protecting_privacy_4_1_text1: 'zde',
  davivad_krid_terms_and_conditions_protecting_privacy_5: '5. Přihlašování e-mailem',
  davivad_krid_terms_and_conditions_protecting_privacy_5_1:
    'Korimo účet můžete používat pro více našich služeb. Jak přihlašování e-mailem funguje a jaké údaje při něm zpracováváme, popisujeme %1$s.',
  davivad_krid_terms_and_conditions_protecting_privacy_5_1_text1: 'zde',
  davivad_krid_terms_and_conditions_protecting_privacy_6: '6. O jaká oprávnění vás aplikace požádá',
  davivad_krid_terms_and_conditions_protecting_privacy_6_1:
    'Aplikace vás může požádat o svolení posílat oznámení, používat kontakty a zjišťovat polohu. Kterékoliv z těchto oprávnění můžete odmítnout nebo později změnit v nastavení telefonu. Zbytek aplikace bude fungovat dál.',
  davivad_krid_terms_and_conditions_protecting_privacy_7: '7. Cookies a další nástroje',
  davivad_krid_terms_and_conditions_protecting_privacy_7_1:
    'Aplikace používá cookies a podobné nástroje. Bez funkčních se neobejde, ostatní používáme jen s vaším souhlasem. Jejich přehled a účel najdete %1$s.',
  davivad_krid_terms_and_conditions_protecting_privacy_7_1_text1: 'zde',
  davivad_krid_terms_and_conditions_protecting_privacy_7_2:
    'Své rozhodnutí můžete kdykoliv změnit v nastavení aplikace.',
  davivad_krid_terms_and_conditions_protecting_privacy_8:
    '8. Jak dlouho údaje uchováváme a jaká máte práva',
  davivad_krid_terms_and_conditions_protecting_privacy_8_1:
    'Údaje uchováváme po dobu, kdy předplatné máte, a potom jen tak dlouho, jak vyžaduje zákon nebo jak je potřebujeme k vyřešení případných nároků. Když aplikaci smažete, účet i předplatné vám zůstanou.',
  davivad_krid_terms_and_conditions_protecting_privacy_8_2:
    'Máte právo na přístup ke svým údajům, na jejich opravu, výmaz nebo přenesení a můžete vznést námitku proti jejich zpracování. Pokud se domníváte, že něco děláme špatně, můžete si také stěžovat u Úřadu pro ochranu osobních údajů.',
  davivad_krid_terms_and_conditions_outages: 'VI. Výpadky a omezení',
  davivad_krid_terms_and_conditions_outages_1:
    '1. Samoobsluha může být kvůli výpadku nebo údržbě chvíli nedostupná. Volání, zprávy i data vám budou fungovat dál. Pokud něco nepočká, ozvěte se nám na zákaznickou linku.',
  davivad_krid_terms_and_conditions_outages_2:
    '2. Přístup do samoobsluhy můžeme omezit nebo zablokovat, pokud ji někdo zneužívá, pokud je ohrožená její bezpečnost nebo cizí údaje nebo pokud tyto podmínky závažně porušíte. Nepokoušejte se prosím obejít její zabezpečení, přetěžovat ji, upravovat ji ani z ní automaticky sbírat data.',
  davivad_krid_terms_and_conditions_joint: 'VII. Společná ustanovení',
  davivad_krid_terms_and_conditions_joint_1:
    '1. Samoobsluha, její vzhled, texty a ochranné známky patří nám nebo našim partnerům. Používat je můžete jen ke správě svých služeb.',
  davivad_krid_terms_and_conditions_joint_2:
    '2. Tyto podmínky můžeme změnit, například kvůli novým funkcím nebo změně zákona. O změně vám dáme v aplikaci předem vědět. Pokud s ní nebudete souhlasit, můžete předplatné zrušit.',
  davivad_krid_terms_and_conditions_joint_3:
    '3. Tyto podmínky se řídí českým právem. Pokud se na něčem nedohodneme, mohou se spotřebitelé obrátit na Český telekomunikační úřad, který rozhoduje spory o službách elektronických komunikací. Pokud se česká a anglická verze podmínek liší, platí česká.',
  davivad_krid_terms_and_conditions_joint_4:
    '4. Tyto podmínky platí od 1. března 2025 a nahrazují podmínky ze dne 1. září 2023.',
};

export default onboarding;
