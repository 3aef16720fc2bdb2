/*
 * Edits a form's facial map on a drawing board in a full sheet, with a colour wheel and a note
 * sheet beside it. Strokes live in the canvas until a save exports them as one picture, which
 * keepDrawing writes into the form and which then becomes the canvas's background. Choosing a
 * colour or writing a note also saves first, and MapEditor opens the matching box only after that
 * save has succeeded. Until then the form keeps its earlier map, so closing the board drops what
 * was not saved.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ApiLoader,
  base64Uri,
  FormButton,
  IconButton,
  Label,
  pictureFrom,
  Ripple,
  Sheet,
  SheetHeading,
  useField,
  useIrreplaceable,
  useLeaving,
} from '@/components/ui';
import { BACK_GESTURE, Color, IsDevice, showMessage, size, TOUCH_TARGET } from '@/constants';
import { asJpeg, type PictureSource } from '@/platform/pictures';
import SketchCanvas, { type SketchHandle } from '@/platform/SketchCanvas';
import { showAlert } from '@/services/alerts';
import { holdScreen } from '@/services/hold';
import type { ConsentForm } from '../fill/consentValues';
import { ColourWheel } from './ColourWheel';
import type { FacePicture } from './mapValues';
import { NoteSheet } from './NoteSheet';
import type { FacialMap } from './useFacialMap';

type Props = { form: ConsentForm; map: FacialMap; editNoteTitle: string };

/** What a save of the drawing leads to. */
type Sequel = 'close' | 'colour' | 'note';

const NO_UNDO = 'You will not be able to undo your changes after doing this, are you want to continue?';

export function MapEditor({ form, map, editNoteTitle }: Props) {
  // Kept here and not in Board, which is unmounted when the map closes, so the chosen colour is
  // still there at the next opening.
  const [canvasColor, setCanvasColor] = useState<string>(Color.BLACK);
  const [box, setBox] = useState<Sequel>();
  // Reached after a successful save only. For `colour` and `note` the board stays open beneath the
  // box.
  const goOn = (sequel: Sequel) => (sequel === 'close' ? map.close() : setBox(sequel));
  const takeColour = (colour: string) => {
    setCanvasColor(colour);
    setBox(undefined);
  };

  return (
    <>
      <Sheet takesStrokes label="Facial Mapping" placement="full" visible={map.isOpen} onClose={map.close}>
        <BoardHeading onClose={map.close} />
        {map.isOpen && <Board form={form} map={map} color={canvasColor} onSaved={goOn} />}
      </Sheet>
      <ColourWheel visible={box === 'colour'} color={canvasColor} onPick={takeColour} />
      <NoteSheet form={form} editTitle={editNoteTitle} visible={box === 'note'} onClose={() => setBox(undefined)} />
    </>
  );
}

/** Not the sheet's own heading, whose swipe would drop the strokes. */
function BoardHeading({ onClose }: { onClose: () => void }) {
  const leaving = useLeaving();
  return <SheetHeading title="Facial Mapping" icon="close" iconLabel="Close" onPress={() => leaving(onClose)} />;
}

type BoardProps = { form: ConsentForm; map: FacialMap; color: string; onSaved: (sequel: Sequel) => void };

/**
 * Mounted only while the map is open, so its state and refs start afresh at each opening: no
 * strokes, no replaced picture.
 */
