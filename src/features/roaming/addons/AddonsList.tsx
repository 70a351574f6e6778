/*
 * Lists add-ons as rows under a heading, each row in its own card. A press opens the detail for
 * the ids that have one, and hands on the line so that the detail reads the same subscription.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { RowCard, Section } from '../Section';
import { ACTIVE_ADDONS, type RoamingAddon } from './roamingAddons';

interface AddonsListProps {
  data: RoamingAddon[];
  /** The line that has them. */
  serviceNumber?: string;
  /** Catalogue keys. */
  title?: string;
  description?: string;
}

/**
 * A press on an add-on outside ACTIVE_ADDONS, or on one without an id, does nothing.
 */
function openDetail(id = '', serviceNumber?: string) {
  if (ACTIVE_ADDONS.includes(id))
    navigationAdapter.navigate('AddonDetailScreen', { id, serviceNumber });
}

export const AddonsList = ({
  data,
  serviceNumber,
  title = 'roaming_addons_section_title',
  description,
}: AddonsListProps) => (
  <Section title={title} description={description}>
    {data.map((addon, index) => (
      <RowCard
        key={index}
        title={addon.title}
        description={addon.description}
        iconName={addon.icon}
        onPress={() => openDetail(addon.id, serviceNumber)}
      />
    ))}
  </Section>
);
