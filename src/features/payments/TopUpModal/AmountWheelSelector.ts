export { KRWheelSelector as AmountWheelSelector } from '@/packages/foundation/components/KRWheelSelector/KRWheelSelector';
