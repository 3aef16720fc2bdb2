/*
 * These tests run SocketClient against one fake socket, whose `receive` plays the server by
 * emitting into the handlers that were registered with `on`. The holder count and the announced
 * user live in the module and outlast a test, so a test that needs an unheld connection must
 * follow ones that closed theirs. Timers are faked because both closing and recalling wait on
 * `setTimeout`.
 */
import { io } from 'socket.io-client';
import { endSession } from './session';
import { SocketClient } from './SocketClient';

jest.mock('./log');
jest.mock('socket.io-client', () => {
  // Jest lifts this factory above the imports, so it has to load what it needs by itself.
  const { EventEmitter } = require('node:events');
  const incoming = new EventEmitter();
  const socket = {
    active: false,
    connected: false,
    emit: jest.fn(),
    on: incoming.on.bind(incoming),
    off: incoming.off.bind(incoming),
    receive: incoming.emit.bind(incoming),
    connect() {
      socket.active = socket.connected = true;
      // Emitted synchronously, so presence goes out before `open` returns.
      incoming.emit('connect');
    },
    disconnect: () => (socket.active = socket.connected = false),
  };
  return { io: () => socket };
});

const socket = io() as ReturnType<typeof io> & { receive(event: string, payload?: unknown): void };

beforeEach(() => jest.useFakeTimers().clearAllMocks());

test('the last holder closes the connection', () => {
  const closeOld = SocketClient.open();
  closeOld();
  // Opened before the timers run: the count goes 1, 0, 1, so the pending close finds a holder and
  // does nothing.
  const closeFresh = SocketClient.open();
  jest.runAllTimers();
  expect(socket.connected).toBe(true);
  closeFresh();
  jest.runAllTimers();
  expect(socket.connected).toBe(false);
});

test('a connection that the server has closed opens again, and one that nobody holds does not', () => {
  const close = SocketClient.open();
  socket.disconnect();
  SocketClient.reopen();
  expect(socket.connected).toBe(true);
  // The app may learn of it only after it was returned to, and then nobody asks.
  socket.disconnect();
  // This reason alone schedules a reopen, 5000 ms later, which `runAllTimers` skips to.
  socket.receive('disconnect', 'io server disconnect');
  jest.runAllTimers();
  expect(socket.connected).toBe(true);
  close();
  jest.runAllTimers();
  SocketClient.reopen();
  expect(socket.connected).toBe(false);
});

test('presence is announced at every connect, until the user signs out', async () => {
  SocketClient.announce(7);
  SocketClient.open();
  // Id 7 was announced while disconnected, so nothing was sent then; `open` sends the first and
  // this connect the second. The one after the sign-out finds no user.
  socket.receive('connect');
  await endSession();
  socket.receive('connect');
  expect(jest.mocked(socket.emit).mock.calls).toEqual([
    ['online', { id: 7 }],
    ['online', { id: 7 }],
  ]);
});

test('each subscriber removes only its own handler', () => {
  const [leaving, staying] = [jest.fn(), jest.fn()];
  const leave = SocketClient.subscribe(leaving);
  SocketClient.subscribe(staying);
  leave();
  socket.receive('new_message', { type: 'reload_session' });
  expect([leaving.mock.calls, staying.mock.calls]).toEqual([[], [[{ type: 'reload_session' }]]]);
});
