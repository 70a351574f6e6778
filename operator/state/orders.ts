import { randomInt } from 'node:crypto';

import type { Family } from './catalogue';
import type { Customer, Product } from './customer';
import { later } from './later';

export type Order = {
  id: string;
  state: 'acknowledged' | 'cancelled' | 'completed' | 'failed' | 'inProgress' | 'paying';
  /** Set once an ordered eSIM can be installed. */
  substate?: 'preactivated';
  /** What the order is for, in the words of the ordering service. */
  categories: string[];
  placed: string;
  /** When it takes effect, if not at once. */
  starts?: string;
  billingAccountId: string;
  /** The account that will pay for a new subscription; it lists the order, too. */
  digitalAccountId?: string;
  /** Missing while a new service has no number yet. */
  serviceNumber?: string;
  family: Family;
  items: OrderItem[];
  /** Crowns that it comes to, whenever they are charged. */
  price?: number;
  /** The percentage that a code has taken off. */
  promotion?: number;
  /** What else the customer has agreed to in a cart. */
  agreed?: { deliveredTo?: string; portedNumber?: string };
  /** With this code another operator may take the number over. */
  portoutCode?: string;
  paymentId?: string;
  /** Belongs to the past with which the customer starts. */
  isGiven?: boolean;
};

type OrderItem = {
  action: 'add' | 'delete' | 'modify';
  offering?: string;
  characteristics?: Record<string, string>;
};

export type OrderDetails = Pick<Order, 'categories' | 'items'> & Partial<Order>;

export const newCode = (digits: number) => String(randomInt(10 ** digits)).padStart(digits, '0');

export const isOpen = ({ state }: Order) => state === 'acknowledged' || state === 'inProgress';

/** Keeps an order about a product, newest first. */
export function placeOrder(customer: Customer, product: Product, details: OrderDetails): Order {
  const order: Order = {
    id: newCode(10),
    state: 'acknowledged',
    placed: new Date().toISOString(),
    billingAccountId: product.billingAccountId,
    serviceNumber: product.serviceNumber,
    family: product.type === 'tv' ? 'PRKRTV' : 'PRGSMSUB',
    ...details,
  };
  customer.orders.unshift(order);
  return order;
}

const UNTIL_STARTED = 5;
const UNTIL_COMPLETED = 15;
/** A pack is bought to be used right away. */
const UNTIL_ADD_ON_WORKS = 2;

/** Carries an order out in seconds, or on the day for which it was placed. */
export function carryOut(customer: Customer, order: Order, complete: () => void): void {
  const wait = order.starts ? Math.max(0, Date.parse(order.starts) - Date.now()) / 1000 : 0;
  order.state = 'acknowledged';
  later(customer, wait + UNTIL_STARTED, () => {
    if (isOpen(order)) order.state = 'inProgress';
  });
  const duration = order.categories.includes('addon') ? UNTIL_ADD_ON_WORKS : UNTIL_COMPLETED;
  later(customer, wait + duration, () => {
    if (!isOpen(order)) return;
    order.state = 'completed';
    complete();
  });
}
