// A test that imports this file first gets the real modals, over a stand-in for their native view.

jest.unmock('@/platform/ModalView');
jest.unmock('react-native/Libraries/Modal/Modal');
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () =>
  jest.requireActual('./NativeModal'),
);
