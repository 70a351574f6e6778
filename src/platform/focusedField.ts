import { TextInput, type HostInstance, type ScrollView } from 'react-native';

/** Room for the label above a field, and for the hint or the error under it. */
const LABEL = 12;
const NOTE = 32;

type Element = NonNullable<HostInstance['parentElement']>;

const isScrollView = (view: Element): view is Element & Pick<ScrollView, 'scrollTo'> =>
  'scrollTo' in view;

/** The nearest view around another that has more to show than fits into its height. */
function findScroller(inner: Element) {
  const scroller = inner.parentElement;
  // A sheet's parents are the views of the screen that has opened it.
  if (!scroller || scroller.tagName === 'RN:ModalHostView') return undefined;
  if (!isScrollView(scroller)) return findScroller(scroller);
  const frame = scroller.getBoundingClientRect();
  const content = inner.getBoundingClientRect();
  if (content.height <= frame.height + 1) return findScroller(scroller);
  return { scroller, frame, offset: frame.top - content.top };
}

/**
 * Scrolls whatever holds the focused field until the field can be seen in it.
 *
 * @param keyboardTop where in the window the keyboard begins, for a page that reaches under it
 */
export function revealFocusedField(keyboardTop = Infinity) {
  const field: HostInstance | null = TextInput.State.currentlyFocusedInput();
  const found = field && findScroller(field);
  if (!found) return;
  const { scroller, frame, offset } = found;
  const { top, bottom } = field.getBoundingClientRect();
  const tooLow = Math.max(bottom + NOTE - Math.min(frame.bottom, keyboardTop), 0);
  // Where the whole field does not fit, its beginning counts.
  const distance = Math.min(tooLow, top - LABEL - frame.top);
  if (distance !== 0) scroller.scrollTo({ y: Math.max(offset + distance, 0) });
}
