import type { Route } from '@playwright/test';
import { API_URL } from '@/constants/endpoints';
import { addMessage, unreadOf } from '../../backend/chat/conversations';
import { tapNotification } from '../home/steps';
import type { App } from '../support/App';
import { PDF, pickPicture, pickWith, PICTURE } from '../support/media';
import { expect, test } from '../support/test';

const SEND = API_URL.SEND_PRESCRIBER_CHAT_MESSAGE;
const [AMELIA, DANIEL] = [1, 2];

const box = (app: App) => app.field(/^Message to /);
/** Newest first. */
const messages = (app: App) => app.page.getByTestId('message');

async function write(app: App, text: string) {
  await box(app).fill(text);
  await app.button('Send').click();
}

async function startInChat(app: App) {
  await app.start();
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  await expect(messages(app).first()).toContainText('The prescription is with the pharmacy now.');
}

async function scrollUpTo(app: App, text: string) {
  await app.page.mouse.move(200, 400);
  await expect(async () => {
    await app.page.mouse.wheel(0, -600);
    await expect(app.text(text)).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0], timeout: 20_000 });
}

async function chooseForm(app: App) {
  await app.sheet().getByRole('textbox', { name: 'Search' }).fill('IA BENN');
  await app.text('Olivia Bennett').click();
  await app.sheet('Select Consent Form').getByRole('button', { name: /\d{4}/ }).first().click();
  await app.answer('send this consent form to prescriber?', 'YES');
}

test('a message raises the count in the list, shows at once in the chat, and does so after a break', async ({
  app,
  otherApp: daniel,
  backend,
  server,
}) => {
  await daniel.start({ as: 'prescriber' });
  await daniel.open('PrescriberChatList');
  await expect(daniel.button('Abigail Stone, Start chat')).toBeVisible();
  await startInChat(app);

  await expect.poll(() => backend.online.size).toBe(2);
  await write(app, ' Are you free today? ');
  await daniel.button(/^Amelia Hart, +Are you f\.\.\., 1 unread/).click();
  expect(backend.bodiesSentTo(SEND)).toEqual([{ to_usr_id: DANIEL, message: ' Are you free today? ' }]);
  await expect(messages(daniel).first()).toContainText('Are you free today?');
  await expect(daniel.button('Attach')).toHaveCount(0);
  await expect.poll(() => unreadOf(backend, DANIEL)).toEqual([]);

  const before = [...backend.online.keys()];
  for (const socket of server.io.sockets.sockets.values()) socket.conn.close();
  await expect
    .poll(() => [...backend.online.keys()].filter((id) => !before.includes(id)), { timeout: 15_000 })
    .toHaveLength(2);
  await write(daniel, 'From three.');
  await expect(messages(app).first()).toContainText('From three.');
  await expect.poll(() => unreadOf(backend, AMELIA)).toEqual([]);

  await daniel.pressBackKey();
  await expect(daniel.button(/^Amelia Hart, From three\.\.\., \d\d[:-]/)).toBeVisible();
  await daniel.field('Search').fill('nina');
  await expect(daniel.button(/^Amelia Hart/)).toHaveCount(0);
  await expect(daniel.button('Nina Kapoor, Start chat')).toBeVisible();
});

test('quick messages keep their order, and a refused one comes back to the box', async ({ app, backend }) => {
  await app.start();
  const releasePage = backend.slowOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES);
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  await write(app, 'Zero');
  await expect.poll(() => backend.events).toHaveLength(1);
  releasePage();
  await expect(messages(app).nth(1)).toContainText('The prescription is with the pharmacy now.');
  await write(app, '   ');
  const release = backend.slowOnce(SEND);
  await write(app, 'One');
  await write(app, 'Two');
  await box(app).fill('Thr');
  release();
  await expect(app.text('Sending...')).toHaveCount(0);
  await expect(messages(app).nth(0)).toContainText('Two');
  await expect(messages(app).nth(1)).toContainText('One');
  await expect(box(app)).toHaveValue('Thr');

  backend.refuseOnce(SEND, 'Not now.');
  await write(app, 'Three');
  await app.readBanner('Not now.');
  await expect(box(app)).toHaveValue('Three');
  await expect.poll(() => backend.events.map(({ message }) => message)).toEqual(['Zero', 'One', 'Two']);
});

