export type SimCard = {
  technology: 'SIM' | 'eSIM';
  iccid: string;
  pin: string;
  puk: string;
  /** How far the profile of an eSIM has come on its way into the phone. */
  profile?: 'Available' | 'Released' | 'Installed' | 'Error';
  isActive: boolean;
};

/** The card of a number; `issue` counts the cards that the number has had. */
export function simCard(
  serviceNumber: string,
  technology: SimCard['technology'],
  {
    issue = 1,
    ...state
  }: { issue?: number; profile?: SimCard['profile']; isActive?: boolean } = {},
): SimCard {
  const digits = serviceNumber.slice(-9);
  return {
    technology,
    iccid: `894203${digits}${String(issue).padStart(4, '0')}`,
    pin: String((Number(digits.slice(-4)) * 7 + issue) % 10_000).padStart(4, '0'),
    puk: String((Number(digits) * 3 + issue) % 100_000_000).padStart(8, '0'),
    ...(technology === 'eSIM' && { profile: 'Installed' }),
    isActive: true,
    ...state,
  };
}

/** The card that a line is sent next. It does not work yet. */
export const nextCard = (
  { serviceNumber, sim }: { serviceNumber: string; sim?: SimCard },
  technology: SimCard['technology'],
) =>
  simCard(serviceNumber, technology, {
    issue: Number(sim?.iccid.slice(-4) ?? 0) + 1,
    isActive: false,
    ...(technology === 'eSIM' && { profile: 'Released' }),
  });

/** With this code another operator may take the number over. */
export const portoutCodeOf = (serviceNumber: string) =>
  String(Number(serviceNumber.slice(-9)) * 104_729).slice(-14);
