import type { FieldErrors, FieldValues, Resolver } from 'react-hook-form';

import { firstError, type Check } from './checks';

/** Lets a form judge all its fields by rules of its own, in place of the rules of its inputs. */
export const formResolver =
  <Values extends FieldValues>(rules: { [Name in keyof Values]?: Check[] }): Resolver<Values> =>
  (values, _context, { fields }) => {
    const errors: FieldErrors = {};
    for (const name of Object.keys(rules)) {
      const message = firstError(rules[name] ?? [], values[name], values);
      const ref = fields[name as keyof typeof fields]?.ref;
      if (message) errors[name] = { type: 'validate', message, ref };
    }
    return Object.keys(errors).length > 0
      ? { values: {}, errors: errors as FieldErrors<Values> }
      : { values, errors: {} };
  };
