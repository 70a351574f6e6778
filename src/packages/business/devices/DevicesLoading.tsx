/*
 * Describes grey placeholder shapes that roughly follow the devices tab: a header, one short card,
 * two longer cards with a footer, and a line for the link that shows more.
 */
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { LoadingCards } from '../shared/LoadingCards';

/**
 * Without a subtitle the second bar is null, leaving only the one for the title.
 */
export const headerLoadingConfig = (withSubtitle: boolean) => [
  {
    left: [bar(174, 24), withSubtitle ? bar(248, 16, { marginTop: 14 }) : null],
    containerStyle: { marginTop: 24, marginBottom: 20 },
  },
];

/**
 * For index 0, `index && 16` gives 0, so the first pair starts at the top and has a taller second
 * bar of 24. Later pairs get a margin of 16 and a bar of 12.
 */
const block = (index: number) => [
  bar(64, 12, { marginTop: index && 16 }),
  bar(137, index ? 12 : 24, { marginTop: 8 }),
];

/**
 * Each block is a pair of bars, and `flat` joins the pairs into one column: 3 blocks give 6 bars.
 */
const device = (blocks: number) => ({
  left: bar(96, 100, { marginRight: 20 }),
  main: Array.from({ length: blocks }, (_, index) => block(index)).flat(),
  style: { alignItems: 'flex-start' } as const,
});

export const footerLoadingConfig = [
  {
    main: [bar('100%', 1, { marginVertical: 16 }), bar('100%', 44, { borderRadius: 6 })],
  },
];

export const showMoreLoadingConfig = [
  { main: bar(100, 16, { alignSelf: 'center', marginTop: 14 }) },
];

/** Stands for the devices tab while it loads. */
export const DevicesLoading = ({ withSubtitle = true }: { withSubtitle?: boolean }) => (
  <>
    <Shimmer config={headerLoadingConfig(withSubtitle)} />
    <LoadingCards config={[device(3)]} />
    <LoadingCards count={2} config={[device(4), ...footerLoadingConfig]} />
    <Shimmer config={showMoreLoadingConfig} />
  </>
);
