export { usePromiseToPay } from './PromiseToPayModal/usePromiseToPay';