function Board({ form, map, color, onSaved }: BoardProps) {
  const canvas = useRef<SketchHandle>(null);
  const [drawn] = useField(form, 'fmOrgImageEdit');
  const [stored] = useField(form, 'fmOrgImage');
  const [note] = useField(form, 'canvasText');
  /** What a tool has put in place of the form's map. The form keeps its own until the drawing is saved. */
  const [fresh, setFresh] = useState<{ picture?: FacePicture }>();
  // A ref, since nothing on screen depends on it: it is read when a drawing is kept. The strokes
  // are state as well because useIrreplaceable has to see them in a render.
  const isChanged = useRef(false);
  const [hasStrokes, setStrokes] = useState(false);
  useIrreplaceable(hasStrokes);
  // Holds the resolve function of the latest save, through which the canvas's onExport answers the
  // promise made in saveCanvasImage.
  const takeExport = useRef<(base64: string) => void>(undefined);
  // The wrapper object tells "replaced by no picture" from "not replaced". With fresh undefined,
  // the stored picture counts; with { picture: undefined }, it is skipped and the default face is
  // taken.
  const background = (fresh ? fresh.picture : stored) ?? map.defaultImage;
  // Once a tool has replaced the map, the saved drawing is no longer shown, only the bare
  // background. Otherwise the drawing wins, since it already contains its background.
  const shown = fresh ? background : (drawn ?? background);
  // Turns false when the default face has failed to load, so that drawing on a blank page can then
  // be saved.
  const isWaiting = !shown && map.isFaceLoading;

  // Also serves Clear, which passes the current background. If no drawing was saved, the canvas's
  // background prop then does not change at all, so the strokes go only through the call to clear.
  function startFrom(picture?: FacePicture) {
    // A WebView that is still loading has no methods yet.
    canvas.current?.clear?.();
    setFresh({ picture });
    // A saved drawing goes.
    if (form.read().fmOrgImageEditSaved) isChanged.current = true;
  }

  // Both the original and its JPEG copy are handed to map.files, the original before the
  // conversion, so that it is registered even if that fails. A failed conversion leaves the canvas
  // as it was.
  const takePhotograph = (source: PictureSource) =>
    pictureFrom(source, ({ uri }) =>
      asJpeg(map.files.adopt(uri)).then(
        (jpeg) => startFrom({ uri: map.files.adopt(jpeg.uri), base64: jpeg.base64 }),
        () => {},
      ),
    );

  // The saved picture becomes the canvas's background, which is why its strokes cannot be undone.
  function keepDrawing(base64: string) {
    // Read when the export arrives, not at the last render, so a note changed or a map loaded in
    // between is taken into account.
    const { isMapUpdated, awaitedMap } = form.read();
    // The background is stored apart from the drawing, so a later Clear can go back to the picture
    // without strokes. Clearing awaitedMap also makes a download of the old map that is still
    // running discard its result.
    form.set({
      fmOrgImage: background,
      fmOrgImageEdit: map.files.keep(base64),
      fmOrgImageEditSaved: true,
      // A stored map that could not be loaded is replaced, also by a face without strokes.
      isMapUpdated: isMapUpdated || isChanged.current || !!awaitedMap,
      mapSource: 'drawn',
      awaitedMap: undefined,
    });
    // From here on the form's values apply again: the board shows the picture just kept, and the
    // background is the one stored with it.
    setFresh(undefined);
    setStrokes(false);
  }

  // Exports the drawing, keeps it in the form and then moves on to the sequel. Closing needs no
  // question, but the other two return to a board whose strokes have become part of the
  // background, so they ask first. Cancel leaves the strokes undoable and opens no box.
  function saveCanvasImage(sequel: Sequel) {
    const save = () => {
      // Without its face, the map would stay a blank page.
      if (isWaiting || !canvas.current?.exportImage) return;
      // The canvas does not return its picture but sends it to onExport, so a promise bridges the
      // two. The timer need not be cleared: once the promise is resolved, a later reject has no
      // effect.
      const drawing = new Promise<string>((resolve, reject) => {
        takeExport.current = resolve;
        // A WebView that has died does not answer.
        setTimeout(reject, EXPORT_LIMIT);
      });
      // Must come after takeExport is set, or a quick answer would find no receiver, or that of an
      // earlier save.
      canvas.current.exportImage();
      // An export that takes too long and an error thrown in keepDrawing end in the same message.
      // The sequel does not follow, and the board stays open with its strokes for another try.
      void holdScreen(drawing.then(keepDrawing)).then(
        () => onSaved(sequel),
        () => showMessage('error', 'ERROR', 'The drawing could not be saved. Please try again.'),
      );
    };
    if (sequel === 'close') save();
    else showAlert('Warning', NO_UNDO, [{ text: 'Cancel' }, { text: 'OK', onPress: save }]);
  }

  const tool = { size: size(26, 40), style: styles.tool };
  const button = { height: size(46, 66), style: styles.button, labelStyle: styles.buttonText };
  return (
    <View style={styles.board}>
      <View style={styles.work}>
        <View style={styles.tools}>
          <IconButton {...tool} name="photo-camera" label="Take Photo" onPress={() => takePhotograph('camera')} />
          <IconButton
            {...tool}
            name="photo-library"
            label="Choose from Library"
            onPress={() => takePhotograph('library')}
          />
          <IconButton
            {...tool}
            name="face"
            label="Default picture"
            onPress={() => map.defaultImage && startFrom(map.defaultImage)}
          />
          <IconButton {...tool} name="undo" label="Undo" onPress={() => canvas.current?.undo?.()} />
          <Ripple
            aria-label="Colour"
            onPress={() => saveCanvasImage('colour')}
            style={[styles.swatch, { backgroundColor: color }]}
          />
        </View>
        <View style={styles.surface}>
          <SketchCanvas
            ref={canvas}
            background={shown && base64Uri(shown.base64)}
            color={color}
            strokeWidth={3}
            type="image/jpeg"
            onChange={async () => {
              isChanged.current = true;
              setStrokes(true);
            }}
            onExport={async (base64) => takeExport.current?.(base64)}
            dom={{ style: { flex: 1 }, scrollEnabled: false }}
          />
          {isWaiting && <ApiLoader />}
        </View>
      </View>
      {!!note && (
        <Label color={Color.DARK_GREY} fontSize={size(14, 22)} numberOfLines={5}>
          {note}
        </Label>
      )}
      <View style={styles.buttons}>
        <FormButton {...button} click={() => saveCanvasImage('close')}>
          Save
        </FormButton>
        <FormButton {...button} outlined click={() => startFrom(background)}>
          Clear
        </FormButton>
        <FormButton {...button} outlined click={() => saveCanvasImage('note')}>
          {note ? 'Edit Note' : 'Add Note'}
        </FormButton>
      </View>
    </View>
  );
}

