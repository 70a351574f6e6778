import type { ComponentProps } from 'react';

import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';

interface DashboardSectionTitleProps extends Pick<ComponentProps<typeof SectionTitle>, 'style'> {
  /** A catalogue key; it also ends the test key. */
  title: string;
}

export const DashboardSectionTitle = ({ title, style }: DashboardSectionTitleProps) => (
  <SectionTitle i18nKey={title} style={style} testKey={`qma_12_dashboard_section_title_${title}`} />
);
