/*
 * Shows one card reader company with its logo, description and pictures, and an Apply button. It
 * starts from the record handed over by the list and switches to the fetched one when that
 * arrives.
 */
import { useState } from 'react';
import { ProviderPage } from '@/components/providers';
import { Carousel, FormButton, PhotographViewModal } from '@/components/ui';
import { Dimension, showMessage } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { openOutside } from '@/services/links';
import { Actions, useDetail } from '@/store';

export function CardReaderCompanyDetails() {
  const { elementId, element } = useParams(Routes.CARD_READER_COMPANY_DETAILS);
  const detail = useDetail({
    request: Actions.getCardReaderCompanyDetailWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  // The fetched record replaces the handed-over one as a whole; the two are not merged.
  const company = detail.record ?? element;
  const pictures = company?.imagesData?.map((picture) => picture.image_url) ?? [];
  // Closing keeps the index and only clears `isOpen`, so the modal does not jump to another
  // picture while it goes away.
  const [viewed, setViewed] = useState({ index: 0, isOpen: false });

  // A company with a link of its own is applied to outside the app. Without one, the app's own
  // form opens with this company's id. Only a link that fails to open leads to the error message.
  async function apply() {
    if (!company?.crc_link) openRoute(Routes.CARD_READER_APPLICATION, { elementId });
    else if (!(await openOutside(company.crc_link))) showMessage('error', 'ERROR', 'The page could not be opened.');
  }

  return (
    <ProviderPage
      detail={detail}
      logo={company?.logo_url}
      name={company?.crc_name}
      description={company?.crc_bio}
      below={
        <Carousel
          label="Picture"
          resizeMode="contain"
          pictures={pictures}
          height={Dimension.relativeHeight(25)}
          onPress={(index) => setViewed({ index, isOpen: true })}
        />
      }
    >
      <FormButton click={() => void apply()}>Apply</FormButton>
      <PhotographViewModal
        title={pictures[viewed.index]}
        visible={viewed.isOpen}
        onClose={() => setViewed({ ...viewed, isOpen: false })}
      />
    </ProviderPage>
  );
}
