import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label, ScrollArea } from '@/components/ui';
import { Color, size } from '@/constants';
import { loadFonts } from '@/platform/launch';
import { API } from '@/services/session';
import * as sections from './sections';

/** The whole kit in its states, at the address "/?kit". "/?kit=fields" shows one section. */
export default function Gallery({ only }: { only: string }) {
  const [isReady, setReady] = useState(false);
  useEffect(() => void Promise.all([loadFonts(), API.updateLoginStatus()]).then(() => setReady(true)), []);
  if (!isReady) return null;

  const shown = Object.entries(sections).filter(([name]) => !only || name.toLowerCase() === only.toLowerCase());
  return (
    <ScrollArea contentContainerStyle={styles.page}>
      {shown.map(([name, Section]) => (
        <View key={name} style={styles.section}>
          <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(24, 36)}>
            {name}
          </Label>
          <Section />
        </View>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({ page: { gap: 40, padding: 15 }, section: { gap: 12 } });
