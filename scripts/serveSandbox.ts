import { startSandbox } from '../sandbox/server';
import { DEMO_CODES } from '../sandbox/shop/demoCodes';
import { DEMO_MEMBERS } from '../sandbox/shop/members';

const DEFAULT_PORT = 4100;

function fail(message: string): never {
  console.error(message);
  process.exit(1);
}

/** Starts the sandbox on the port that PORT names, and says how to use it. */
export async function serveSandbox(webRoot?: string) {
  const port = Number(process.env.PORT || DEFAULT_PORT);
  if (!Number.isInteger(port) || port < 0 || port > 65535) fail(`PORT is not a port: ${process.env.PORT}`);

  const running = await startSandbox({ port, webRoot }).catch((error) =>
    error.code === 'EADDRINUSE'
      ? fail(`Port ${port} is taken. Free it, or choose another with PORT=<number>.`)
      : Promise.reject(error),
  );
  console.log('\nDemo members:');
  for (const { email, password, note } of DEMO_MEMBERS) {
    console.log(`  ${email.padEnd(32)} ${password.padEnd(14)} ${note}`);
  }
  console.log('\nDemo codes:');
  for (const { code, note } of DEMO_CODES) console.log(`  ${code.padEnd(32)} ${note}`);
  return running;
}
