/**
 * The amounts on the wheel; the amount draft stores positions, so order matters.
 */
export const wheelValues = ['100', '200', '300', '400', '500', '1000', '2000', '5000'].map(
  (value) => ({ value, gift: false }),
);
