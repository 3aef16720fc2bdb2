// The kit. Screens take every control from here; the controls take each other from their own files.

// Texts, icons and other smallest pieces
export { Blink } from './basics/Blink';
export { Boundary } from './basics/Boundary';
export { Caption } from './basics/Caption';
export { CountBadge } from './basics/CountBadge';
export { Emblem } from './basics/Emblem';
export { FoldingText } from './basics/FoldingText';
export { Heading } from './basics/Heading';
export { Hr } from './basics/Hr';
export { Icon, IconButton, type IconName } from './basics/Icon';
export { Label } from './basics/Label';
export { Logo } from './basics/Logo';
export { ProgressRing } from './basics/ProgressRing';

// Buttons
export { FloatingAdd } from './buttons/FloatingAdd';
export { FormButton } from './buttons/FormButton';
export { Ripple } from './buttons/Ripple';
export { RoundButton, SquareButton } from './buttons/RoundButton';

// Fields that need no form
export { CheckBox } from './inputs/CheckBox';
export { FieldError } from './inputs/FieldError';
export { InputText } from './inputs/InputText';
export { RadioRow } from './inputs/RadioRow';
export { RoundInputText } from './inputs/RoundInputText';
export { SearchField } from './inputs/SearchField';
export { Toggle } from './inputs/Toggle';
export { useSearchWait } from './inputs/useSearchWait';

// The frame of a screen
export { ApiLoader } from './screen/ApiLoader';
export { Screen } from './screen/Screen';
export { HIDES_KEYBOARD, useReveal, ScrollArea } from './screen/ScrollArea';
export { TopBar } from './screen/TopBar';
export { useRenewal } from './screen/useRenewal';

// Lists and their rows
export { Card, CARD_LIST, CARD_RADIUS } from './lists/Card';
export { EmptyText, LoadFailed } from './lists/EmptyText';
export { LetterIndex } from './lists/LetterIndex';
export { PagedList } from './lists/PagedList';

// Blocks that many screens are made of
export { Accordion } from './blocks/Accordion';
export { Carousel } from './blocks/Carousel';
export { Chips } from './blocks/Chips';
export { Collapsible } from './blocks/Collapsible';
export { DetailRow } from './blocks/DetailRow';
export { NoteBox } from './blocks/NoteBox';
export { cardStyles, SettingsCard, SettingsLink } from './blocks/SettingsCard';
export { SwitchCard } from './blocks/SwitchCard';
export { Tabs } from './blocks/Tabs';
export { type MenuTile, TileMenu } from './blocks/TileMenu';

// Forms
export { type Check, eachRow, type FieldOf, filled, matching, ofGroup, rule, runChecks } from './form/checks';
export { DateField, InlineDateField } from './form/DateField';
export { DocumentField } from './form/DocumentField';
export { EmailInput } from './form/EmailInput';
export { FormField, FormMessage } from './form/FormField';
export { FormInput } from './form/FormInput';
export { FormPage } from './form/FormPage';
export { PasswordInput } from './form/PasswordInput';
export { PickMany, PickOne } from './form/Pick';
export { PICTURE_ROWS, PictureStrip, type StripPicture } from './form/PictureStrip';
export { InlineSignatureField, isSigned, type Signature, SignatureField } from './form/SignatureField';
export { createForm, groupOf } from './form/form';
export { merge, type MergeRules, type RowRules } from './form/merge';
export { type Form, partOf, useField, useFieldPlace, useForm, useRows } from './form/useForm';
export { takeStored, useStored } from './form/useStored';
export { type PhoneCountry, phoneCountryOf, phoneCountryOnWire } from './phone/phoneCountry';
export { phoneNumberOf } from './phone/phoneNumber';
export { PhoneInput } from './phone/PhoneInput';

// Layers above the screens
export { AlertHost } from './overlay/AlertHost';
export { Banner } from './overlay/Banner';
export { BottomSheet, type SheetOption } from './overlay/BottomSheet';
export { DetailSheet } from './overlay/DetailSheet';
export { HoldCover } from './overlay/HoldCover';
export { covered, OverlayRoot } from './overlay/Overlay';
export { SearchSheet, useSearchSheet } from './overlay/SearchSheet';
export { Sheet, SHEET_GONE } from './overlay/Sheet';
export { SheetHeading, TypingHeading } from './overlay/SheetHeading';
export { SheetGrip } from './overlay/SheetPanel';
export { useBack } from './overlay/useBack';
export { useIrreplaceable, useLeaving } from './overlay/useLeaving';
export { useHasOpened } from './overlay/useHasOpened';
export { TourContainer, type TourHandle, TourStep } from './tour/TourContainer';

// Choosing from a list
export { ChoiceList } from './choice/ChoiceList';
export { ChoiceSheet } from './choice/ChoiceSheet';
export { DropDownSelect } from './choice/DropDownSelect';
export { cut, finderOf } from './choice/entries';
export { MultiSelectView } from './choice/MultiSelectView';

// Dates, digits and calendars
export { CalenderView } from './calendar/CalenderView';
export { weekOf } from './calendar/days';
export { CurrentWeek } from './calendar/Weeks';
export { BankSortCode } from './digits/BankSortCode';
export { CodeBoxes } from './digits/CodeBoxes';
export { DatePicker } from './digits/DatePicker';
export { NewDatePicker } from './digits/NewDatePicker';
export { TimePicker } from './time/TimePicker';
export { addMinutes, dayOf, minutesBetween } from './time/wallTime';

// Pictures, files and signatures
export {
  chooseDocument,
  chooseFile,
  chooseFiles,
  choosePicture,
  choosePictures,
  FileType,
  pictureFrom,
} from './media/choose';
export { DocumentSlot, isSlotFilled, ReviewStatus, type SlotContent } from './media/DocumentSlot';
export { EditablePicture } from './media/EditablePicture';
export { FileChooserView } from './media/FileChooserView';
export { base64Uri, CircleImageView, SquareImageView } from './media/ImageView';
export { Photo } from './media/Photo';
export { PhotographViewModal } from './media/PhotographViewModal';
export { SignatureCaptureModal } from './media/SignatureCaptureModal';
export { SourceSheet } from './media/SourceSheet';
