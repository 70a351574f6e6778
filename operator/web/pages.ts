type Title = { cs: string; en: string };

/** The parts of the website that the app opens, by the beginning of their path. */
export const sections: Record<string, Title> = {
  '/blank': { cs: 'Korimo', en: 'Korimo' },
  '/eshop/stav-objednavky': { cs: 'Stav objednávky', en: 'Order status' },
  '/internet': { cs: 'Internet', en: 'Internet' },
  '/mapa-pokryti': { cs: 'Mapa pokrytí', en: 'Coverage map' },
  '/en/coverage-map': { cs: 'Mapa pokrytí', en: 'Coverage map' },
  '/muj': { cs: 'Můj Korimo', en: 'My Korimo' },
  '/muj/prihlaseni': { cs: 'Přihlášení heslem', en: 'Login by password' },
  '/muj/profil': { cs: 'Nastavení účtů', en: 'Account settings' },
  '/muj/en/profile': { cs: 'Nastavení účtů', en: 'Account settings' },
  '/muj/profil/pripojeni-uctu': { cs: 'Připojení účtu', en: 'Add an account' },
  '/muj/en/profile/add-account': { cs: 'Připojení účtu', en: 'Add an account' },
  '/muj/ucet': { cs: 'Osobní údaje', en: 'Personal information' },
  '/muj/en/account': { cs: 'Osobní údaje', en: 'Personal information' },
  '/nabidky': { cs: 'Nabídky', en: 'Offers' },
  '/o-korimo': { cs: 'O Korimu', en: 'About Korimo' },
  '/en/about-korimo': { cs: 'O Korimu', en: 'About Korimo' },
  '/o-korimo/ke-stazeni/ochrana-soukromi': { cs: 'Ochrana soukromí', en: 'Privacy' },
  '/en/about-korimo/privacy-protection': { cs: 'Ochrana soukromí', en: 'Privacy' },
  '/pece': { cs: 'Péče o zákazníky', en: 'Customer care' },
  '/podnikatele': { cs: 'Pro podnikatele', en: 'For business' },
  '/pojisteni-telefonu': { cs: 'Pojištění telefonu', en: 'Phone insurance' },
  '/prihlaseni-rirareda': { cs: 'Přihlášení Rirareda', en: 'Rirareda login' },
  '/en/rirareda-login': { cs: 'Přihlášení Rirareda', en: 'Rirareda login' },
  '/prodejny': { cs: 'Prodejny', en: 'Stores' },
  '/roaming': { cs: 'Roaming', en: 'Roaming' },
  '/telefony': { cs: 'E-shop', en: 'Online store' },
  '/televize': { cs: 'Televize', en: 'Television' },
  '/vypadky': { cs: 'Výpadky', en: 'Outages' },
};

export const cookiePages = [
  '/o-korimo/ke-stazeni/ochrana-soukromi/cookies',
  '/en/about-korimo/privacy-protection/cookies',
];

/** The title of the longest section that the path lies in. */
export function findTitle(path: string): Title | undefined {
  const [section] = Object.keys(sections)
    .filter((start) => `${path}/`.startsWith(`${start}/`))
    .sort((one, other) => other.length - one.length);
  return section ? sections[section] : undefined;
}
