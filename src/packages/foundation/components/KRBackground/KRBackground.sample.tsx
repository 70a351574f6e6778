/*
 * Shows the tertiary gradient with its animation switched on.
 */
import type { Sample } from '@/packages/foundation/sample';
import { KRBackground } from './KRBackground';

export const Tertiary: Sample = () => <KRBackground type="tertiary" isAnimated />;

Tertiary.fillsScreen = true;
