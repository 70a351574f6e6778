/**
 * Leaves the scrolling to the browser, which moves nothing that is already in view.
 */
export function revealFocusedField(_keyboardTop = Infinity) {
  document.activeElement?.scrollIntoView({ block: 'nearest' });
}
