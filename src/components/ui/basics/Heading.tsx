import { size } from '@/constants';
import { Label, type LabelProps } from './Label';

/** The title of a section of a form. */
export const Heading = (props: LabelProps) => (
  <Label role="heading" bolder fontSize={size(18, 28)} mt={size(8, 14)} {...props} />
);