/** In milliseconds. */
const EXPORT_LIMIT = 20_000;

const GAP = size(10, 20);
/**
 * The design size counts only where it exceeds the touch target, so a tool is never smaller than
 * can be tapped.
 */
const TOOL = Math.max(TOUCH_TARGET, size(44, 68));

/**
 * The margin of `work` tops up the board's own GAP to BACK_GESTURE, which keeps the canvas that
 * far from the sides.
 */
const styles = StyleSheet.create({
  board: { flex: 1, gap: GAP, padding: GAP, paddingTop: 0 },
  work: { flex: 1, flexDirection: IsDevice() ? 'column' : 'row', gap: GAP, marginHorizontal: BACK_GESTURE - GAP },
  // Beside the face there is room for the tools only on a tablet.
  tools: { flexDirection: IsDevice() ? 'row' : 'column', justifyContent: 'center', gap: size(14, 24) },
  tool: { width: TOOL, height: TOOL, borderRadius: TOOL / 2, backgroundColor: Color.MODAL_BACK_COLOR },
  swatch: { width: TOOL, height: TOOL, borderRadius: TOOL / 2, borderWidth: 4, borderColor: Color.DISABLE_COLOR },
  surface: { flex: 1, overflow: 'hidden', borderRadius: 12, backgroundColor: Color.MODAL_BACK_COLOR },
  buttons: { flexDirection: 'row', gap: GAP },
  button: { flex: 1 },
  buttonText: { fontFamily: 'ProductSans-Bold', fontSize: size(15, 24) },
});
