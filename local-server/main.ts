import { accounts } from './market/accounts';
import { createServer } from './server';

async function main() {
  const port = Number(process.env.PORT ?? 8080);
  const { url } = await createServer({
    port,
    metro: process.env.METRO,
    onCode: ({ sentTo, purpose, code }) => console.log(`Code for 0${sentTo} (${purpose}): ${code}`),
  });
  console.log(`\n  ${url}\n`);
  for (const { phone, password, chosen_user_type } of accounts) {
    console.log(`  Sign in as ${chosen_user_type}: 0${phone} / ${password}`);
  }
}

main().catch((error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? 'This port is in use: choose another with PORT.' : error);
  process.exit(1);
});
