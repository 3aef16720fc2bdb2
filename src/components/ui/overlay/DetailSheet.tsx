import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Sheet } from './Sheet';

type Props<Shown> = {
  /** The sheet is open while there is one. */
  record: Shown | null | undefined;
  title: (record: Shown) => string;
  /** Forget the record here. */
  onClose: () => void;
  /** Mostly `DetailRow`s. */
  children: (record: Shown) => ReactNode;
};

/** The details of one record, in a sheet that scrolls. */
export function DetailSheet<Shown extends object>({ record, title, onClose, children }: Props<Shown>) {
  // The last record stays in sight while the sheet slides away.
  const [last, setLast] = useState(record);
  if (record && record !== last) setLast(record);
  if (!last) return null;

  return (
    <Sheet scrolls showsLoader title={title(last)} visible={!!record} onClose={onClose}>
      <View>{children(last)}</View>
    </Sheet>
  );
}
