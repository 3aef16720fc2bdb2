/*
 * Drives the group pages against a test backend: first making and changing groups, then writing to
 * them. The tests enter through startInGroups, act as a user would, and check both the page and
 * what reached the backend, as request bodies or in the live group object from groupsOf. Those on
 * the large group rely on members arriving in pages, so they keep the window low. A delayed,
 * refused or dropped answer has to be arranged before the tap that asks for it.
 */
import { API_URL } from '@/constants/endpoints';
import { groupsOf } from '../../backend/chat/groups';
import type { App } from '../support/App';
import { PDF, pickWith } from '../support/media';
import { expect, test } from '../support/test';

async function startInGroups(app: App) {
  await app.start({ as: 'prescriber' });
  await app.open('UserGroups');
}

async function submit(app: App, button: string, banner: string) {
  await app.button(button).click();
  await app.readBanner(banner);
}

test('a group is made, changed and deleted', async ({ app, backend }) => {
  await startInGroups(app);
  await app.button('Create Group').click();
  await submit(app, 'SAVE', 'Please enter group name!');
  await app.field('Group Name').fill('Nurses');
  await submit(app, 'SAVE', 'Please select practitioners for group!');
  await app.choose('Select Practitioners', 'Abigail Stone', 'Bella Norris');
  await submit(app, 'SAVE', 'Group saved');

  await app.button('Nurses ( 2 )').click();
  // Abigail's tick below is meant to take her out, so the members must have arrived before the
  // list is opened.
  await expect(app.button('Remove Bella Norris')).toBeVisible();
  // Picking toggles: Abigail (522) was a member and goes, Bryony (524) comes, Bella (523) is left
  // alone, so two remain.
  await app.choose('Select Practitioners', 'Abigail Stone', 'Bryony Kemp');
  await app.readBanner('Group updated');
  await expect(app.button(/^Remove /)).toHaveCount(2);
  await app.button('Remove Bryony Kemp').click();
  await app.answer('remove this user from the group?', 'YES');
  await app.readBanner('Group updated');
  await expect(app.button(/^Remove /)).toHaveCount(1);
  // Comparing the whole list also proves that the two refused saves sent nothing. An update
  // carries only the differences, not the resulting members.
  expect(backend.bodiesSentTo(API_URL.CREATE_GROUP)).toEqual([
    { 'request-from': 'app', group_name: 'Nurses', selected_users: [522, 523] },
    { 'request-from-type': 'update-users', selected_users: [524], remove_users: [522], elementId: 3 },
    { 'request-from-type': 'remove-users', user_id: 524, elementId: 3 },
  ]);

  await app.pressBackKey();
  await expect(app.button('Nurses ( 1 )')).toBeVisible();
  await app.button('Delete Nurses').click();
  await app.answer('remove this group?', 'YES');
  await expect(app.text('Nurses')).toHaveCount(0);
});

test('renaming a large group keeps the members that were never shown', async ({ app, backend, page }) => {
  // Low enough for the first members to fill it.
  await page.setViewportSize({ width: 390, height: 600 });
  await startInGroups(app);
  const [group] = groupsOf(app.account).groups;
  // Taken before anything is removed: 45 members less the first two leaves 43.
  const others = group.userIds.slice(2);
  await app.button('Newsletter ( 45 )').click();
  await expect(app.button(/^Remove /)).toHaveCount(20);
  await app.button('Remove Abigail Stone').click();
  await app.answer('remove this user', 'YES');
  await app.readBanner('Group updated');
  await app.idle();
  await app.field('Group Name').fill('Offers');

  // Without scrolling to the button, which would load them.
  const save = () => app.button('SAVE').dispatchEvent('click');
  // A save asks for the group's details first. If they are refused it has to stop there, which the
  // unchanged name shows.
  backend.refuseOnce(API_URL.GET_GROUP_DETAILS, 'Try later.');
  await save();
  await app.readBanner('Try later.');
  expect(group.name).toBe('Newsletter');
  // Another device removes somebody who is on show here.
  group.userIds = others;
  const release = backend.slowOnce(API_URL.GET_GROUP_DETAILS);
  await save();
  await expect(app.text('Please wait while we perform your request!')).toBeVisible();
  // Leaving the page during the wait must not cancel the save; its banner still comes once the
  // answer is released.
  await app.pressBackKey();
  release();
  await app.readBanner('Group saved');
  // The page still showed the removed member when SAVE was pressed, so sending the members on show
  // would have brought that person back.
  expect(group.userIds).toEqual(others);

  await app.button('Offers ( 43 )').click();
  await app.scrollTo('Gita Archer');
  await expect(app.button(/^Remove /)).toHaveCount(43);
});

