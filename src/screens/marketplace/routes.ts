import type { Id } from '@/constants';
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
import type { CpdServiceRecord } from '@/store/marketplace/types';
import { CpdService } from './cpd/CpdService';
import { CpdServiceContact } from './cpd/CpdServiceContact';
import { CpdServiceDetail } from './cpd/CpdServiceDetail';
import { InquiryMessage } from './enquiries/InquiryMessage';
import { TrainingContact } from './enquiries/TrainingContact';
import { TrainingInquiry } from './enquiries/TrainingInquiry';
import { Insurance } from './insurance/Insurance';
import { InsuranceContact } from './insurance/InsuranceContact';
import { InsuranceDetail } from './insurance/InsuranceDetail';
import { SocialMediaContact } from './marketing/SocialMediaContact';
import { SocialMediaMarketing } from './marketing/SocialMediaMarketing';
import { Review } from './reviews/Review';
import { Service } from './Service';
import { SharpService } from './sharps/SharpService';
import { SharpServiceContact } from './sharps/SharpServiceContact';
import { SharpServiceDetail } from './sharps/SharpServiceDetail';
import { Training } from './training/Training';
import { TrainingCategory } from './training/TrainingCategory';
import { TrainingDetail } from './training/TrainingDetail';

declare module '@/navigation/types' {
  interface RouteParams {
    TrainingCategory: EnquiryParams;
    Training: EnquiryParams & { categoryId: Id };
    TrainingDetail: { elementId: Id };
    TrainingContact: { elementId: Id };
    InquiryMessage: { elementId: Id; trainingName: string };
    Review: { elementId: Id };
    InsuranceDetail: { elementId: Id };
    InsuranceContact: { elementId: Id };
    SharpServiceDetail: Named;
    SharpServiceContact: { elementId: Id };
    /** The services that the list had loaded are the form's packages. */
    CpdServiceDetail: Named & { mlist?: CpdServiceRecord[] };
    CpdServiceContact: Named & { list?: CpdServiceRecord[] };
  }
}

type Named = { elementId: Id; elementName?: string | null };
type EnquiryParams = { trainingsActive?: boolean; notification?: boolean };

const enquiriesButton = ({ trainingsActive, notification }: EnquiryParams): HeaderButton | undefined =>
  trainingsActive
    ? {
        icon: 'mail-outline',
        label: notification ? 'Enquiries, unread' : 'Enquiries',
        hasDot: notification,
        onPress: () => openRoute(Routes.TRAINING_INQUIRY),
      }
    : undefined;

export const marketplaceRoutes: RouteTable = {
  TrainingCategory: {
    screen: () => TrainingCategory,
    header: (params) => backHeader('Training Categories', { right: enquiriesButton(params) }),
  },
  Training: {
    screen: () => Training,
    header: (params) => configureHeaderRedesign('Training', { right: enquiriesButton(params) }),
  },
  TrainingInquiry: { screen: () => TrainingInquiry, header: backHeader('Messages') },
  InquiryMessage: { screen: () => InquiryMessage, header: ({ trainingName = '' }) => configureHeader(trainingName) },
  TrainingDetail: { screen: () => TrainingDetail, header: backHeader('Training') },
  TrainingContact: { screen: () => TrainingContact, header: backHeader('Training Contact') },
  Insurance: { screen: () => Insurance, header: backHeader('Insurance') },
  InsuranceDetail: { screen: () => InsuranceDetail, header: backHeader('Insurance') },
  InsuranceContact: { screen: () => InsuranceContact, header: backHeader('Insurance Contact') },
  Service: { screen: () => Service, header: homeHeader('Services') },
  SharpService: { screen: () => SharpService, header: backHeader('Sharp Service') },
  SharpServiceDetail: {
    screen: () => SharpServiceDetail,
    header: ({ elementName }) => backHeader(elementName ?? 'Sharp Service Detail'),
  },
  SharpServiceContact: { screen: () => SharpServiceContact, header: backHeader('Sharp service contact') },
  SocialMediaMarketing: { screen: () => SocialMediaMarketing, header: backHeader('Social Media Marketing') },
  SocialMediaContact: { screen: () => SocialMediaContact, header: backHeader('Social Media Contact') },
  CpdService: { screen: () => CpdService, header: backHeader('CPD Service') },
  CpdServiceDetail: {
    screen: () => CpdServiceDetail,
    header: ({ elementName }) => backHeader(elementName ?? 'CPD Service Detail'),
  },
  CpdServiceContact: { screen: () => CpdServiceContact, header: backHeader('CPD Service Contact') },
  Review: { screen: () => Review, header: backHeader('Review') },
};
