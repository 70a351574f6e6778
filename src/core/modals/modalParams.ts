import type { FromLink } from '@/core/links/deepLink';
import type { ModalName, RegisteredModal } from './modalEnum';

/**
 * The parameters of each modal that takes any. The feature that owns a modal adds them in its
 * `params.ts`, with `declare module '@/core/modals/modalParams'`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the features fill it
export interface ModalParamList {}

export type ModalParams<Name extends ModalName> = Name extends keyof ModalParamList
  ? ModalParamList[Name] & FromLink
  : FromLink;

/** The modals that open without any parameter. */
export type PlainModalName = {
  [Name in RegisteredModal]: Record<never, never> extends ModalParams<Name> ? Name : never;
}[RegisteredModal];

/** What a modal is opened with. */
export type ModalArguments<Name extends ModalName> = [Name] extends [PlainModalName | '']
  ? [params?: ModalParams<Name>]
  : [params: ModalParams<Name>];
