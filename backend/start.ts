/*
 * Starts the backend from environment variables and prints its addresses; a failed start exits
 * with 1.
 */
import { createBackend } from './server';

createBackend({ port: Number(process.env.PORT ?? 4007), host: process.env.BACKEND_HOST })
  .then(({ url }) => console.log(`Backend: ${url}/api/v1\nDesk, with the codes that it "sends": ${url}/desk`))
  .catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
