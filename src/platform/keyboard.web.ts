const steps: Partial<Record<string, number>> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
};

/** The arrow keys go from one card of a choice to the next; space picks it. */
function moveInChoice(event: KeyboardEvent) {
  const step = steps[event.key];
  const radio = (event.target as Element).closest('[role="radio"]');
  const group = radio?.closest('[role="radiogroup"]');
  if (!step || !radio || !group) return;
  const radios = [...group.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled])')];
  const next = (radios.indexOf(radio as HTMLElement) + step + radios.length) % radios.length;
  event.preventDefault();
  radios[next]?.focus();
}

/**
 * What had the focus may go while it is used, as the button that leads to a wizard's next step does.
 * The focus then goes to what has taken its place, and not back to the top of the page.
 */
function keepFocus() {
  let lastFocused: Element | null = null;
  let parents: HTMLElement[] = [];

  window.addEventListener('focusin', ({ target }) => {
    lastFocused = target as Element;
    parents = [];
    for (let next = lastFocused.parentElement; next; next = next.parentElement) parents.push(next);
  });

  new MutationObserver(() => {
    if (!lastFocused || lastFocused.isConnected) return;
    lastFocused = null;
    if (document.activeElement !== document.body) return;
    const place = parents.find((parent) => parent.isConnected && parent.clientHeight > 0);
    if (!place || place === document.body) return;
    if (!place.hasAttribute('tabindex')) place.tabIndex = -1;
    place.style.outline = 'none';
    place.focus({ preventScroll: true });
  }).observe(document, { childList: true, subtree: true });
}

export function serveKeyboard() {
  window.addEventListener('keydown', moveInChoice);
  keepFocus();
}
