import { useCurrentAccountObserver } from './useCurrentAccountObserver';

export default function AccountObserver() {
  useCurrentAccountObserver();
  return null;
}
