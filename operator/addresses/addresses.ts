/**
 * Makes the list of addresses that the register searches, by giving each street the same set of
 * houses. The first pass yields one entry for each street, or one for a village, which lends its
 * own name; the second adds the houses and their ids. Ids follow from the position of the street,
 * so a place inserted in the middle changes those of the places after it.
 */
type Address = {
  id: string;
  streetName: string;
  /**
   * From 100 to 1899 in a town; in a village the house number itself.
   */
  streetNr: string;
  /** The number within the street, which only towns have. */
  streetNrLast?: string;
  city: string;
  postcode: string;
};

/** Town, postcode and streets. The houses of a village go by its own name. */
const places: [city: string, postcode: string, streets?: string][] = [
  ['Praha 1', '110 00', 'Vodičkova, Dlouhá, Národní, Václavské náměstí, Spálená'],
  ['Praha 2', '120 00', 'Vinohradská, Korunní, Mánesova, Bělehradská'],
  ['Praha 5', '150 00', 'Plzeňská, Nádražní, Štefánikova, Na Bělidle'],
  ['Praha 7', '170 00', 'Milady Horákové, Dělnická, Komunardů'],
  ['Brno', '602 00', 'Masarykova, Česká, Lidická, Údolní, Veveří'],
  ['Ostrava', '702 00', 'Nádražní, Stodolní, Českobratrská, Sokolská třída'],
  ['Plzeň', '301 00', 'Americká, Klatovská třída, Palackého'],
  ['Liberec', '460 01', 'Pražská, Husova, Moskevská'],
  ['Olomouc', '779 00', 'Horní náměstí, Wolkerova, Denisova'],
  ['České Budějovice', '370 01', 'Lannova třída, Krajinská, Žižkova'],
  ['Hradec Králové', '500 02', 'Gočárova třída, Čelakovského, Dukelská'],
  ['Pardubice', '530 02', 'třída Míru, Sladkovského, Jiráskova'],
  ['Zlín', '760 01', 'Kvítková, Zarámí, Školní'],
  ['Jihlava', '586 01', 'Benešova, Komenského, Havlíčkova'],
  ['Tábor', '390 01', 'Budějovická, Palackého'],
  ['Kvilda', '384 93'],
  ['Holašovice', '373 84'],
  ['Pavlov', '692 01'],
];

/**
 * Keep these distinct and below 100: ids leave a step of 100 for each street.
 */
const HOUSES = [1, 2, 5, 8, 12, 16, 23];

/**
 * Dlouhá has index 1, so its house 2 gets the id 21000102 and the number 100 + 173 + 38 = 311,
 * with 2 as `streetNrLast`. House 2 in Kvilda is just 2, without that field.
 */
export const addresses: Address[] = places
  .flatMap(([city, postcode, streets]) =>
    (streets?.split(', ') ?? [city]).map((streetName) => ({ city, postcode, streetName, streets })),
  )
  .flatMap(({ streets, ...street }, index) =>
    HOUSES.map((house) => ({
      ...street,
      id: String(21_000_000 + 100 * index + house),
      streetNr: String(streets ? 100 + ((index * 173 + house * 19) % 1800) : house),
      ...(streets && { streetNrLast: String(house) }),
    })),
  );
