/*
 * Starts the local service and the Expo web server together and prints where they are and how to
 * sign in. Each port is tried before its server starts, so a taken one gives a clear message. The
 * service's address reaches the app through environment variables, which is why the service has to
 * be up before Expo is spawned.
 */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { createService, LOCAL_HOST } from '../service/createService';
import { demoAccount } from '../service/data/accounts';
import { localSettings, settingsAsEnvironment } from './localSettings';
import { main } from './run';

const { PORT = '8081', SERVICE_PORT = '4400' } = process.env;

const checkPort = (port: string, setting: string, holder: string) =>
  new Promise<void>((resolve, reject) => {
    // The probe holds the port only for a moment and is closed before the promise resolves, so the
    // real server can take it.
    const probe = createServer();
    probe.once('error', () => {
      reject(
        new Error(`Port ${port} is taken, so ${holder} cannot start. Choose another: ${setting}=N npm start`),
      );
    });
    probe.listen(Number(port), LOCAL_HOST, () => probe.close(() => resolve()));
  });

main(async () => {
  await checkPort(SERVICE_PORT, 'SERVICE_PORT', 'the local service');
  const service = await createService({ port: Number(SERVICE_PORT), isLively: true });
  await checkPort(PORT, 'PORT', 'the app');
  const appUrl = `http://localhost:${PORT}`;

  const expo = spawn(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'start', '--web', '--localhost', '--port', PORT],
    {
      stdio: 'inherit',
      env: {
        ...process.env,
        ...settingsAsEnvironment(localSettings(service.url, appUrl)),
        BROWSER: 'none',
        EXPO_NO_TELEMETRY: '1',
        EXPO_OFFLINE: '1',
      },
    },
  );
  // A child ended by a signal has no code, which counts as 0.
  expo.once('exit', code => process.exit(code ?? 0));
  // The signal reaches both: the app's server ends by itself, and this one with it.
  process.on('SIGINT', () => undefined);
  // Stopping the child is enough, since its exit ends this process.
  process.on('SIGTERM', () => expo.kill());

  const { email, password } = demoAccount;
  console.log(`
  The app      ${appUrl}  (ready when the bundler says so)
  The service  ${service.url}
  Sign in as   ${email}  with  ${password}
`);
});
