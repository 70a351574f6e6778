/**
 * Checks two things: how a module graph is planned into a first load plus later files, and how a
 * list of modules is divided by size. One small graph serves every case. It is planned once while
 * the tests are collected, and they then only read the first set and the files, whose users say
 * which later parts load them.
 */
const { divide, planFiles } = require('./planFiles');

const LARGE = 100_000;
/**
 * Chart and axis need each other, so following needs has to survive a cycle. The spread of the
 * module comes last, so its own size replaces the default of 500.
 */
const app = new Map(
  Object.entries({
    entry: { needs: ['kit'], loadsLater: ['bills', 'chat', 'roaming'] },
    kit: {},
    bills: { needs: ['kit', 'chart', 'label'], loadsLater: ['pdf'] },
    roaming: { needs: ['chart'] },
    chat: { needs: ['label'] },
    chart: { needs: ['axis'], size: LARGE },
    axis: { needs: ['chart'] },
    label: {},
    pdf: { size: LARGE },
  }).map(([id, module]) => [id, { needs: [], loadsLater: [], size: 500, ...module }]),
);

const { first, files } = planFiles(app, ['entry']);
const loadedWith = (part) => files.filter(({ users }) => users.has(part)).flatMap(({ ids }) => ids);

it('keeps what several later parts share out of the first load', () => {
  expect([...first]).toEqual(['entry', 'kit']);
});

it.each([
  ['bills', ['bills', 'chart', 'axis', 'label'], ['pdf', 'kit']],
  ['roaming', ['roaming', 'chart', 'axis'], ['pdf']],
  ['chat', ['chat', 'label'], ['chart', 'pdf']],
  ['pdf', ['pdf'], ['chart']],
])('loads all that %s needs, and nothing large that it does not', (part, needed, spared) => {
  expect(loadedWith(part)).toEqual(expect.arrayContaining(needed));
  expect(loadedWith(part).filter((id) => spared.includes(id))).toEqual([]);
});

it('puts each module into one file only', () => {
  const placed = [...first, ...files.flatMap(({ ids }) => ids)];
  expect(placed.sort()).toEqual([...app.keys()].sort());
});

// The four modules add up to 201,000 bytes. The limit is not strict: at 10,000 bytes axis and pdf
// still share a file of 100,500.
it.each([
  [3 * LARGE, [['chart', 'axis', 'pdf', 'label']]],
  [
    1.5 * LARGE,
    [
      ['chart', 'axis'],
      ['pdf', 'label'],
    ],
  ],
  [LARGE / 10, [['chart'], ['axis', 'pdf'], ['label']]],
])(
  'divides among files of %i bytes without losing a module or leaving a file empty',
  (most, files) => expect(divide(app, ['chart', 'axis', 'pdf', 'label'], most)).toEqual(files),
);
