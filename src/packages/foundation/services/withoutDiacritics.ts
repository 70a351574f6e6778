/** "Švýcarsko" as "Svycarsko", which is how many people type it. */
export const withoutDiacritics = (text: string) =>
  text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
