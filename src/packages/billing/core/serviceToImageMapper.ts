/*
 * Maps service names to pictures through a fixed table.
 */
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Images } from '../theme';

const serviceImages = new Map<string, PictureSource>([
  ['TV', Images.tvDark],
  ['DATA', Images.mobileDark],
  ['ROAMING', Images.tvDark],
  ['BROADBBAND', Images.tvDark],
  ['HOMEPHONE', Images.routerDark],
]);

/** An icon for each service that has one. */
export const ServiceToImageMapper = ({ services = [] }: { services?: string[] } = {}) =>
  services.flatMap((service): PictureSource[] => {
    // A service without a picture is dropped, so results need not line up with the input: ['TV',
    // 'X', 'DATA'] gives two pictures.
    const image = serviceImages.get(service);
    return image ? [image] : [];
  });
