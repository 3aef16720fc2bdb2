import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { change, load } from '../operation';
import type {
  UserGroupAnswer,
  UserGroupEmailRequest,
  UserGroupQuery,
  UserGroupSavePayload,
  UserGroupsAnswer,
  UserGroupsQuery,
  UserGroupTextMessageRequest,
} from './types';

export const getUserGroupsActionWatcher = load<UserGroupsQuery, UserGroupsAnswer>()({
  stem: 'GET_USER_GROUPS',
  path: API_URL.USER_GROUPS,
  sendAs: 'query',
});
export const {
  watcher: getUserGroupsWatcher,
  success: getUserGroupsSuccess,
  error: getUserGroupsError,
} = getUserGroupsActionWatcher;

export const getUserGroupActionWatcher = load<UserGroupQuery, UserGroupAnswer>()({
  stem: 'GET_USER_GROUP',
  path: API_URL.GET_GROUP_DETAILS,
  pathId: ({ elementId }) => elementId,
  sendAs: 'query',
});
export const {
  watcher: getUserGroupWatcher,
  success: getUserGroupSuccess,
  error: getUserGroupError,
} = getUserGroupActionWatcher;

export const createUserGroupsActionWatcher = change<UserGroupSavePayload>()({
  stem: 'CREATE_USER_GROUPS',
  path: API_URL.CREATE_GROUP,
  foundIn: 'your groups',
});
export const {
  watcher: createUserGroupsWatcher,
  success: createUserGroupsSuccess,
  error: createUserGroupsError,
} = createUserGroupsActionWatcher;

export const deleteUserGroupActionWatcher = change<{ elementId: Id }>()({
  stem: 'DELETE_USER_GROUP',
  path: API_URL.DELETE_USER_GROUP,
});
export const {
  watcher: deleteUserGroupWatcher,
  success: deleteUserGroupSuccess,
  error: deleteUserGroupError,
} = deleteUserGroupActionWatcher;

export const sendUserGroupEmailActionWatcher = change<UserGroupEmailRequest>()({
  stem: 'SEND_USER_GROUP_EMAIL',
  path: API_URL.SEND_USER_GROUP_EMAIL,
  sendAs: 'multipart',
});
export const {
  watcher: sendUserGroupEmailWatcher,
  success: sendUserGroupEmailSuccess,
  error: sendUserGroupEmailError,
} = sendUserGroupEmailActionWatcher;

export const sendUserGroupMessageActionWatcher = change<UserGroupTextMessageRequest>()({
  stem: 'SEND_USER_GROUP_MESSAGE',
  path: API_URL.SEND_USER_GROUP_MESSAGE,
  foundIn: 'your remaining balance',
  sendAs: 'multipart',
});
export const {
  watcher: sendUserGroupMessageWatcher,
  success: sendUserGroupMessageSuccess,
  error: sendUserGroupMessageError,
} = sendUserGroupMessageActionWatcher;
