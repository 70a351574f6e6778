/** For each kind of customer: where a link leads, and a text that is there once all has loaded. */
export const mainScreens = {
  'jana.malinova': {
    'screen/MyPlanScreen': 'Korimo Karta',
    'screen/MyAccountScreen': 'Správa účtu',
  },
  'petr.dvoracek': {
    'screen/BillingScreenSecond': 'Nezaplaceno',
    'screen/MessagesScreen': 'Síť 5G',
    'screen/AppSettings': 'Režim zobrazení',
  },
  'tereza.lipova': {
    'screen/Subscription': 'Vaše předplatné',
    'screen/MySIMScreen': 'Podrobnosti',
    'screen/PrivacySettings': 'Marketingové profilování',
  },
  'pavla.kucerova': {
    'screen/BusinessOverview': 'Mobilní tarify',
    'screen/UsersAndGroups': 'Daniel Fiala',
    'screen/Marketplace': 'Lipa Office',
  },
};
