import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { RowCard, Section } from '../Section';
import { ACTIVE_ADDONS, type RoamingAddon } from './roamingAddons';

interface AddonsListProps {
  data: RoamingAddon[];
  /** Catalogue keys. */
  title?: string;
  description?: string;
}

function openDetail(id = '') {
  if (ACTIVE_ADDONS.includes(id)) navigationAdapter.navigate('AddonDetailScreen', { id });
}

export const AddonsList = ({
  data,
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
        onPress={() => openDetail(addon.id)}
      />
    ))}
  </Section>
);
