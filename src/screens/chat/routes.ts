import { type Id } from '@/constants';
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { PrescriberChatSingle } from './conversation/PrescriberChatSingle';
import { CreateUserGroup } from './groups/CreateUserGroup';
import { SendUserGroupEmail } from './groups/SendUserGroupEmail';
import { SendUserGroupMessage } from './groups/SendUserGroupMessage';
import { UserGroups } from './groups/UserGroups';
import { PrescriberChatList } from './PrescriberChatList';

declare module '@/navigation/types' {
  interface RouteParams {
    PrescriberChatSingle: {
      elementId: Id;
      name?: string;
      to_profile_pic?: string;
      from_profile_pic?: string;
      prescriberId?: Id;
    };
    CreateUserGroup: { elementId?: Id };
  }
}

export const chatRoutes: RouteTable = {
  PrescriberChatSingle: { screen: () => PrescriberChatSingle, header: ({ name }) => backHeader(name || 'Chat') },
  PrescriberChatList: { screen: () => PrescriberChatList, header: backHeader('Chats') },
  UserGroups: { screen: () => UserGroups, header: backHeader('User Groups') },
  SendUserGroupEmail: { screen: () => SendUserGroupEmail, header: backHeader('Send Email') },
  SendUserGroupMessage: { screen: () => SendUserGroupMessage, header: backHeader('Send Text Message') },
  CreateUserGroup: { screen: () => CreateUserGroup, header: backHeader('Create Group') },
};
