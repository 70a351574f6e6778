import { requireOptionalNativeModule } from 'expo';

interface NativeAnswer {
  status: number;
  data: string;
}

interface PreNetworkModule {
  makeGetRequest(address: string): Promise<NativeAnswer>;
  makePostRequest(address: string, body: string): Promise<NativeAnswer>;
}

/** Reaches the test environments from Android. Only the operator's test builds link it. */
export const NativeNetworkClient =
  requireOptionalNativeModule<PreNetworkModule>('KRPreNetworkModule');
