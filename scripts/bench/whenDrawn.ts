/**
 * An expression for the page: the time, by the page's own clock, of the first frame that has this
 * test id laid out. Asking from outside would add the pauses between the questions.
 */
export const whenDrawn = (testId: string) => `new Promise((resolve) => {
  const look = () => {
    const found = [...document.querySelectorAll('[data-testid="${testId}"]')];
    if (found.some((one) => !one.closest('[inert]') && one.offsetHeight > 0)) resolve(performance.now());
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
})`;
