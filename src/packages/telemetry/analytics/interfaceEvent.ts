import { EventTypes, UIElements } from '../core/constants';

export interface InterfaceAction {
  /** The name of the element's handler, such as "onPress". */
  action: string;
  element: string;
  id: string | number;
}

const isOwnAction = (element: string, action: string) =>
  Object.entries(UIElements).some(
    ([name, actions]) => name === element && actions.some((own) => own === action),
  );

/** What is reported of something that the user did with an element of the screen. */
export function describeInterfaceEvent({ action, element, id }: InterfaceAction) {
  const name = `${element} - ${id}`;
  if (!isOwnAction(element, action)) return { type: EventTypes.custom, name, value: action };
  if (element === 'RefreshControl') {
    return { type: EventTypes.swipe, name, value: 'Swiped page for refresh' };
  }
  if (element === 'TabView') {
    return { type: EventTypes.UIChange, name: element, value: `Selected Page ${id}` };
  }
  return { type: EventTypes.controls, name, value: action };
}
