/** A colour as a function of its opacity. */
export const opacity =
  (red: number, green: number, blue: number) =>
  (alpha = 1) =>
    `rgba(${red}, ${green}, ${blue}, ${alpha})`;
