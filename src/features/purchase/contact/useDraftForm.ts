import { useEffect, useEffectEvent } from 'react';
import { useForm, type DefaultValues, type FieldValues, type Path } from 'react-hook-form';

import { formResolver } from '@/core/ui/forms/formResolver';

/** A form that is judged with every key, and tells of every change so that nothing typed is lost. */
export function useDraftForm<Values extends FieldValues>(
  schema: Parameters<typeof formResolver<Values>>[0],
  start: Values,
  onChange?: (values: Values) => void,
) {
  const form = useForm<Values>({
    mode: 'all',
    resolver: formResolver(schema),
    defaultValues: start as DefaultValues<Values>,
  });
  const { subscribe, trigger } = form;
  // The form goes on changing the record that it hands out.
  const report = useEffectEvent((values: Values) => onChange?.({ ...values }));
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => report(values) }),
    [subscribe],
  );
  // A value that was there before tells what is wrong with it, or nobody could see why the form is not valid.
  const judge = useEffectEvent(() =>
    trigger(Object.keys(start).filter((name) => start[name]) as Path<Values>[]),
  );
  useEffect(() => void judge(), []);
  return form;
}
