/** Something on which a customer is logged in to the TV app. */
export type Device = {
  id: string;
  /** What the customer calls it. */
  name: string;
  family: 'SmartTV' | 'Laptop' | 'Tablet' | 'Mobile' | 'SetTopBox';
  model?: string;
};

export const device = (
  id: string,
  name: string,
  family: Device['family'],
  model?: string,
): Device => ({ id, name, family, model });
