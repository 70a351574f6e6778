/**
 * The pairs of the brand's own colours, text on ground, that miss the contrast of WCAG AA.
 * Any other pair that misses it fails a journey.
 */
export const fixedColours = new Set<string>([
  '#ffffff on #009900', // the label of what is paid or active
  '#009900 on #ffffff', // an amount that has been paid
  '#ffffff on #eb9700', // the label of a bill that is paid in part
  '#eb9700 on #ffffff', // the amount of such a bill
  '#009900 on #262626', // a free delivery and a discount, in the dark
  '#e60000 on #262626', // the red links of a purchase, in the dark
  '#de0917 on #0d0d0d', // the link to an order's document, in the dark
  '#e60201 on #262626', // an allowance that is running out, in the dark
  '#7e7e7e on #f4f4f4', // the line under a heading of the shared data
  '#999999 on #ffffff', // the ends of its sliders
  '#e60201 on #f2f2f2', // what is wrong with a field that stands on the grey page
  '#027c92 on #262626', // that a discount code is valid, in the dark
  '#178f20 on #ffffff', // the discount that it gives
  '#178f20 on #262626', // the same in the dark
  '#007c92 on #262626', // the chosen environment of the gateway, in the dark
]);
