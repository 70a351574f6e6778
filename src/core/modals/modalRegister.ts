import type { JSXElementConstructor } from 'react';

import type { ModalDefinition } from './modalDefinition';
import type { ModalName, RegisteredModal } from './modalEnum';
import type { ModalBodyProps } from './useModal';

type ModalBody<Name extends ModalName> = JSXElementConstructor<ModalBodyProps<Name>>;

/** Each modal's component takes the parameters that belong to its name. */
export type ModalRegister = {
  readonly [Name in RegisteredModal]: ModalDefinition & {
    component: ModalBody<Name>;
  };
};
