import type { Id } from '@/constants/values';

export type CardReaderApplicationRequest = { 'request-from': 'app'; companyId?: Id };

export type CardReaderApplicationAnswer = { application?: { cra_id: number; cra_app_submitted: number } | null };

export type CardReaderApplicationRecord = {
  elementId: number;
  /** 0 until it has been submitted. */
  app_submitted: number;
};
