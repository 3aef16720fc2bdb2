/*
 * Opens the writing of a prescription as the prescriber, and the verification code screen.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  CreatePrescriptionRequest: {
    as: 'prescriber',
    params: { productPrescriptionId: 101, behalfUserId: 7001 },
    shows: 'Hyaluronidase 1500IU',
    // Removes the product again after looking at the list, and the confirmed removal must leave
    // the message that it is not on this prescription.
    async walk({ tap, sees }) {
      await tap('Add Product');
      await sees('Lidocaine Cream 30g');
      await tap('Done');
      await tap('Remove Hyaluronidase 1500IU');
      await tap('Yes');
      await sees(/not on this prescription/);
    },
  },
  ManageVerificationCode: { as: 'prescriber', shows: 'You can only add 4 numbers as verification code.' },
};