test('a conversation misses nothing while the connection comes and goes', async ({ app, backend, server, page }) => {
  await startInChat(app);
  await expect.poll(() => backend.online.size).toBe(1);
  await expect.poll(() => unreadOf(backend, AMELIA)).toEqual([]);
  await scrollUpTo(app, 'Thank you for accepting my request.');
  const breakOff = () => server.io.sockets.sockets.forEach((socket) => void socket.conn.close());

  // It is shown, but not yet in sight.
  addMessage(backend, DANIEL, AMELIA, 'Stop the treatment, she is allergic');
  breakOff();
  await expect(app.text('Stop the treatment, she is allergic')).toBeAttached();
  await expect(app.text('Thank you for accepting my request.')).toBeInViewport();
  await app.idle();
  expect(unreadOf(backend, AMELIA)).toHaveLength(1);
  await page.mouse.wheel(0, 20_000);
  await expect.poll(() => unreadOf(backend, AMELIA)).toEqual([]);

  // The event for the first of two is lost.
  const [first, second] = ['Call me', 'Please'].map((text) => addMessage(backend, DANIEL, AMELIA, text));
  backend.deliver({ type: 'new_message', mode: 'live', from_id: DANIEL, to_id: AMELIA, messageObj: second });
  await expect(messages(app).nth(0)).toContainText('Please');
  await expect(messages(app).nth(1)).toContainText(first.pcm_message!);

  // The connection is back for a moment only.
  backend.failOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES, 502);
  addMessage(backend, DANIEL, AMELIA, 'Are you there?');
  breakOff();
  await app.answer('there was a problem', 'OK');
  await page.clock.fastForward(5000);
  await expect(messages(app).first()).toContainText('Are you there?');
});

test('a message whose answer was lost shows as sent, and reaches the partner', async ({
  app,
  otherApp: daniel,
  backend,
}) => {
  await daniel.start({ as: 'prescriber' });
  await daniel.open('PrescriberChatSingle', { elementId: AMELIA, name: 'Amelia Hart' });
  await startInChat(app);
  await expect.poll(() => backend.online.size).toBe(2);
  backend.dropOnce(SEND);
  await write(app, 'Stop the treatment');
  await app.answer('Please check the conversation before you try again.', 'OK');
  await expect(messages(app).first()).toContainText('Stop the treatment');
  await expect(box(app)).toHaveValue('');
  await expect(messages(daniel).first()).toContainText('Stop the treatment');
});

test('a message whose answer is lost late is not offered again', async ({ app, backend, page }) => {
  await startInChat(app);
  const noAnswer = () => app.answer('Please check the conversation before you try again.', 'OK');
  // The connection is back, and has brought the message, before its answer is given up.
  let loseAnswer = () => {};
  const isLost = new Promise<void>((resolve) => (loseAnswer = resolve));
  // Not `times: 1`: the end of a route can swallow another request that is on its way.
  let isFirst = true;
  const giveUp = (route: Route) => {
    if (!isFirst) return route.continue();
    isFirst = false;
    return route.fetch().then(() => isLost.then(() => route.fulfill({ status: 504 })));
  };
  await page.route(`**/${SEND}`, giveUp);
  await write(app, 'Stop the treatment');
  await expect.poll(() => backend.bodiesSentTo(SEND)).toHaveLength(1);
  await app.leaveAndReturn();
  await expect(messages(app).first()).toContainText('Stop the treatment');
  loseAnswer();
  await noAnswer();
  await expect(app.button('Send')).toBeVisible();
  await expect(box(app)).toHaveValue('');

  // The first look for the message fails too, of which nobody need be told: "try again" would send it twice.
  const looks = backend.bodiesSentTo(API_URL.GET_PRESCRIBER_CHAT_MESSAGES).length;
  backend.dropOnce(SEND);
  backend.failOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES, 502);
  await write(app, 'She is allergic');
  await noAnswer();
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_PRESCRIBER_CHAT_MESSAGES)).toHaveLength(looks + 1);
  await app.idle();
  await expect(app.alert).toHaveCount(0);
  await page.clock.fastForward(5000);
  await expect(messages(app).first()).toContainText('She is allergic');
  await expect(app.button('Send')).toBeVisible();
  await expect(box(app)).toHaveValue('');
});

test('a text whose answer was lost before the conversation had come is not offered again', async ({ app, backend }) => {
  await app.start();
  const release = backend.slowOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES);
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  backend.dropOnce(SEND);
  await write(app, 'Stop the treatment');
  await app.answer('Please check the conversation before you try again.', 'OK');
  release();
  await expect(messages(app).nth(1)).toContainText('The prescription is with the pharmacy now.');
  await expect(app.text('Stop the treatment')).toHaveCount(1);
  await expect(app.text('Not confirmed yet')).toHaveCount(0);
  await expect(box(app)).toHaveValue('');
});

