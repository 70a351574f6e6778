/*
 * Binds the draft form to the contact rules, with `start` laid over empty values so that omitted
 * fields are still defined.
 */
import { contactDataSchema, emptyContact, type ContactValues } from './contactValues';
import { useDraftForm } from './useDraftForm';

export const useContactForm = (
  start?: Partial<ContactValues>,
  onChange?: (values: ContactValues) => void,
) => useDraftForm<ContactValues>(contactDataSchema, { ...emptyContact, ...start }, onChange);

export type ContactForm = ReturnType<typeof useContactForm>;
