/*
 * Opens the insurance, sharps, course and training screens, each list by the name of a seeded
 * record and the details by its text or price. The training walks go on to the reviews and the
 * rating sheets.
 */
import type { Visits } from '../Visit';

/**
 * The same id serves different kinds of record, as each screen looks it up among its own.
 */
const params = { elementId: 1 };

export const visits: Visits = {
  Insurance: { shows: 'Albion Insurance' },
  InsuranceDetail: { params, shows: /Albion covers/ },
  InsuranceContact: { params },
  SharpService: { shows: 'Larkfield Waste' },
  SharpServiceDetail: { params, shows: /Larkfield delivers/ },
  SharpServiceContact: { params },
  CpdService: { shows: 'Anatomy Refresher' },
  CpdServiceDetail: { params, shows: 'PRICE: £ 45' },
  CpdServiceContact: { params },
  TrainingCategory: { shows: 'Anti-Wrinkle' },
  Training: {
    params: { categoryId: 1 },
    shows: 'Anti-Wrinkle Foundation',
    // The reviews are closed before the rating sheet is asked for.
    async walk({ tap, sees }) {
      await tap('Reviews, 12');
      await sees('Hannah');
      await tap('Close');
      await tap('View Review');
      await sees('Rate Course');
    },
  },
  TrainingDetail: {
    params,
    shows: '£ 795.00',
    // Here the rating sheet is reached from the course itself, not from the list.
    async walk({ tap, sees }) {
      await tap('Submit Review');
      await sees('Rate Training Course');
    },
  },
  TrainingContact: { params },
  TrainingInquiry: { shows: 'Anti-Wrinkle Foundation' },
  InquiryMessage: { params: { ...params, trainingName: 'Foundation' }, shows: 'When is the next course?' },
  Review: { params, shows: 'Hannah' },
};
