import { refuse } from '../http/messages';

/** A failure that somebody asked for. A field that is left out matches every call. */
export type Fault = {
  service?: string;
  operation?: string;
  /** The e-mail address of the person whose call it is. */
  customer?: string;
  answer: FaultAnswer;
  /** How many more calls it hits; without it, all until it is taken away. */
  count?: number;
};

export type FaultAnswer = {
  /** The call does its work first, and only its answer is late, wrong or lost. */
  afterActing?: boolean;
  /** Milliseconds to wait; alone, the call is then answered as usual. */
  delay?: number;
  /** Cuts the connection without an answer. */
  refuse?: boolean;
  status?: number;
  /** Sent as it stands, so that it can be broken JSON; or any value, sent as JSON. */
  body?: unknown;
  /** The message of a GraphQL error. */
  graphqlError?: string;
  /** The usual answer, with null at these paths. */
  holes?: string[];
};

const isText = (value: unknown) => value === undefined || typeof value === 'string';
const isFlag = (value: unknown) => value === undefined || typeof value === 'boolean';
const isNumber = (least: number, most: number) => (value: unknown) =>
  value === undefined ||
  (Number.isInteger(value) && Number(value) >= least && Number(value) <= most);

const checks: Record<string, (value: unknown) => boolean> = {
  service: isText,
  operation: isText,
  customer: isText,
  count: isNumber(1, 1_000_000),
  answer: (value) => typeof value === 'object' && value !== null && Object.keys(value).length > 0,
};

const answerChecks: Record<string, (value: unknown) => boolean> = {
  delay: isNumber(0, 600_000),
  afterActing: isFlag,
  refuse: isFlag,
  status: isNumber(200, 599),
  body: () => true,
  graphqlError: isText,
  holes: (value) =>
    value === undefined ||
    (Array.isArray(value) && value.every((path) => typeof path === 'string')),
};

/** A misspelt field would make a fault that never strikes or hits everything, so it is an error. */
export function readFault(value: Record<string, unknown>): Fault {
  const check = (part: Record<string, unknown>, rules: typeof checks) => {
    for (const name of new Set([...Object.keys(part), ...Object.keys(rules)])) {
      if (!rules[name]?.(part[name])) {
        throw refuse(400, 'invalidFault', `The field "${name}" is unknown or has a wrong value.`);
      }
    }
  };
  check(value, checks);
  check(value.answer as Record<string, unknown>, answerChecks);
  return { ...value } as Fault;
}

export type Call = { service: string; operation: string; customer?: string };

/** The first fault that fits a call, counted down. */
export function takeFault(faults: Fault[], call: Call): FaultAnswer | undefined {
  const index = faults.findIndex((fault) =>
    (['service', 'operation', 'customer'] as const).every(
      (key) => fault[key] === undefined || fault[key] === call[key],
    ),
  );
  const fault = faults[index];
  if (fault?.count !== undefined) {
    fault.count -= 1;
    if (fault.count <= 0) faults.splice(index, 1);
  }
  return fault?.answer;
}
