export { AuthApi } from './authApi';
export { BGW } from './bgw';
export { getCash, removeCash, setCash } from './deviceCache';
export { CACHE_POLICY, execute } from './execute';
export { config } from './httpClient';
