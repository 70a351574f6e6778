/*
 * Shows the usage graphs screen in three states, full, loading and failed, all drawn by one host
 * component with sample charts.
 */
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { charts, useFailedLoad, useSampleImages } from '../sampleData';
import { UsageUserGraphs, type UsageUserGraphsProps } from './UsageUserGraphs';

/**
 * The rest of the props are spread last, so a sample's own `isLoading` or error wins over the
 * defaults.
 */
const Host = ({ report, ...props }: SampleProps & UsageUserGraphsProps) => (
  <UsageUserGraphs
    title="usage_screen_title"
    usage={{ user: { name: 'Petr Svoboda' }, userUsageInfo: charts }}
    images={useSampleImages()}
    onClose={report('onClose')}
    {...props}
  />
);

export const Full: Sample = (props) => <Host {...props} />;
export const Loading: Sample = (props) => <Host {...props} isLoading />;
export const Failed: Sample = (props) => <Host {...props} {...useFailedLoad()} />;

for (const sample of [Full, Loading, Failed]) sample.fillsScreen = true;
