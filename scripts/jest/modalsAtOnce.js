// Jest's own modal never reports that it has come or gone, so here no modal waits for its turn.
jest.mock('@/platform/ModalView', () => ({
  get ModalView() {
    return require('react-native').Modal;
  },
}));
