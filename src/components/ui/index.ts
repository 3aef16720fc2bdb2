// The kit. Screens take every control from here; the controls take each other from their own files.

// Texts, buttons and fields
export { Boundary } from './Boundary';
export { CheckBox } from './CheckBox';
export { FieldError } from './FieldError';
export { FormButton } from './FormButton';
export { Heading } from './Heading';
export { Hr } from './Hr';
export { Icon, IconButton, type IconName } from './Icon';
export { InputText, type InputTextHandle } from './InputText';
export { Label } from './Label';
export { Logo } from './Logo';
export { Ripple } from './Ripple';
export { RoundButton, SquareButton } from './RoundButton';
export { RoundInputText } from './RoundInputText';
export { SearchField } from './SearchField';
export { Toggle } from './Toggle';

// The frame of a screen
export { ApiLoader } from './ApiLoader';
export { LetterIndex } from './LetterIndex';
export { EmptyText, PagedList } from './PagedList';
export { Screen } from './Screen';
export { useReveal } from './ScrollArea';
export { ScrollArea } from './ScrollArea';
export { TopBar } from './TopBar';

// Forms
export { type Check, eachRow, type FieldOf, filled, matching, rule, runChecks } from './form/checks';
export { DateField, InlineDateField } from './form/DateField';
export { DocumentField } from './form/DocumentField';
export { EmailInput } from './form/EmailInput';
export { FormField, FormMessage } from './form/FormField';
export { FormInput } from './form/FormInput';
export { FormPage } from './form/FormPage';
export { PasswordInput } from './form/PasswordInput';
export { PictureStrip, type StripPicture } from './form/PictureStrip';
export { InlineSignatureField, isSigned, type Signature, SignatureField } from './form/SignatureField';
export { type Form, useField, useFieldPlace, useForm, useRows } from './form/useForm';
export { type PhoneCountry, phoneCountryOf, phoneCountryOnWire } from './phone/phoneCountry';
export { PhoneInput } from './phone/PhoneInput';

// Layers above the screens
export { AlertHost } from './overlay/AlertHost';
export { Banner } from './overlay/Banner';
export { BottomSheet, type SheetOption } from './overlay/BottomSheet';
export { covered, OverlayRoot } from './overlay/Overlay';
export { PasswordSheet } from './overlay/PasswordSheet';
export { Sheet, SHEET_GONE } from './overlay/Sheet';
export { SheetHeading, TypingHeading } from './overlay/SheetHeading';
export { SheetGrip } from './overlay/SheetPanel';
export { useHasOpened } from './overlay/useHasOpened';
export { TourContainer, type TourHandle, TourStep } from './tour/TourContainer';

// Choosing from a list
export { ChoiceList } from './choice/ChoiceList';
export { ClientBottomSearch } from './choice/ClientBottomSearch';
export { DropDownSelect } from './choice/DropDownSelect';
export { cut } from './choice/entries';
export { MultiSelectView } from './choice/MultiSelectView';
export { PickMany, PickOne } from './form/Pick';
export { useSearchWait } from './useSearchWait';

// Dates, digits and calendars
export { CalenderView } from './calendar/CalenderView';
export { type CalendarDay, type DayPress, weekOf } from './calendar/days';
export { WeekCalendar } from './calendar/WeekCalendar';
export { CurrentWeek } from './calendar/Weeks';
export { BankSortCode } from './digits/BankSortCode';
export { CodeBoxes } from './digits/CodeBoxes';
export { DatePicker } from './digits/DatePicker';
export { NewDatePicker } from './digits/NewDatePicker';
export { TimePicker } from './time/TimePicker';
export { addMinutes, dayOf } from './time/wallTime';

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

// Blocks that many screens are made of
export { Card, CARD_LIST, CARD_RADIUS } from './Card';
export { Chips } from './Chips';
export { CountBadge } from './CountBadge';
export { CountryGate } from './CountryGate';
export { DetailRow } from './DetailRow';
export { FoldingText } from './FoldingText';
export { NoteBox } from './NoteBox';
export { DetailSheet } from './overlay/DetailSheet';
export { SearchSheet, useSearchSheet } from './overlay/SearchSheet';
export { RadioRow } from './RadioRow';
export { Tabs } from './Tabs';
export { cardStyles, SettingsCard, SettingsLink } from './SettingsCard';
export { type MenuTile, TileMenu } from './TileMenu';

// Prompts
export { applicationsOpenTo } from './prompts/applications';
export { AppUpdateModal } from './prompts/AppUpdateModal';
export { CompleteProfileInfoPopup } from './prompts/CompleteProfileInfoPopup';
export { MilestoneNotificationsModal } from './prompts/MilestoneNotificationsModal';
export { VerifyAccountModal } from './prompts/VerifyAccountModal';

// Small pieces
export { Accordion } from './Accordion';
export { Blink } from './Blink';
export { Carousel } from './Carousel';
export { CircleButton } from './CircleButton';
export { Collapsible } from './Collapsible';
export { BottomMenu, Drawer } from './Drawer';
export { Emblem } from './Emblem';
export { FloatingAdd } from './FloatingAdd';
export { PrescriberConnectRequestsCount } from './PrescriberConnectRequestsCount';
export { ProgressRing } from './ProgressRing';
export { SwitchCard } from './SwitchCard';

// Widgets of single areas
export { ConsentFormListItem } from './ConsentFormListItem';
