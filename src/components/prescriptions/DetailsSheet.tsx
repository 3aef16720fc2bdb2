import { type ReactNode, useState } from 'react';
import { DetailRow, DetailSheet, Label } from '@/components/ui';
import { type Id, size } from '@/constants';
import { openOutside } from '@/services/links';
import { Actions, dispatch } from '@/store';
import type { PrescriptionRequestRecord as Request } from '@/store/prescriptions/types';
import { ProductTable, type ProductTableLayout } from './ProductTable';
import { UploadedForms } from './UploadedForms';

type TextField = { [Name in keyof Request]-?: NonNullable<Request[Name]> extends string ? Name : never }[keyof Request];

/** The note, the documents, the uploads and the questions show only when there are some. */
export type DetailsRow = [label: string, field: TextField | 'uploaded_consent_forms' | 'questions'];

export type DetailsLayout = ProductTableLayout & {
  title: (request: Request) => string;
  rows: DetailsRow[];
  /** With it, the product table shows even when it is empty. */
  productsHeading?: string;
};

/** `open` asks for a request's details, and only an answer opens the sheet. Spread `sheet` into a `DetailsSheet`. */
export function useRequestDetails() {
  const [record, setRecord] = useState<Request>();
  return {
    open: (payload: { elementId: Id; type?: string }) =>
      void dispatch(Actions.prescriptionRequestDetailsWatcher(payload, ({ data }) => setRecord(data?.element))),
    sheet: { record, onClose: () => setRecord(undefined) },
  };
}

type Props = {
  layout: DetailsLayout;
  record: Request | undefined;
  onClose: () => void;
  /** Buttons at the end. */
  children?: (request: Request) => ReactNode;
};

/** The details of a request or a prescription. Each screen has its own labels. */
export function DetailsSheet({ layout, children, ...sheet }: Props) {
  const { title, rows, productsHeading, ...table } = layout;
  return (
    <DetailSheet {...sheet} title={title}>
      {(request) => (
        <>
          {rows.map((row) => (
            <Row key={row[1]} row={row} request={request} />
          ))}
          {!!productsHeading && <Heading text={productsHeading} />}
          {!!(productsHeading || request.products_data?.length) && (
            <ProductTable {...table} products={request.products_data ?? []} />
          )}
          {children?.(request)}
        </>
      )}
    </DetailSheet>
  );
}

function Row({ row: [label, field], request }: { row: DetailsRow; request: Request }) {
  switch (field) {
    case 'status':
      return <DetailRow label={label} value={request.status?.toUpperCase()} />;
    case 'note':
      return !!request.note && <DetailRow label={label} value={request.note} />;
    case 'consent_form_pdf':
    case 'medical_form_pdf':
      return !!request[field] && <DetailRow label={label} value="VIEW" onPress={() => openOutside(request[field])} />;
    case 'uploaded_consent_forms':
      if (!request.uploaded_consent_forms?.length) return null;
      return (
        <DetailRow label={label}>
          <UploadedForms uploads={request.uploaded_consent_forms} />
        </DetailRow>
      );
    case 'questions':
      if (!request.questions?.length) return null;
      return (
        <>
          <Heading text={label} />
          {request.questions.map(({ prpa_question, prpa_answer }, index) => (
            <DetailRow key={index} label={prpa_question ?? ''} value={prpa_answer} />
          ))}
        </>
      );
    default:
      return <DetailRow label={label} value={request[field]} />;
  }
}

const Heading = ({ text }: { text: string }) => (
  <Label role="heading" bolder fontSize={size(16, 26)} mt={size(18, 28)}>
    {text}
  </Label>
);
