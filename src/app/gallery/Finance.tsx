import { useState } from 'react';
import { PayLaterPromptModal } from '@/components/finance/PayLaterPromptModal';
import { RoundButton } from '@/components/ui';
import { Example } from './Example';

export function Finance() {
  const [prompt, setPrompt] = useState({ visible: false, isQuestion: false });
  const close = () => setPrompt({ ...prompt, visible: false });

  return (
    <Example title="The pay-later prompt">
      <RoundButton click={() => setPrompt({ visible: true, isQuestion: true })}>Ask about pay later</RoundButton>
      <RoundButton click={() => setPrompt({ visible: true, isQuestion: false })}>Tell about pay later</RoundButton>
      <PayLaterPromptModal {...prompt} onYes={close} onCancel={close} />
    </Example>
  );
}
