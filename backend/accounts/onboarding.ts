// The payment providers' onboarding pages. A visit links the account.
import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import type { UserRecord } from '@/store/accounts/types';
import { type Area, endpoint, nothing, ok } from '../area';
import { htmlPage } from '../site';

/**
 * What a visit writes to the user. The key serves twice: in lower case as part of the page's path,
 * and as written in the page's title.
 */
const LINKED: Record<string, (user: UserRecord) => Partial<UserRecord>> = {
  // `||` rather than `??`, so that an empty company name also falls back to the user's name.
  Stripe: (user) => ({
    linked_stripe_account: true,
    linked_account_details: {
      email: user.usr_email,
      settings: { dashboard: { display_name: user.usr_company_name || user.usr_name } },
    },
  }),
  Ryft: (user) => ({ linked_ryft_account_id: `ac_${user.usr_id}`, allow_prescription_creation: true }),
};

export const onboarding: Area = {
  endpoints: [
    endpoint<Empty, { onboardingUrl: string }>({
      path: API_URL.RYFT_ONBOARDING,
      body: nothing,
      // `backend.url` ends in "/", so none is added. The "ryft" here has to match the lower-case
      // key in `LINKED`, from which `pages` makes its route.
      answer: ({ account, backend }) => ok({ onboardingUrl: `${backend.url}onboarding/ryft/${account.user.usr_id}` }),
    }),
  ],

  pages(site, backend) {
    for (const [provider, linked] of Object.entries(LINKED)) {
      site.get(`/onboarding/${provider.toLowerCase()}/:userId`, (request, response) => {
        // The page reads no session; the id in the path alone picks the account.
        const account = backend.accountWithId(request.params.userId);
        if (!account) return void response.sendStatus(404);
        // Changes the stored user in place, so the next profile request shows the link. A second
        // visit just derives the fields again.
        Object.assign(account.user, linked(account.user));
        response.send(htmlPage(`Your ${provider} account is connected`, '<p>Close this page to return to the app.'));
      });
    }
  },
};
