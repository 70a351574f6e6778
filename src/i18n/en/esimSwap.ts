/**
 * Supplies the English wording for swapping a SIM for a new eSIM. The texts follow the user's
 * path: three onboarding steps explain the eSIM, then a three-step wizard introduces the order,
 * waits while it is processed and offers activation. The stepper labels Intro, Order and
 * Activation match wizard steps 1 to 3, so a change to the steps has to be made in both groups.
 */
const esimSwap = {
  esim_swap_onboarding_screen_title: 'eSIM advantages',
  esim_swap_onboarding_step_1_title: 'What is eSIM?',
  esim_swap_onboarding_step_1_description:
    'The eSIM is set up directly on your phone and replaces your physical SIM card. When changing your phone, you no longer need to look for a paper clip and physically change the card.',
  esim_swap_onboarding_step_2_title: 'Easy and now',
  esim_swap_onboarding_step_2_description:
    "Don't wait for us to deliver the physical SIM card to you. Get connected with our eSIM today. Activation is quick and without the need to visit a store.",
  esim_swap_onboarding_step_3_title: 'Simple transfer',
  esim_swap_onboarding_step_3_description:
    'When you change devices, you can do everything online, you no longer have to deal with changing a physical SIM card from one phone to another.',
  esim_swap_wizard_screen_title: 'New eSIM',
  esim_swap_wizard_step_1_title_1: 'You are about to order a new eSIM',
  esim_swap_wizard_step_1_title_2: '\nfor {{msisdn}}',
  esim_swap_wizard_step_1_description:
    'Please make sure you are connected to Wi-Fi and do not lose data access during the operation to complete the eSIM exchange. Your current SIM card will now be deactivated and therefore your data connection.',
  esim_swap_wizard_step_1_cta_no_wifi: 'Connect via Wi-Fi',
  esim_swap_wizard_step_2_title: 'Processing…',
  esim_swap_wizard_step_2_description_1:
    'It may take a few minutes to prepare the eSIM.\nDo not leave this screen.',
  esim_swap_wizard_step_2_description_2:
    'You can also activate the eSIM later. We will send you a message as soon as your eSIM is ready for activation.',
  esim_swap_wizard_step_2_button: 'Activate later',
  esim_swap_wizard_step_2_error_message: 'eSIM order was not completed. Please try it again.',
  esim_swap_wizard_step_3_title: 'Yahoo, almost done',
  esim_swap_wizard_step_3_description_1:
    'Your new eSIM is now ready for activation.\nProceed to activate.',
  esim_swap_wizard_step_3_description_2:
    'Activation of eSIM will drop your current physical SIM card. We recommend reboot of your device after eSIM activation.',
  esim_swap_wizard_step_3_button: 'Activate eSIM',
  esim_swap_wizard_horizontal_stepper_1: 'Intro',
  esim_swap_wizard_horizontal_stepper_2: 'Order',
  esim_swap_wizard_horizontal_stepper_3: 'Activation',
};

/**
 * The heading of wizard step 1 is split over two keys. The second part starts with its own line
 * break and takes msisdn, so with 777777777 the parts read "You are about to order a new eSIM"
 * and, on the next line, "for 777777777". Removing the break would run both parts together when
 * they are joined.
 */
export default esimSwap;
