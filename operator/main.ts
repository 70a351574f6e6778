/*
 * Starts the operator from the command line, then prints its address and the customers to log in
 * as. A failed start prints its message alone and sets the exit code to 1.
 */
import path from 'node:path';

import { startOperator } from './startOperator';

async function main(): Promise<void> {
  // An empty PORT counts as unset, and 0 lets the system choose a free port.
  const port = Number(process.env.PORT || 3210);
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`PORT must be a number from 0 to 65535, not "${process.env.PORT}".`);
  }
  const { url, people } = await startOperator({
    port,
    dist: process.argv[2] ?? path.join(__dirname, '..', 'dist'),
  }).catch((error: NodeJS.ErrnoException) => {
    throw error.code === 'EADDRINUSE'
      ? new Error(`Port ${port} is in use: stop what runs there, or choose another with PORT.`)
      : error;
  });

  const width = Math.max(...people.map(({ email }) => email.length));
  console.log(`My Korimo runs at ${url}\n\nLog in as one of these customers:`);
  for (const { email, about } of people) console.log(`  ${email.padEnd(width)}  ${about.en}`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
