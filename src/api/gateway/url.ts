import { BGW_URL } from '@/core/config/environment';

/** A path of the gateway as a whole address; an address stays as it is. */
export const getUrl = (path: string) => (path.startsWith('http') ? path : `${BGW_URL}${path}`);

export const getEndpointUrl = (servicePath: string, endpointPath: string) =>
  `${servicePath}${endpointPath}`;
