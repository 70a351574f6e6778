/** Test ids of the kit; the components add a position to some of them. */
export const HomepageTestIds = Object.seal({
  WhatsIsNewTitle: 'whatsIsNewTitle',
  QuickLinksTitle: 'quickLinksTitle',
  QuickLinksIcon: 'quickLinksIcon',
  QuickLinksItem: 'quickLinksItem',
  QuickLinksArrow: 'quickLinksArrow',
  QuickLinksShowMoreOrLess: 'quickLinksShowMoreOrLess',
  HighlightsTitle: 'highlightsTitle',
  HighlightsIcon: 'highlightsIcon',
  HighlightsText: 'highlightsText',
  HighlightsCard: 'highlightsCard',
});
