import { once } from 'node:events';
import type { Server } from 'node:http';
import net, { type AddressInfo } from 'node:net';

export const LOOPBACK_NAMES = ['localhost', '127.0.0.1', '[::1]'];

/** Listens on loopback, or on every interface when the host is a name for other devices. Resolves to the port. */
export async function listen(server: Server, wanted: number, host: string): Promise<number> {
  const isLocal = LOOPBACK_NAMES.includes(host);
  await once(server.listen(wanted, isLocal ? '127.0.0.1' : undefined), 'listening');
  const { port } = server.address() as AddressInfo;
  if (!isLocal) return port;

  // "localhost" is ::1 to some clients. A machine without IPv6 has no such address.
  const ipv6 = net.createServer({ allowHalfOpen: true, noDelay: true }, (socket) =>
    server.emit('connection', socket),
  );
  server.once('close', () => ipv6.close());
  await once(ipv6.listen(port, '::1'), 'listening').catch(() => {});
  return port;
}
