/*
 * Shows the backdrop plain and dimmed, both marked to fill the screen.
 */
import type { Sample } from '@/packages/foundation/sample';
import { BackgroundView } from './BackgroundView';

export const Plain: Sample = () => <BackgroundView />;

Plain.fillsScreen = true;

export const Dimmed: Sample = () => <BackgroundView overlay />;

Dimmed.fillsScreen = true;
