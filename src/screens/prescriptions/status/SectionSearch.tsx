import { Label, SearchSheet, type useSearchSheet } from '@/components/ui';
import { size } from '@/constants';
import { recordSearch } from './useSection';

type Props = { search: ReturnType<typeof useSearchSheet>; reload: () => void };

/** The search sheet of the two lists with a track, and the lines that tell of an applied search. */
export const SectionSearch = ({ search, reload }: Props) => (
  <>
    {!!search.text && (
      <Label fontSize={size(13, 20)} mt={size(10, 16)} ml={size(14, 22)} mr={size(14, 22)}>
        {`You are searching with\n- ${search.text}`}
      </Label>
    )}
    <SearchSheet
      label="Search by practitioner, prescriber or client's name or email"
      search={search}
      reload={reload}
      onApply={() => recordSearch(search.typed)}
    />
  </>
);
