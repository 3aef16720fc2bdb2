// The event server.
import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { SocketMessage } from '@/services/SocketClient';
import type { Backend } from './Backend';

/**
 * Connections are bound to users only once they send `online`; until then a socket receives no
 * messages.
 */
export function serveEvents(http: HttpServer, backend: Backend) {
  const io = new Server(http, { transports: ['websocket'] });
  backend.deliver = (message) => {
    for (const [connection, userId] of backend.online) {
      // Ids are compared as strings, since `online` holds them so. A user with two connections
      // gets the message on both.
      if (userId === String(message.to_id)) io.to(connection).emit('new_message', message);
    }
  };
  io.on('connection', (socket) => {
    socket.on('online', ({ id }: { id: number }) => {
      backend.online.set(socket.id, String(id));
    });
    socket.on('message', (message: SocketMessage) => {
      // Kept before delivery, so it is recorded even if the addressee is offline.
      backend.events.push(message);
      backend.deliver(message);
    });
    socket.on('disconnect', () => backend.online.delete(socket.id));
  });
  return io;
}
