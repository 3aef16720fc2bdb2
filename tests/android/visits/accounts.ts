/*
 * Gives the screens that follow a mailed code the address, and where needed the code, that they
 * take as parameters.
 */
import type { Visits } from '../Visit';

const email = 'practitioner@example.com';

export const visits: Visits = {
  VerifyEmailWithCode: { params: { email } },
  VerifyForgetPasswordWithCode: { params: { email } },
  ForgetPasswordWithCode: { params: { email, code: '123456' } },
};
