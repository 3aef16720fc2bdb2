import type { ReactNode } from 'react';
import { Emblem, FormPage, type IconName, Screen, TopBar } from '@/components/ui';

type Props = {
  /** For a signed-out screen, which has no header. */
  title?: string;
  picture: IconName;
  action?: string;
  onSubmit: () => void;
  children: ReactNode;
};

/** A screen that asks for one thing: a picture, the fields, and a button at the foot. */
export function StepScreen({ title, picture, action = 'SUBMIT', onSubmit, children }: Props) {
  return (
    <Screen scrolls>
      {!!title && <TopBar title={title} />}
      <FormPage top={<Emblem picture={picture} />} action={action} onSubmit={onSubmit}>
        {children}
      </FormPage>
    </Screen>
  );
}
