/*
 * Opens the chat and user group screens, most of the group ones as a prescriber. In the single
 * chat, the walk goes through the attachment menu to a client's consent forms.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  PrescriberChatList: { shows: 'Daniel Osei' },
  PrescriberChatSingle: {
    params: { elementId: 2, name: 'Daniel Osei' },
    shows: 'Will do, thank you!',
    // Ends at the list of Ava Clarke's forms; nothing is sent.
    async walk({ tap, sees }) {
      await tap('Attach');
      await tap('Attach consent form');
      await tap('Ava Clarke');
      await sees('Microneedling');
    },
  },
  UserGroups: { as: 'prescriber', shows: 'Newsletter' },
  CreateUserGroup: { as: 'prescriber', params: { elementId: 2 }, shows: 'Bella Norris' },
  SendUserGroupEmail: { as: 'prescriber' },
  SendUserGroupMessage: { as: 'prescriber', shows: '200' },
};
