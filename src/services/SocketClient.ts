import { io } from 'socket.io-client';
import { SOCKET_URL } from '@/constants/config';
import type { Id } from '@/constants/values';
import { logProblem } from './log';
import { onSignOut } from './session';

export type SocketMessage = {
  type?: 'new_message' | 'logout_request' | 'reload_session' | 'yotta-direct-payment-webhook';
  mode?: string;
  to_id?: Id;
  from_id?: Id;
  message?: string;
  messageObj?: object | null;
  /** The token of the session to end. */
  device?: string;
  direct_payment_id?: Id;
  payment_response?: string;
};

/** In ms. The server itself has closed the connection, and may do so again. */
const RECALL_TIME = 5000;

const socket = io(SOCKET_URL, { transports: ['websocket'], forceNew: false, autoConnect: false });
let holders = 0;
let onlineUser: Id | undefined;

function reopen() {
  if (holders > 0 && !socket.active) socket.connect();
}

function sendPresence() {
  if (socket.connected && onlineUser !== undefined) socket.emit('online', { id: onlineUser });
}

// The server forgets whose connection it was at every break.
socket.on('connect', sendPresence);
// After any other break the socket calls again by itself. The app may learn of this one only after it was returned to.
socket.on('disconnect', (reason) => reason === 'io server disconnect' && setTimeout(reopen, RECALL_TIME));
socket.on('connect_error', (error) => logProblem('The event server cannot be reached', error));
socket.on('error', (error) => logProblem('The event server reported an error', error));

onSignOut(() => {
  onlineUser = undefined;
  // Messages that still wait for a connection must not go out under the next account.
  socket.sendBuffer = [];
});

/** The app's one connection to the event server. */
export const SocketClient = {
  /** Keeps the connection open until the returned function is called. The last holder closes it. */
  open() {
    holders += 1;
    if (!socket.active) socket.connect();
    return () => {
      holders -= 1;
      // A moment later, so that a screen which replaces the holder keeps the connection.
      setTimeout(() => holders === 0 && socket.disconnect());
    };
  },

  /** Calls at once, where the server itself has closed the connection. */
  reopen,

  /** Ties the connection to the user, now and after every reconnect. */
  announce(userId: Id) {
    onlineUser = userId;
    sendPresence();
  },

  send: (message: SocketMessage) => void socket.emit('message', message),

  /** Tells of every connect, so also of each return after a break, until the returned function is called. */
  onConnect(tell: () => void) {
    socket.on('connect', tell);
    return () => void socket.off('connect', tell);
  },

  /** Hears every message until the returned function is called. */
  subscribe(handler: (message: SocketMessage) => void) {
    const listener = (message?: SocketMessage | null) => handler(message ?? {});
    socket.on('new_message', listener);
    return () => void socket.off('new_message', listener);
  },
};