test('a text that never arrived is not taken for an older one that reads the same', async ({ app, backend }) => {
  await app.start();
  const release = backend.slowOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES);
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  backend.failOnce(SEND, 502);
  await write(app, 'Will do, thank you!');
  await app.answer('Please check the conversation before you try again.', 'OK');
  release();
  await expect(messages(app).nth(1)).toContainText('Will do, thank you!');
  await expect(box(app)).toHaveValue('Will do, thank you!');
});

test('a message that fails after the user has left is in the box at the next visit', async ({ app, backend, page }) => {
  await startInChat(app);
  backend.refuseOnce(SEND, 'Not now.');
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(`**/${SEND}`, (route) => released.then(() => route.continue()));
  await write(app, 'Stop the treatment');
  await app.pressBackKey();
  await app.expectRoute('Home');
  release();
  await app.readBanner('Not now.');
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  await expect(box(app)).toHaveValue('Stop the treatment');
});

test('a message on its way shows wherever its conversation is open, once', async ({ app, backend }) => {
  await startInChat(app);
  const release = backend.slowOnce(SEND);
  await write(app, 'Stop the treatment');
  await expect(messages(app).first()).toContainText('Sending...');
  await app.pressBackKey();
  await app.expectRoute('Home');
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  await expect(messages(app).first()).toContainText('Stop the treatment');
  await expect(box(app)).toHaveValue('');

  // Its answer comes while the chat is closed.
  await app.pressBackKey();
  await app.expectRoute('Home');
  release();
  await app.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  await expect(app.text('Sending...')).toHaveCount(0);
  await expect(app.text('Stop the treatment')).toHaveCount(1);
  await expect.poll(() => backend.events).toHaveLength(1);
});

test('a device announces only what it has sent', async ({ app, otherApp, backend }) => {
  await otherApp.start();
  await otherApp.open('PrescriberChatSingle', { elementId: DANIEL, name: 'Daniel Osei' });
  await startInChat(app);
  await write(app, 'Stop the treatment');
  await expect.poll(() => backend.events).toHaveLength(1);
  await otherApp.leaveAndReturn();
  await expect(messages(otherApp).first()).toContainText('Stop the treatment');
  await otherApp.idle();
  expect(backend.events).toHaveLength(1);
});

test('attached files and the text before them outlive a notification for the same chat', async ({ app }) => {
  await startInChat(app);
  await box(app).fill('For Olivia');
  await app.button('Attach').click();
  await pickWith(app, 'Upload File', [PDF]);
  await expect(app.button(`Delete ${PDF.name}`)).toBeVisible();
  await expect(box(app)).not.toBeEditable();

  await app.open('Deposit');
  await tapNotification(app, { custom_type: 'chat-message-received', from_user_id: '2', user_name: 'Daniel Osei' });
  await app.expectRoute('PrescriberChatSingle');
  await app.button('Send').click();
  await expect(app.button('Open document')).toHaveCount(1);
  await expect(box(app)).toHaveValue('For Olivia');
  await expect(box(app)).toBeEditable();
});

test('a conversation that could not be loaded marks nothing as read, and can be loaded again', async ({
  app,
  backend,
}) => {
  addMessage(backend, DANIEL, AMELIA, 'Stop the treatment');
  backend.refuseOnce(API_URL.GET_PROFILE, 'No profile.');
  await app.start();
  backend.refuseOnce(API_URL.GET_PROFILE, 'No profile.');
  backend.refuseOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES, 'No messages.');
  await app.open('PrescriberChatSingle', { elementId: DANIEL });
  await expect(app.button('TRY AGAIN')).toBeVisible();
  expect(unreadOf(backend, AMELIA)).toHaveLength(1);
  await app.button('TRY AGAIN').click();
  await expect(messages(app).first()).toContainText('Stop the treatment');
  await expect.poll(() => unreadOf(backend, AMELIA)).toEqual([]);
});

