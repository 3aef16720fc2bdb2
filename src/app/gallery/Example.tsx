import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';

export const LONG_TEXT =
  'A very long text that goes on and on, well past the width of any phone, to show how it is cut or wrapped';

/** One state of a control. `reported` shows what it told its owner, for the eye and for the flow tests. */
export function Example({ title, reported, children }: { title: string; reported?: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title} style={styles.example}>
      <Label color={Color.GREY} fontSize={size(12, 18)}>
        {title}
      </Label>
      {children}
      {!!reported && (
        <Label testID="reported" color={Color.GREY} fontSize={size(12, 18)}>
          {reported}
        </Label>
      )}
    </View>
  );
}

/** Collects what a control tells its owner, for `reported`. */
export function useReports() {
  const [reports, setReports] = useState<string[]>([]);
  return [reports.join(', '), (report: string) => setReports((old) => [...old, report])] as const;
}

const styles = StyleSheet.create({ example: { gap: 6 } });
