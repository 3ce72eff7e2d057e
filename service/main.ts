/*
 * Starts the local service from the command line and prints where it answers and how to sign in.
 */
import { parseArgs } from 'node:util';
import { createService } from './createService';
import { demoAccount, newcomerAccount } from './data/accounts';
import { isSeedName, seeds } from './world';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '4400' }, seed: { type: 'string', default: 'demo' } },
});

const start = async () => {
  const { seed } = values;
  // Checked before the service is created, so a mistyped seed ends with the list of valid names.
  if (!isSeedName(seed))
    throw new Error(`There is no seed "${seed}". Take one of: ${Object.keys(seeds).join(', ')}.`);
  const { url } = await createService({ port: Number(values.port), seed, isLively: true });
  const { email, password } = seed === 'newcomer' ? newcomerAccount : demoAccount;
  console.log(`The local service answers at ${url}\nSign in as ${email} with the password ${password}`);
};

start().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${values.port} is taken. Choose another with --port N.` : error.message);
  // Setting the code instead of exiting at once lets the message be written out first.
  process.exitCode = 1;
});
