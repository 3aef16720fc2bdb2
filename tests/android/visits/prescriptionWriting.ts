import type { Visits } from '../Visit';

export const visits: Visits = {
  CreatePrescriptionRequest: {
    as: 'prescriber',
    params: { productPrescriptionId: 101, behalfUserId: 7001 },
    shows: 'Hyaluronidase 1500IU',
  },
  ManageVerificationCode: { as: 'prescriber', shows: 'You can only add 4 numbers as verification code.' },
};
