/*
 * Tells which network services a line has switched on and switches them on or off. The table of
 * services is fixed, and a line keeps only the ids of its active ones in line.services. The query
 * compares the table with that list, and the mutation rewrites it, so a change shows in the next
 * query.
 */
import { GraphQLError } from 'graphql';

import type {
  MutationcreateServiceOrderArgs,
  QuerypostServiceQualificationArgs,
  TMF645ServiceQualification,
} from '../../../src/graphql/generated/schema';
import { newCode } from '../../state/orders';
import { type Context, requireCaller } from './context';
import { requireLine } from './lines';

/** The services that can be switched on and off, by category. */
const services: Record<string, { id: string; name: string }[]> = {
  CAT_SIM_SUSPEND: [{ id: 'SERVICE_SIM_SUSPEND_LOST_STOLEN', name: 'Blokace SIM karty' }],
  CAT_CALL_FORWARD: [{ id: 'SERVICE_CALL_FORWARD', name: 'Přesměrování hovorů' }],
  CAT_CALL_WAITING: [{ id: 'SERVICE_CALL_WAITING', name: 'Druhý hovor na lince' }],
  CAT_BARRING: [{ id: 'SERVICE_BARRING', name: 'Omezení hovorů' }],
};
/**
 * The same services in one flat list, each with its category, so that both resolvers can search by
 * id or category without walking the table.
 */
const allServices = Object.entries(services).flatMap(([category, list]) =>
  list.map((service) => ({ ...service, category })),
);

export const serviceQueries = {
  postServiceQualification: (
    _: unknown,
    { query }: QuerypostServiceQualificationArgs,
    context: Context,
  ): TMF645ServiceQualification => {
    const { relatedParty, searchCriteria } = query.serviceQualification;
    // Takes the first related party whatever its role, whereas createServiceOrder looks for the
    // subscriber.
    const line = requireLine(requireCaller(context), relatedParty?.[0]?.id);
    // CAT_ALL_ITEMS matches every service, any other name only its own category, and a missing one
    // nothing. A service id narrows that further: CAT_BARRING with SERVICE_CALL_WAITING gives an
    // empty list.
    const category = searchCriteria?.category?.name;
    const serviceId = searchCriteria?.service?.id;
    // Taken once so that both dates in the answer are equal.
    const now = new Date().toISOString();
    return {
      id: newCode(10),
      effectiveQualificationDate: now,
      queryServiceQualificationDate: now,
      instantSyncQualification: true,
      relatedParty: relatedParty?.map(({ id, role }) => ({ id, role, atType: 'RelatedParty' })),
      searchCriteria: {
        category: { name: category, atType: 'ServiceCategoryRef' },
        service: { id: serviceId },
      },
      serviceQualificationItem: allServices
        .filter((service) => category === 'CAT_ALL_ITEMS' || category === service.category)
        .filter(({ id }) => !serviceId || serviceId === id)
        .map(({ id, name, category: group }) => ({
          id,
          atType: 'ServiceQualificationItem',
          service: {
            id,
            name,
            category: group,
            state: line.services.includes(id) ? 'active' : 'inactive',
            atType: 'ServiceRefOrValue',
          },
        })),
    };
  },
};

export const serviceMutations = {
  createServiceOrder: (
    _: unknown,
    { serviceOrderCreate }: MutationcreateServiceOrderArgs,
    context: Context,
  ) => {
    const { relatedParty, serviceOrderItem } = serviceOrderCreate;
    const subscriber = relatedParty?.find(({ role }) => role === 'subscriber');
    const line = requireLine(requireCaller(context), subscriber?.id);
    // Items take effect one by one in the order given, so for two items on the same service the
    // later state holds.
    for (const { service } of serviceOrderItem ?? []) {
      // Goes through the known services, so that only ids from the table can get into
      // line.services.
      const id = allServices.find((known) => known.id === service?.id)?.id;
      if (!id) throw new GraphQLError('There is no such service.');
      // An item without a state is accepted and changes nothing.
      if (!service?.state) continue;
      // Takes the id out first and puts it back only for active. Switching on twice thus leaves
      // one entry, and any other state means off.
      line.services = line.services.filter((active) => active !== id);
      if (service.state === 'active') line.services.push(id);
    }
    // The order gets a fresh id but isn't stored here; the items are echoed with the ids the
    // caller gave them.
    return { id: newCode(10), serviceOrderItem: serviceOrderItem?.map(({ id }) => ({ id })) };
  },
};
