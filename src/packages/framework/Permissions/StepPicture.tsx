/*
 * Draws the picture of a permission step, or nothing when the assistant's bubble stands in its
 * place, and holds the props that the steps share.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { findPicture } from '@/packages/foundation/images';
import type { PimoPlacement } from './usePimoPlacement';

export interface PermissionStepProps extends PimoPlacement {
  /** Catalogue keys. */
  description?: string;
  actionTitle1?: string;
  /** A key of `stepsImages`. */
  image?: string;
  stepsImages?: object;
  onNextStep?: () => void;
}

export const StepPicture = ({
  image,
  stepsImages = {},
  withPimo,
  testID,
}: PermissionStepProps & { testID: string }) =>
  withPimo ? null : (
    <Icon
      name={findPicture(stepsImages, image)}
      size={107}
      style={styles.picture}
      testID={testID}
    />
  );

/**
 * Shifted 45 past the end edge, so 62 of the 107 points lie inside the parent, which must reserve
 * the height itself.
 */
const styles = StyleSheet.create({ picture: { position: 'absolute', end: -45 } });
