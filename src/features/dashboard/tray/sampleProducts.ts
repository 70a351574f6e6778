/*
 * Makes product records in the shape getTrayData reads, for its test and for the tray sample.
 */
import { Roles } from '@/core/session/userModel';
import { CharacteristicsNames } from '@/graphql/model/characteristics';
import type { TrayProduct } from './getTrayData';

/**
 * The id is the kind followed by the number, so two products of one kind need different numbers to
 * be told apart.
 */
export const product = (kind: string, number = '', name?: string): TrayProduct => ({
  id: kind + number,
  name,
  productCharacteristic: [{ name: CharacteristicsNames.SubscriptionType, value: kind }],
  relatedParty: [{ id: number, role: Roles.SUBSCRIBER }],
});

/**
 * Deliberately not in category order, so the grouping has something to sort. Dropping any one
 * leaves six, the most for one row.
 */
export const sevenProducts = [
  product('KrtvSubscription', '910000001'),
  product('GsmSubscription', '+420 777 123 456', 'Korimo Tarvo'),
  product('GsmSubscription', '420608111222'),
  product('FbbSubscription', '910000002'),
  product('FmsSubscription', '910000003'),
  product('FixSubscription', '222333444'),
  product('SecSubscription'),
];
