import { type ComponentProps, useState } from 'react';
import { BankSortCode, CodeBoxes, DatePicker, NewDatePicker, RoundButton } from '@/components/ui';
import { Example } from './Example';

export function Digits() {
  const [code, setCode] = useState('');
  const [pin, setPin] = useState('');
  const [sortCode, setSortCode] = useState('');

  return (
    <>
      <Example title="Code" reported={code}>
        <CodeBoxes value={code} onChange={setCode} />
      </Example>
      <Example title="Code with an error">
        <CodeBoxes value="" onChange={() => {}} error="Verification Code is required" />
      </Example>
      <Example title="PIN" reported={pin}>
        <CodeBoxes masked digitsOnly length={4} value={pin} onChange={setPin} />
      </Example>
      <Example title="Sort code" reported={sortCode}>
        <BankSortCode value={sortCode} onValueChange={setSortCode} />
      </Example>
      <InlineDate title="Date of birth" value="2024-03-05" onlyOldDates showTitle />
      <InlineDate title="Starts today" showToday onlyFutureDates />
      <InlineDate title="Empty date" />
      <DateCard />
    </>
  );
}

function InlineDate({ title, value, ...rest }: ComponentProps<typeof NewDatePicker> & { title: string }) {
  const [dates, setDates] = useState<string[]>([]);
  return (
    <Example title={`Inline: ${title}`} reported={dates.map((date) => date || 'none').join(', ')}>
      <NewDatePicker
        {...rest}
        title={title}
        value={dates.at(-1) ?? value}
        onDoneSelect={(date) => setDates([...dates, date])}
      />
    </Example>
  );
}

function DateCard() {
  const [date, setDate] = useState('2024-03-05');
  const [isOpen, setOpen] = useState(false);
  const pick = (picked: string) => {
    setDate(picked);
    setOpen(false);
  };

  return (
    <Example title="Date on a card" reported={date}>
      <RoundButton click={() => setOpen(true)}>Pick a date</RoundButton>
      <DatePicker
        onlyOldDates
        title="Treatment Date"
        visible={isOpen}
        value={date}
        onDoneSelect={pick}
        onClose={() => setOpen(false)}
      />
    </Example>
  );
}