test('of a large group only those change who were touched', async ({ app, backend, page }) => {
  await page.setViewportSize({ width: 390, height: 600 });
  await startInGroups(app);
  const [group] = groupsOf(app.account).groups;
  // Those who can be picked come with the last page.
  group.userIds.reverse();
  const others = group.userIds.filter((id) => id !== 523);
  await app.button('Newsletter ( 45 )').click();
  await expect(app.button(/^Remove /)).toHaveCount(20);
  // Opening the list asks for the members still to come; holding that answer leaves time to tap
  // one the page does not know yet.
  const release = backend.slowOnce(API_URL.GET_GROUP_DETAILS);
  await app.button('Select Practitioners').click();
  // A member who has not come yet, so that the tick changes nothing.
  await app.sheet().getByText('Abigail Stone').click();
  release();
  await expect(app.sheet().getByRole('checkbox', { name: 'Bella Norris' })).toBeChecked();
  await app.sheet().getByText('Bella Norris').click();
  await app.sheetButton('Done').click();
  await app.readBanner('Group updated');
  expect(group.userIds).toEqual(others);

  // A change whose answer is lost is not undone by the next save.
  await app.idle();
  backend.dropOnce(API_URL.CREATE_GROUP);
  // Bella is out by now, so this pick adds her. The backend carries it out and only the answer
  // goes missing, hence the 523 expected below.
  await app.choose('Select Practitioners', 'Bella Norris');
  await app.answer('Please check your groups before you try again.', 'OK');
  await app.idle();
  await app.button('SAVE').dispatchEvent('click');
  await app.readBanner('Group saved');
  expect(group.userIds.toSorted()).toEqual([...others, 523].toSorted());
});

test('a group gets an e-mail with a file, and text messages that lower the balance', async ({ app, backend }) => {
  await startInGroups(app);
  await app.button('Send Email').click();
  await submit(app, 'SEND', 'Please select a group to send email!');
  await app.choose('Select Group', 'London clinics');
  await submit(app, 'SEND', 'Please enter subject for the email!');
  await app.field('Subject').fill('Spring');
  await submit(app, 'SEND', 'Please enter message to send email!');
  await app.field('Message').fill('*New* prices');
  expect(await pickWith(app, 'Choose File', { ...PDF, name: 'prices-for-the-spring.pdf' })).toContain('text/csv');
  // The page cuts the name after 20 characters; the mail below still ends with the full one.
  await expect(app.text('prices-for-the-sprin...')).toBeVisible();
  await submit(app, 'SEND', 'Email sent');
  expect(backend.mails.map(({ text }) => text)).toEqual(
    Array(3).fill(expect.stringMatching(/^\*New\* prices .*spring\.pdf$/)),
  );
  await expect(app.text('Choose File')).toBeVisible();
  await expect(app.field('Subject')).toHaveValue('');

  await app.pressBackKey();
  await app.button('Send Text Message').click();
  await expect(app.text('Remaining Balance: 200')).toBeVisible();
  // A message to the three members costs 3, so 200 becomes 197 and then 194. The refusal at the
  // start of the second round shows that sending cleared the chosen group.
  for (const balance of [197, 194]) {
    await submit(app, 'SEND', 'Please select a group to send message!');
    await app.choose('Select Group', 'London clinics');
    await app.field('Message').fill('Closed on Monday');
    await submit(app, 'SEND', 'Message sent');
    await expect(app.text(`Remaining Balance: ${balance}`)).toBeVisible();
  }

  backend.dropOnce(API_URL.SEND_USER_GROUP_MESSAGE);
  await app.choose('Select Group', 'London clinics');
  await app.field('Message').fill('Closed on Monday');
  await app.button('SEND').click();
  await app.answer('Please check your remaining balance before you try again.', 'OK');
  // The messages went out although their answer was lost: 194 - 3 = 191.
  await expect(app.text('Remaining Balance: 191')).toBeVisible();
});
