import { type Id } from '@/constants';
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    PrescriberChatSingle: {
      elementId: Id;
      name?: string;
      to_profile_pic?: string;
      from_profile_pic?: string;
      prescriberId?: Id;
    };
  }
}

export const chatRoutes: RouteTable = {
  PrescriberChatSingle: { header: ({ name }) => backHeader(name ?? 'Chat') },
  PrescriberChatList: { header: backHeader('Chats') },
  UserGroups: { header: backHeader('User Groups') },
  SendUserGroupEmail: { header: backHeader('Send Email') },
  SendUserGroupMessage: { header: backHeader('Send Text Message') },
  CreateUserGroup: { header: backHeader('Create Group') },
};
