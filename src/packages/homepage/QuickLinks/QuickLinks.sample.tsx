/*
 * Sample states of QuickLinks: a filled list, one that is loading and one that failed.
 */
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { PimoAssets } from '../Pimo/pimoAssets';
import { QuickLinks, type QuickLink } from './QuickLinks';

/**
 * Four links, one more than the closed list shows, so the toggle appears as well. The second has
 * buttonProps and so shows the row with a button. Each press is reported under the link's title.
 */
const linksOf = ({ report }: SampleProps): QuickLink[] =>
  [
    { title: 'need_help_section_pimo' },
    { title: 'korimo_apps_section_korimo_tv', buttonProps: { text: 'korimo_apps_section_get' } },
    { title: 'need_help_section_stores_map' },
    { title: 'need_help_section_care_center' },
  ].map((link) => ({ ...link, icon: PimoAssets.pimo, onPress: report(link.title) }));

const title = 'need_help_section_header';

export const Links: Sample = (props) => <QuickLinks title={title} links={linksOf(props)} />;

export const Loading: Sample = () => <QuickLinks title={title} isLoading />;

export const Failed: Sample = ({ report }) => (
  <QuickLinks
    title={title}
    error={{ message: 'error_general_title', withCardShadow: true, onPress: report('onPress') }}
  />
);
