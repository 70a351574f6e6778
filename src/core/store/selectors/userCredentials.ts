/*
 * Hands out the whole `userCredentials` slice, which is persisted in secure storage.
 */
import type { RootState } from '../store';

export const selectUserCredentials = ({ userCredentials }: RootState) => userCredentials;