test('only new records of this conversation are taken, and older pages load above', async ({
  app,
  backend,
  server,
}) => {
  await startInChat(app);
  await expect.poll(() => backend.online.size).toBe(1);
  const emit = (messageObj: object, change = {}) =>
    server.io.emit('new_message', {
      type: 'new_message',
      mode: 'live',
      from_id: String(DANIEL),
      messageObj,
      ...change,
    });
  const first = addMessage(backend, DANIEL, AMELIA, 'First');
  emit(first);
  emit(addMessage(backend, DANIEL, AMELIA, 'Second'));
  await expect(app.text('Second')).toBeVisible();
  emit(first);
  emit(addMessage(backend, 501, AMELIA, 'Stray'));
  emit(addMessage(backend, DANIEL, 501, 'Stray'));
  emit({ ...first, pcm_id: 900, pcm_message: 'Stray' }, { mode: 'test' });
  emit(addMessage(backend, DANIEL, AMELIA, 'Third'));
  await expect(messages(app).nth(0)).toContainText('Third');
  await expect(messages(app).nth(1)).toContainText('Second');
  await expect(messages(app).nth(2)).toContainText('First');
  await expect(app.text('First')).toHaveCount(1);

  await scrollUpTo(app, 'Thank you for accepting my request.');
  await write(app, 'Back down');
  await expect(app.text('Back down')).toBeInViewport();
});

test('an older page that brings the first own message moves nothing', async ({ app, backend, page }) => {
  for (let count = 1; count <= 21; count++) addMessage(backend, DANIEL, AMELIA, `News ${count}`);
  await app.start();
  await app.open('PrescriberChatSingle', { elementId: DANIEL });
  await expect(app.text('News 21')).toBeVisible();
  const release = backend.slowOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES);
  await scrollUpTo(app, 'News 2');
  await expect.poll(() => backend.bodiesSentTo(API_URL.GET_PRESCRIBER_CHAT_MESSAGES)).toHaveLength(2);
  release();
  await expect(app.text('News 1')).toBeVisible();
  await page.clock.runFor(500);
  await expect(app.text('News 2')).toBeInViewport();
});

test('three files and a consent form are sent, and open', async ({ app, backend, page }) => {
  await startInChat(app);
  await app.button('Attach').click();
  await pickWith(app, 'Upload File', [PDF, { ...PDF, name: 'wrong.pdf' }]);
  await app.button('Delete wrong.pdf').click();
  await app.answer('Are you sure you want to delete this ?', 'YES');
  await app.button('Attach').click();
  await app.button('Upload Image').click();
  await pickPicture(app, [PICTURE, PICTURE, PICTURE]);
  await expect(app.button(/^Delete /)).toHaveCount(3);

  backend.refuseOnce(SEND, 'Too large.');
  await app.button('Send').click();
  await app.readBanner('Too large.');
  await app.button('Send').click();
  await expect(app.button('Open document')).toHaveCount(3);
  await expect(app.button(/^Delete /)).toHaveCount(0);
  await expect.poll(() => backend.events).toHaveLength(3);

  await app.button('Attach').click();
  await app.button('Attach consent form').click();
  await chooseForm(app);
  await expect(app.button('Open document')).toHaveCount(4);
  const [opened] = await Promise.all([page.context().waitForEvent('page'), app.button('Open document').nth(1).click()]);
  await expect(opened).toHaveURL(/\/files\//);

  // The screen is held for the sending only, not for the look at what has become of it.
  backend.dropOnce(SEND);
  const release = backend.slowOnce(API_URL.GET_PRESCRIBER_CHAT_MESSAGES);
  await app.button('Attach').click();
  await app.button('Attach consent form').click();
  await chooseForm(app);
  await app.answer('Please check the conversation before you try again.', 'OK');
  await expect(messages(app).first()).toContainText('Not confirmed yet');
  await box(app).fill('It is on its way');
  release();
  await expect(app.button('Open document')).toHaveCount(5);
});

test('a form is forwarded from the directory, also after a failure', async ({ app, backend }) => {
  await app.start();
  await app.open('NonPrescriberDirectory');
  backend.refuseOnce(SEND, 'Not now.');
  await app.button('Forward consent form: Daniel Osei').click();
  await chooseForm(app);
  await app.readBanner('Not now.');

  const release = backend.slowOnce(SEND);
  await app.button('Forward consent form: Daniel Osei').click();
  await chooseForm(app);
  await expect(app.text('Please wait while we perform your request!')).toBeVisible();
  release();
  await app.idle();
  await expect.poll(() => backend.events).toMatchObject([{ to_id: DANIEL, from_id: AMELIA, type: 'new_message' }]);
  expect(backend.bodiesSentTo(API_URL.GET_CLIENT_LIST)).toHaveLength(1);
});
