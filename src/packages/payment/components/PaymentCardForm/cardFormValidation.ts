const cardFields = ['cardNo', 'nameOnCard', 'expirationData', 'ccvNo', 'cardName'] as const;

export type CardField = (typeof cardFields)[number];

/** What the card form holds; a field is absent until it is typed into. */
export type CardValues = Partial<Record<CardField, string>> & { saveForLater?: boolean };

/** The host's checks: each says whether a text is right for its field. */
export type CardValidations = Partial<
  Record<CardField, (text: string, card: CardValues) => boolean>
>;

/** Every field on screen must be filled, and pass the host's check where there is one. */
export function cardFormValidation(
  values: CardValues,
  hiddenFields: readonly CardField[],
  validations: CardValidations = {},
) {
  function isWrong(field: CardField) {
    if (hiddenFields.includes(field)) return false;
    const text = values[field] ?? '';
    return !text.trim() || validations[field]?.(text, values) === false;
  }
  const entries = cardFields.map((field) => [field, { error: isWrong(field) }]);
  return {
    validators: Object.fromEntries(entries) as Record<CardField, { error: boolean }>,
    isAllInputsVaild: () => !cardFields.some(isWrong),
  };
}
