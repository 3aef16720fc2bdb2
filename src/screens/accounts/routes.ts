/*
 * Builds two route tables for the account screens: `signedOutRoutes` for sign-in, registration and
 * password recovery, without headers, and `accountsRoutes` for profile, settings and help, each
 * with a back header. It also adds the parameters of three routes to the shared `RouteParams`
 * type.
 */
import { backHeader } from '@/navigation/headers';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';
import type { MailedCode } from '@/store/accounts/types';
import { ContactInquiry } from './help/ContactInquiry';
import { FAQ } from './help/FAQ';
import { ChangePassword } from './password/ChangePassword';
import { ForgetPassword } from './password/ForgetPassword';
import { ForgetPasswordWithCode } from './password/ForgetPasswordWithCode';
import { VerifyForgetPasswordWithCode } from './password/VerifyForgetPasswordWithCode';
import { DocumentsSubmit } from './profile/DocumentsSubmit';
import { EditProfile } from './profile/EditProfile';
import { EmailSettings } from './settings/EmailSettings';
import { ProfileSetting } from './settings/ProfileSetting';
import { Login } from './signIn/Login';
import { Register } from './signIn/Register';
import { VerifyEmailWithCode } from './signIn/VerifyEmailWithCode';
import { UserSessions } from './UserSessions';

/**
 * This merges into the interface of the navigation module instead of replacing it, and leaves
 * nothing behind at run time. A route that takes parameters needs its entry here to be typed.
 */
declare module '@/navigation/types' {
  interface RouteParams {
    VerifyEmailWithCode: { email: string };
    VerifyForgetPasswordWithCode: { email: string };
    ForgetPasswordWithCode: MailedCode;
  }
}

/**
 * Each component sits behind a function, so it is read when the function is called and not while
 * the table is built. That lets the table load even if a screen's imports lead back to this
 * module.
 */
export const signedOutRoutes: RouteTable = {
  Login: { screen: () => Login },
  Register: { screen: () => Register },
  ForgetPassword: { screen: () => ForgetPassword },
  VerifyForgetPasswordWithCode: { screen: () => VerifyForgetPasswordWithCode },
  VerifyEmailWithCode: { screen: () => VerifyEmailWithCode },
  ForgetPasswordWithCode: { screen: () => ForgetPasswordWithCode },
};

/**
 * Only `ProfileSetting` names a `backScreen`; the other headers pass just their title.
 */
export const accountsRoutes: RouteTable = {
  ProfileSetting: { screen: () => ProfileSetting, header: backHeader('Profile Setting', { backScreen: Routes.HOME }) },
  FAQ: { screen: () => FAQ, header: backHeader('FAQ') },
  EditProfile: { screen: () => EditProfile, header: backHeader('Profile') },
  ChangePassword: { screen: () => ChangePassword, header: backHeader('Reset Password') },
  ContactInquiry: { screen: () => ContactInquiry, header: backHeader('Contact Us') },
  DocumentsSubmit: { screen: () => DocumentsSubmit, header: backHeader('Submit Document') },
  EmailSettings: { screen: () => EmailSettings, header: backHeader('Email Settings') },
  UserSessions: { screen: () => UserSessions, header: backHeader('Active Sessions') },
};
