import { KR_WEB_PRODUCTION_URL } from '@/core/website/website';

/** The address of a page of the web, or nothing where the link is of any other kind. */
export function toWebAddress(link: string) {
  const address = link.trim().replace(/^www\./i, 'https://$&');
  return /^https?:\/\/[^\s/]/i.test(address) ? address : undefined;
}

/** The slash between the two keeps a path such as ".other.example" from changing the host. */
export const toPictureAddress = (path: string) =>
  `${KR_WEB_PRODUCTION_URL}/${path.replace(/^\/+/, '')}`;

export const getYouTubeId = (address: string) =>
  /(?:youtu\.be\/|\/(?:embed|shorts|v)\/|[?&]v=)([\w-]+)/.exec(address)?.[1] ?? '';
