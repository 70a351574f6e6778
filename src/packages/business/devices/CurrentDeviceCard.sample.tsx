/*
 * Shows the device card with its optional parts switched on: an own name, an extra row, the
 * upgrade button and the foldable details.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { CurrentDeviceCard } from './CurrentDeviceCard';
import { phonePicture } from './sampleDevices';

/**
 * The card does not store the name, so the sample keeps it in state; without that, a saved rename
 * would never show in the header.
 */
export const WithNameAndDetails: Sample = ({ report }) => {
  const [name, setName] = useState('Alena’s phone');
  return (
    <CurrentDeviceCard
      mobileName={name}
      onMobileNameChange={setName}
      image={phonePicture}
      deviceType="Lumen"
      deviceName="Arc 12 Pro"
      deviceExtraInfo={[{ title: 'soho_devices_assigned_to', subTitle: 'Alena Dvořáková' }]}
      onPressUpgradenow={report('onPressUpgradenow')}
      withShowMore
      showMoreContent={{
        description: 'Bought in March 2025, with two years of warranty.',
        data: [
          { label: 'Storage', value: '256 GB' },
          { label: 'Colour', value: 'Graphite' },
        ],
      }}
    />
  );
};
