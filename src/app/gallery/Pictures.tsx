import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import {
  base64Uri,
  chooseDocument,
  chooseFile,
  choosePictures,
  CircleImageView,
  DocumentSlot,
  EditablePicture,
  FileChooserView,
  FileType,
  IconButton,
  PhotographViewModal,
  RoundButton,
  SignatureCaptureModal,
  type SlotContent,
  SquareImageView,
} from '@/components/ui';
import { Color, size } from '@/constants';
import { SitePage } from '@/constants/config';
import type { PickedFile } from '@/platform/PickedFile';
import { Example, LONG_TEXT } from './Example';

const ICON: number = require('@/assets/images/icon.png');

export function Pictures() {
  const [picture, setPicture] = useState<string>();
  const [isViewed, setViewed] = useState(false);
  const [removals, setRemovals] = useState(0);
  const uri = picture && base64Uri(picture);
  const small = { size: size(42, 60), borderWidth: 1, bordered: true };

  return (
    <>
      <Example title="A picture that can be changed">
        <EditablePicture
          title="Select Profile Picture"
          uri={uri}
          onPicked={({ base64 }) => setPicture(base64)}
          onRemove={picture ? () => setPicture(undefined) : undefined}
        />
      </Example>
      <Example title="Round and square" reported={removals ? `removals: ${removals}` : ''}>
        <View style={styles.row}>
          <CircleImageView {...small} label="Placeholder" />
          <CircleImageView source={ICON} uri={uri} label="Source" />
          <CircleImageView source={ICON} borderWidth={2} borderedShop />
          <SquareImageView {...small} source={{ uri: '' }} />
          <SquareImageView {...small} size={size(70, 130)} uri={uri} label="View" onPress={() => setViewed(true)}>
            <IconButton
              name="cancel"
              label="Delete"
              color={Color.RED}
              onPress={() => setRemovals(removals + 1)}
              style={styles.corner}
            />
          </SquareImageView>
        </View>
        <PhotographViewModal title={uri} dateAdded="05-03-2024" visible={isViewed} onClose={() => setViewed(false)} />
      </Example>
      <Files />
      <Slot />
      <Signature />
    </>
  );
}

function Files() {
  const [files, setFiles] = useState<PickedFile[]>([]);
  const onPicked = (file: PickedFile) => setFiles([file]);
  return (
    <Example title="Files" reported={files.map(({ name, type }) => `${name} (${type})`).join(', ')}>
      <FileChooserView label="Picture or PDF" onPress={() => chooseDocument({ onPicked })} />
      <FileChooserView fileName={LONG_TEXT} onPress={() => chooseFile({ types: [FileType.ANY], onPicked })} />
      <RoundButton click={() => choosePictures({ title: 'Select Image', limit: 2, onPicked: setFiles })}>
        Up to two pictures
      </RoundButton>
    </Example>
  );
}

function Slot() {
  const [content, setContent] = useState<SlotContent>({ url: SitePage.SUPPORT_GUIDE, name: 'stored.pdf' });
  return (
    <Example title="A document's place in a form">
      <DocumentSlot label="Proof of ID" value={content} onChange={setContent} />
    </Example>
  );
}

function Signature() {
  const [isSigning, setSigning] = useState(false);
  const [signature, setSignature] = useState('');
  const [events, setEvents] = useState<string[]>([]);
  const end = (event: string) => {
    setSigning(false);
    setEvents((earlier) => [...earlier, event]);
  };

  return (
    <Example title="Signature" reported={events.join(', ')}>
      <RoundButton click={() => setSigning(true)}>Sign</RoundButton>
      {!!signature && (
        <Image aria-label="Signed" source={{ uri: base64Uri(signature) }} resizeMode="contain" style={styles.signed} />
      )}
      <SignatureCaptureModal
        title="Practitioner Signature"
        visible={isSigning}
        onSave={({ encoded }) => {
          setSignature(encoded);
          end('saved');
        }}
        onClose={() => end('closed')}
      />
    </Example>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  corner: { position: 'absolute', top: -20, right: -20 },
  signed: { height: size(120, 200) },
});
