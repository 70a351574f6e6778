import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';

// The phone's environment replaces this function, and keeps the one that reaches the network.
export const reachNetwork = (globalThis as unknown as { originalfetch: typeof fetch })
  .originalfetch;

/** Starts an operator on a free port. */
export async function spawnOperator() {
  const operator = spawn(process.execPath, ['--import', 'tsx', 'operator/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  for await (const line of createInterface({ input: operator.stdout })) {
    const url = /http:\S+/.exec(line)?.[0];
    if (url) return { url, stop: () => operator.kill() };
  }
  throw new Error('The operator has not started.');
}
