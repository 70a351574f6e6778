/*
 * Builds the metadata sent along with a conversation, and strips share codes from records.
 * `createMetadata` fills in defaults for what the caller leaves out and adds a login action if
 * either code is present. `withoutShareCodes` copies records through JSON and drops the codes by
 * name.
 */
import { KR_WEB_PRODUCTION_URL } from '@/core/website/website';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { MessageHint, type Channel } from './records';

/**
 * Just `channel` is required. One of the two codes is enough for the login action, and the other
 * is then left undefined.
 */
export interface MetadataOptions {
  channel: Channel;
  hint?: MessageHint;
  serviceNumber?: string;
  topic?: string;
  topicSource?: string;
  feAccount?: { id: string; entityType: string };
  sharedCode?: string;
  kridSharedCode?: string;
}

/** What goes with the start of a conversation and with every message. */
export const createMetadata = ({
  channel,
  hint = MessageHint.TEXT,
  serviceNumber,
  topic = 'generalKR1',
  topicSource = 'TEXT',
  feAccount,
  sharedCode,
  kridSharedCode,
}: MetadataOptions) => ({
  channel,
  debug: false,
  errors: [],
  feBrowser: 'QMA',
  feDevice: 'mobile',
  feOs: 'QMA',
  hint,
  language: messageCatalogue.locale,
  serviceNumber,
  topic,
  topicSource,
  url: `${KR_WEB_PRODUCTION_URL}/DAVivad/`,
  version: 'QMA',
  feAccount,
  actions:
    sharedCode || kridSharedCode
      ? [
          {
            input: { kridSharedCode, sharedCode, sessionEvent: 'login' },
            methodName: 'sessionEvent',
            resultVariable: 'cdRes',
          },
        ]
      : [],
});

export type Metadata = ReturnType<typeof createMetadata>;

/**
 * Has to match the names under `input` in `createMetadata`: a code renamed there alone would stay
 * in the stored records. The names are matched at any depth.
 */
const shareCodeNames = ['kridSharedCode', 'sharedCode'];

/** A share code lets its holder in as the customer, and the conversation is stored on the device. */
export const withoutShareCodes = <Records extends object>(records: Records): Records =>
  JSON.parse(
    JSON.stringify(records, (name, value: unknown) =>
      shareCodeNames.includes(name) ? undefined : value,
    ),
  );
