import { Label, Screen } from '@/components/ui';

export function Home() {
  return (
    <Screen>
      <Label>CONSENT FORMS</Label>
    </Screen>
  );
}
