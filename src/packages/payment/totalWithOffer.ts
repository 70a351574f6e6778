/** A top-up together with the price of the offer added to it, in whole cents. */
export const totalWithOffer = (amount?: { value: string | number }, offerPrice = 0) =>
  Math.round((Number.parseFloat(String(amount?.value)) + offerPrice) * 100) / 100 || 0;
