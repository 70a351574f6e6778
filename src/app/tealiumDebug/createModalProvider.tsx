/*
 * Builds a provider, a component and a context around one modal component. The provider holds
 * visibility and data, shares them through the context and draws the modal after its children, so
 * whatever lies below it can open the modal with openModal and hand it data. Closing changes only
 * the visibility; the data stays for the next opening.
 */
import {
  createContext,
  useContext,
  useMemo,
  useState,
  type ComponentType,
  type ReactNode,
} from 'react';

export interface ModalContextValue<Data> {
  isModalVisible: boolean;
  data: Data;
  /** Keeps the data of the last time when it is given none. */
  openModal: (data?: Data) => void;
  closeModal: () => void;
}

const ignore = () => undefined;

/** Makes a modal that everything below its provider can open. */
export function createModalProvider<Data>(
  Component: ComponentType<ModalContextValue<Data>>,
  initialData: Data,
) {
  // Applies where there is no provider above: the modal counts as closed, and opening or closing
  // it does nothing.
  const ModalContext = createContext<ModalContextValue<Data>>({
    isModalVisible: false,
    data: initialData,
    openModal: ignore,
    closeModal: ignore,
  });

  const ModalComponent = () => <Component {...useContext(ModalContext)} />;

  function ModalProvider({ children }: { children?: ReactNode }) {
    const [isModalVisible, setIsModalVisible] = useState(false);
    const [data, setData] = useState(initialData);
    // The same object lasts until visibility or data change, so a new render of the provider alone
    // does not redraw the context's readers.
    const value = useMemo(
      () => ({
        isModalVisible,
        data,
        openModal(newData?: Data) {
          // Any falsy value counts as none, so an empty string leaves the earlier data in place.
          if (newData) setData(newData);
          setIsModalVisible(true);
        },
        closeModal: () => setIsModalVisible(false),
      }),
      [isModalVisible, data],
    );
    return (
      <ModalContext.Provider value={value}>
        {children}
        <ModalComponent />
      </ModalContext.Provider>
    );
  }

  return { ModalProvider, ModalComponent, ModalContext };
}
