export { ConfirmationMenu } from '../ContractCancellation/ConfirmationMenu';
export { AddonsCard } from './AddonsCard';
export { AddOnsExtraData } from './AddOnsExtraData';
export { AddOnsInlineContent } from './AddOnsInlineContent';
export { AddonsItemLoading } from './AddonsItemLoading';
export { AddOnsList } from './AddOnsList';
export { Row } from './Row';
