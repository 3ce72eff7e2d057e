import { spawn } from 'node:child_process';

/** Runs a program of the project to its end, its output on this terminal. */
export const run = (
  program: string,
  args: string[],
  env: Record<string, string> = {},
  cwd?: string,
): Promise<void> =>
  new Promise((resolve, reject) => {
    const child = spawn(program, args, { cwd, stdio: 'inherit', env: { ...process.env, ...env } });
    child.once('error', reject);
    child.once('exit', code => (code === 0 ? resolve() : reject(new Error(`${program} ${args[0]} failed`))));
  });

/** Ends a tool with one clear line instead of a trace. */
export const main = (work: () => Promise<void>) => {
  work().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
};
