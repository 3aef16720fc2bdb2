import {
  backHeader,
  configureHeader,
  configureHeaderRedesign,
  type HeaderButton,
  homeHeader,
} from '@/navigation/headers';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    TrainingCategory: EnquiryParams;
    Training: EnquiryParams;
    InquiryMessage: { trainingName: string };
    SharpServiceDetail: { elementName?: string };
    CpdServiceDetail: { elementName?: string };
  }
}

type EnquiryParams = { trainingsActive?: boolean; notification?: boolean };

const enquiriesButton = ({ trainingsActive, notification }: EnquiryParams): HeaderButton | undefined =>
  trainingsActive
    ? {
        icon: 'mail-outline',
        label: 'Enquiries',
        hasDot: notification,
        onPress: () => openRoute(Routes.TRAINING_INQUIRY),
      }
    : undefined;

export const marketplaceRoutes: RouteTable = {
  TrainingCategory: { header: (params) => backHeader('Training Categories', { right: enquiriesButton(params) }) },
  Training: { header: (params) => configureHeaderRedesign('Training', { right: enquiriesButton(params) }) },
  TrainingInquiry: { header: backHeader('Messages') },
  InquiryMessage: { header: ({ trainingName = '' }) => configureHeader(trainingName) },
  TrainingDetail: { header: backHeader('Training') },
  TrainingContact: { header: backHeader('Training Contact') },
  Insurance: { header: backHeader('Insurance') },
  InsuranceDetail: { header: backHeader('Insurance') },
  InsuranceContact: { header: backHeader('Insurance Contact') },
  Service: { header: homeHeader('Services') },
  SharpService: { header: backHeader('Sharp Service') },
  SharpServiceDetail: { header: ({ elementName }) => backHeader(elementName ?? 'Sharp Service Detail') },
  SharpServiceContact: { header: backHeader('Sharp service contact') },
  SocialMediaMarketing: { header: backHeader('Social Media Marketing') },
  SocialMediaContact: { header: backHeader('Social Media Contact') },
  CpdService: { header: backHeader('CPD Service') },
  CpdServiceDetail: { header: ({ elementName }) => backHeader(elementName ?? 'CPD Service Detail') },
  CpdServiceContact: { header: backHeader('CPD Service Contact') },
  Review: { header: backHeader('Review') },
};
