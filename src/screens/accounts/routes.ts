import { backHeader } from '@/navigation/headers';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';

export const signedOutRoutes: RouteTable = {
  Login: {},
  Register: {},
  ForgetPassword: {},
  VerifyForgetPasswordWithCode: {},
  VerifyEmailWithCode: {},
  ForgetPasswordWithCode: {},
};

export const accountsRoutes: RouteTable = {
  ProfileSetting: { header: backHeader('Profile Setting', { backScreen: Routes.HOME }) },
  FAQ: { header: backHeader('FAQ') },
  EditProfile: { header: backHeader('Profile') },
  ChangePassword: { header: backHeader('Reset Password') },
  ContactInquiry: { header: backHeader('Contact Us') },
  DocumentsSubmit: { header: backHeader('Submit Document') },
  EmailSettings: { header: backHeader('Email Settings') },
  UserSessions: { header: backHeader('Active Sessions') },
};
