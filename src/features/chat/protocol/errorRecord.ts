/*
 * Turns a failure into a record of the assistant, so that it is drawn as a bubble like any other
 * answer. `errorText` picks the wording: the translated apology, or in the test environment the
 * details of an `Error`.
 */
import type { AxiosError } from 'axios';

import { AppEnvEnum, getEnv } from '@/core/config/environment';
import { jsonText } from '@/core/logger/jsonText';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { Translator } from '@/packages/foundation/services/translator';
import { valueAt } from './reading';
import { asText, Channel, toAssistantRecord } from './records';

/**
 * Goes by the flag that axios sets on its errors, so the axios import stays a mere type.
 */
export const isHttpError = (failure: unknown): failure is AxiosError =>
  valueAt(failure, 'isAxiosError') === true;

function errorText(failure: unknown) {
  // A call without a failure ends here in every environment, as undefined is no `Error`.
  if (getEnv() !== AppEnvEnum.TEST || !(failure instanceof Error)) {
    return Translator.translate('pimo_modal_error_message');
  }
  const { name, message, stack } = failure;
  const text = `${Translator.translate('pimo_modal_debug_message')} name: ${name} message: ${message} stack: ${stack}`;
  if (!isHttpError(failure)) return text;

  const { code, response } = failure;
  // Just HTTP failures get this far: they gain the code and the response body, and are logged as
  // well.
  const whole = `${text}code: ${code} response: ${jsonText(response?.data)}`;
  LoggerManager.warn(whole);
  return whole;
}

/** The assistant's word on a failure; a test build adds what it knows of an error. */
export const handleErrorMessage = (failure?: unknown) =>
  toAssistantRecord(
    [
      {
        messageId: 1,
        relatesTo: 0,
        sequence: 1,
        content: { textMessage: asText(errorText(failure)) },
      },
    ],
    { channel: Channel.QMA, closeConversation: false },
  );
