/**
 * Czech texts for moving from a physical SIM card to an eSIM: an introduction in three steps, then
 * a wizard that explains, orders and activates. The horizontal_stepper labels 1 to 3 name the
 * wizard steps of the same numbers, so a change of order has to be made in both. The first step
 * asks for Wi-Fi because the present SIM, and the mobile data with it, is switched off during the
 * exchange. Its title comes in two parts, the second opening with a line break and carrying the
 * number in `{{msisdn}}`.
 */
const esimSwap = {
  esim_swap_onboarding_screen_title: 'Výhody eSIM',
  esim_swap_onboarding_step_1_title: 'Co je eSIM?',
  esim_swap_onboarding_step_1_description:
    'eSIM se nastaví přímo ve vašem telefonu a nahradí fyzickou SIM kartu. Při změně telefonu už nemusíte hledat kancelářskou sponku a kartu ručně vyměňovat.',
  esim_swap_onboarding_step_2_title: 'Snadno a hned',
  esim_swap_onboarding_step_2_description:
    'Nečekejte, až vám doručíme fyzickou SIM kartu. S naší eSIM se připojíte ještě dnes. Aktivace je rychlá a nemusíte kvůli ní na prodejnu.',
  esim_swap_onboarding_step_3_title: 'Jednoduchý přenos',
  esim_swap_onboarding_step_3_description:
    'Při změně zařízení vyřídíte všechno online a nemusíte už přendávat fyzickou SIM kartu z jednoho telefonu do druhého.',
  esim_swap_wizard_screen_title: 'Nová eSIM',
  esim_swap_wizard_step_1_title_1: 'Chystáte se objednat novou eSIM',
  esim_swap_wizard_step_1_title_2: '\npro číslo {{msisdn}}',
  esim_swap_wizard_step_1_description:
    'Připojte se prosím k Wi-Fi a během výměny se neodpojujte, aby se mohla dokončit. Vaše současná SIM karta se teď deaktivuje a s ní i vaše datové připojení.',
  esim_swap_wizard_step_1_cta_no_wifi: 'Připojte se k Wi-Fi',
  esim_swap_wizard_step_2_title: 'Zpracováváme…',
  esim_swap_wizard_step_2_description_1:
    'Příprava eSIM může trvat několik minut.\nNeodcházejte z této obrazovky.',
  esim_swap_wizard_step_2_description_2:
    'eSIM můžete aktivovat i později. Jakmile bude připravená k aktivaci, pošleme vám zprávu.',
  esim_swap_wizard_step_2_button: 'Aktivovat později',
  esim_swap_wizard_step_2_error_message: 'Objednávka eSIM se nedokončila. Zkuste to prosím znovu.',
  esim_swap_wizard_step_3_title: 'Hurá, už to skoro máme',
  esim_swap_wizard_step_3_description_1:
    'Vaše nová eSIM je připravená k aktivaci.\nPokračujte k aktivaci.',
  esim_swap_wizard_step_3_description_2:
    'Po aktivaci eSIM přestane vaše současná fyzická SIM karta fungovat. Doporučujeme potom telefon restartovat.',
  esim_swap_wizard_step_3_button: 'Aktivovat eSIM',
  esim_swap_wizard_horizontal_stepper_1: 'Úvod',
  esim_swap_wizard_horizontal_stepper_2: 'Objednání',
  esim_swap_wizard_horizontal_stepper_3: 'Aktivace',
};

/**
 * The second wizard step has two descriptions: one asks the user to stay on the screen, the other
 * allows activation later, once a message arrives.
 */
export default esimSwap;
