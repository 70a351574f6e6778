/**
 * Keeps prepared answers and failures and finds them by the parameters of a request. They are
 * filed under a text made of the sorted parameters, and get makes the same text to look them up,
 * with the default answer where nothing matches. Whether the mapper is to be used is a separate
 * question: useMock answers it, and get does not check.
 */
export type MockParams = Record<string, unknown>;

type MockFunction = (request: {
  keyObject?: MockParams;
  mockMap: Map<string, unknown>;
  defaultResponse: unknown;
  body?: unknown;
}) => unknown;

/** The same text for the same parameters, in whatever order they come. */
export const paramsToString = (params: MockParams = {}) =>
  Object.entries(params)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map((entry) => entry.join('='))
    .join('&');

/** Can stand in for one family of REST endpoints. Every mapper is off until somebody turns it on. */
export class MockMapper {
  readonly mockMap = new Map<string, unknown>();
  readonly errorMockMap = new Map<string, unknown>();
  mockFunction?: MockFunction;
  useMockFunction: () => Promise<boolean> = async () => false;

  constructor(readonly defaultMockData: unknown) {}

  add(params: MockParams, response: unknown) {
    // The parameters { b: 2, a: 1 } are filed under a=1&b=2, and a second answer for them replaces
    // the first.
    this.mockMap.set(paramsToString(params), response);
    return this;
  }

  addError(params: MockParams, error: unknown) {
    this.errorMockMap.set(paramsToString(params), error);
    return this;
  }

  remove = (params: MockParams) => this.mockMap.delete(paramsToString(params));

  /**
   * Leaves the mock function and the on/off switch as they are.
   */
  reset = () => {
    this.mockMap.clear();
    this.errorMockMap.clear();
  };

  async get(params?: MockParams, body?: unknown) {
    const { mockMap, errorMockMap, defaultMockData, mockFunction } = this;
    // A mock function takes over entirely: prepared failures are not thrown, and it has to read
    // mockMap itself.
    if (mockFunction) {
      return mockFunction({ keyObject: params, mockMap, defaultResponse: defaultMockData, body });
    }
    const key = paramsToString(params);
    // A failure wins over an answer filed under the same parameters.
    if (errorMockMap.has(key)) throw errorMockMap.get(key);
    return mockMap.has(key) ? mockMap.get(key) : defaultMockData;
  }

  setMockFunction(mockFunction: MockFunction) {
    this.mockFunction = mockFunction;
    return this;
  }

  useMock = () => this.useMockFunction();

  setUseMockFunction(useMockFunction: () => Promise<boolean>) {
    this.useMockFunction = useMockFunction;
    return this;
  }

  enable() {
    this.useMockFunction = async () => true;
  }

  disable() {
    this.useMockFunction = async () => false;
  }
}

export const buildMockMapper = (defaultMockData: unknown) => new MockMapper(defaultMockData);
