export function revealFocusedField(_covered = 0) {
  document.activeElement?.scrollIntoView({ block: 'nearest' });
}
