/** Expo puts a stand-in without a network in place of Node's own `fetch`. Import this first to talk to real servers. */
const { originalfetch } = globalThis as { originalfetch?: typeof fetch };
if (originalfetch) globalThis.fetch = originalfetch;
