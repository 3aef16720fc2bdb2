import { type ComponentProps, useState } from 'react';
import { DropDownSelect, MultiSelectView, RoundButton } from '@/components/ui';
import { Color } from '@/constants';
import { CLINICS, COLOURS, FILLED_FORMS, FORMS, PRACTITIONERS, type Sample, SHIPPING } from './choiceSamples';
import { Example, LONG_TEXT, useReports } from './Example';

export function Choices() {
  return (
    <>
      <Clinic />
      <One name="Long texts" label={LONG_TEXT} title={LONG_TEXT} infomessage={LONG_TEXT} infoColor={Color.RED} />
      <One name="Error" error="Please select clinic" primaryColor={Color.VIOLATE} />
      <One name="Disabled" selectedItem={CLINICS[3]} truncateSelectedText={false} disabled />
      <One name="Empty" items={[]} noItemsMessage="You have not created any clinics!" />
      <One name="Filtered" items={PRACTITIONERS} showSearch />
      <One name="Colour" items={COLOURS} colorSelection />
      <One name="Consent form" items={FILLED_FORMS} showConsentDetail />
      <Shipping />
      <Loaded name="Loaded on opening" found={CLINICS} />
      <Loaded name="Loads nothing" found={[]} />
      <Many name="Treatments" start={[{ id: '2', title: 'Leeds City Centre' }]} />
      <Many name="Single" allowSingle error="Please select one" />
      <Many name="Medical form" items={FORMS} selectText="forms" withMedicalForm />
      <Many name="Never loads" items={[]} dynamicLoadData />
      <Paged />
    </>
  );
}

function One({ name, ...props }: { name: string } & Partial<ComponentProps<typeof DropDownSelect<Sample>>>) {
  const [item, setItem] = useState<Sample>();
  const plain = { label: name, title: name, items: CLINICS, selectedItem: item, onDoneSelect: setItem };
  return <DropDownSelect titleKey="title" {...plain} {...props} />;
}

type ManyProps = { name: string; start?: Sample[] } & ComponentProps<typeof MultiSelectView<Sample>>;

function Many({ name, start = [], ...props }: ManyProps) {
  const [chosen, setChosen] = useState(start);
  const [reported, report] = useReports();
  function take(items: Sample[]) {
    setChosen(items);
    report(`[${items.map(({ id }) => id)}]`);
  }
  return (
    <Example title={name} reported={reported}>
      <MultiSelectView
        label={name}
        title={name}
        items={CLINICS}
        selectedItems={chosen}
        onDoneSelect={take}
        {...props}
      />
    </Example>
  );
}

function Clinic() {
  const [clinic, setClinic] = useState<Sample | undefined>(CLINICS[0]);
  const [openedBy, setOpenedBy] = useState<'visible' | 'force'>();
  const [reported, report] = useReports();
  return (
    <Example title="One choice; the last entry is refused" reported={reported}>
      <DropDownSelect
        label="Clinic"
        title="Select Clinic"
        items={CLINICS}
        titleKey="title"
        selectedItem={clinic}
        visible={openedBy === 'visible'}
        forceOpenModal={openedBy === 'force'}
        validateItem={(item) => item !== CLINICS.at(-1)}
        onDoneSelect={(item) => {
          setClinic(item);
          report(item.title);
        }}
        onClose={() => {
          setOpenedBy(undefined);
          report('closed');
        }}
      />
      <RoundButton btn_sm click={() => setClinic(undefined)}>
        Clear
      </RoundButton>
      <RoundButton btn_sm click={() => setClinic(CLINICS[0])}>
        Choose the first
      </RoundButton>
      <RoundButton btn_sm click={() => setOpenedBy('visible')}>
        Show
      </RoundButton>
      <RoundButton btn_sm click={() => setOpenedBy('force')}>
        Force open
      </RoundButton>
    </Example>
  );
}

function Shipping() {
  const [option, setOption] = useState(SHIPPING[0]);
  return (
    <DropDownSelect
      label="Shipping"
      title="Shipping Options"
      dropdownType="shippingOptions"
      defaultCurrency="£"
      items={SHIPPING}
      titleKey="name"
      selectedItem={option}
      selectedMaxLength={25}
      extraLabel={`£${option.amount}`}
      onDoneSelect={setOption}
    />
  );
}

const SERVER_TIME = 800;

function Loaded({ name, found }: { name: string; found: Sample[] }) {
  const [items, setItems] = useState<Sample[]>([]);
  const [reported, report] = useReports();
  function load(done: () => void) {
    report('loading');
    setTimeout(() => {
      setItems(found);
      done();
    }, SERVER_TIME);
  }
  return (
    <Example title={name} reported={reported}>
      <One name={name} items={items} dynamicLoadData onLoadData={load} />
    </Example>
  );
}

const PAGE = 15;

function Paged() {
  const [query, setQuery] = useState({ text: '', pages: 1 });
  const [isLoading, setLoading] = useState(false);
  const [reported, report] = useReports();
  const found = PRACTITIONERS.filter(({ title }) => title.includes(query.text));

  function loadMore() {
    if (isLoading || query.pages * PAGE >= found.length) return;
    setLoading(true);
    setTimeout(() => {
      setQuery((old) => ({ ...old, pages: old.pages + 1 }));
      setLoading(false);
    }, SERVER_TIME);
  }

  return (
    <Example title="Searched and paged by the server" reported={reported}>
      <Many
        name="Practitioners"
        items={found.slice(0, query.pages * PAGE)}
        showSearch
        showNoResultFound
        onSearch={(text) => {
          report(`search ${text}`);
          setQuery({ text, pages: 1 });
        }}
        onEndReached={loadMore}
        loadingDynamicData={isLoading}
      />
    </Example>
  );
}
