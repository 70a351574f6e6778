/*
 * Holds the pages on privacy, cookies and terms, and the reading of the cookie form. The cookies
 * view has two faces: a form where the app waits for a choice, and otherwise a list of what was
 * chosen. Both readChoice and the list use the same notation, such as "funa:on|mktg:off".
 */
import { type View, article, list, paragraph } from './markup';

/**
 * The query parameter in which the cookies view expects the earlier choice.
 */
export const CONSENTS = 'krconsents';

export const privacy = article(
  ['Ochrana soukromí', 'Privacy'],
  ['O svých údajích rozhodujete vy.', 'You decide about your data.'],
  [
    ['Co o vás víme', 'What we know of you'],
    [
      'Jen to, co potřebujeme k poskytování a vyúčtování služeb.',
      'Only what we need to provide and bill your services.',
    ],
  ],
  [
    ['Nabídky', 'Offers'],
    ['Posíláme je, jen když s tím souhlasíte.', 'We send them only if you agree.'],
  ],
  [
    ['Vaše práva', 'Your rights'],
    [
      'Každý souhlas můžete kdykoli odvolat v nastavení soukromí.',
      'You can withdraw any consent at any time in the privacy settings.',
    ],
  ],
);

/** What a saved form of the cookie page says, in the words that the app reads. */
export const readChoice = (query: URLSearchParams) =>
  ['funa', 'mktg'].map((name) => `${name}:${query.has(name) ? 'on' : 'off'}`).join('|');

/** Asks for a choice where the app waits for one, and otherwise tells what was chosen. */
export const cookies: View = ({ query, say }) => {
  // The keys become the names of the checkboxes and must match those in readChoice, or a ticked
  // box would count as off.
  const categories = Object.entries({
    funa: say('Výkon a funkce', 'Performance and functions'),
    mktg: 'Marketing',
  });
  const lead = paragraph(
    say(
      'Nezbytné cookies jsou zapnuté vždycky. O\u00a0ostatních rozhodujete vy.',
      'Necessary cookies are always on. The others are up to you.',
    ),
  );
  // The form names no method, so the browser puts its fields in the query. Unticked boxes are not
  // sent at all, which is why readChoice goes by presence: with just funa ticked it gives
  // "funa:on|mktg:off".
  if (query.get('myKorimo') === 'AppConsents') {
    const boxes = categories.map(
      ([name, label]) =>
        `<label class="check"><input type="checkbox" name="${name}">${label}</label>`,
    );
    // The button has a name, so a submitted form can be told from a first visit even when no box
    // is ticked.
    const save = `<button name="save">${say('Uložit volbu', 'Save the choice')}</button>`;
    return { title: 'Cookies', content: `${lead}<form>${boxes.join('')}${save}</form>` };
  }
  // Case does not matter. A category that is missing, or a missing parameter, counts as off.
  const chosen = (query.get(CONSENTS) ?? '').toLowerCase().split('|');
  const rows = categories.map(([name, title]) => ({
    title,
    text: chosen.includes(`${name}:on`) ? say('Zapnuto', 'On') : say('Vypnuto', 'Off'),
  }));
  return { title: 'Cookies', content: lead + list(rows) };
};

export const terms = article(
  ['Předsmluvní informace', 'Pre-contract information'],
  ['Co je dobré vědět, než si objednáte.', 'What is good to know before you order.'],
  [
    ['Platby', 'Payments'],
    ['Předplatné platíte kartou každý měsíc předem.', 'You pay by card each month in advance.'],
  ],
  [
    ['Zrušení', 'Cancellation'],
    [
      'Předplatné nemá závazek a zrušíte ho kdykoli v aplikaci.',
      'There is no commitment, and you can cancel in the app at any time.',
    ],
  ],
);
