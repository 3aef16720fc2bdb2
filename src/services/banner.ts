export type MessageType = 'error' | 'success' | 'warn';
type DropDown = (type: MessageType, title: string, message: string) => void;

let dropDown: DropDown | undefined;

/** Holds the banner, so that code outside any screen can show it. */
export const DropDownHolder = {
  setDropDown(banner: DropDown) {
    dropDown = banner;
  },
  alert: ((...parts) => dropDown?.(...parts)) as DropDown,
};

export const showMessage: DropDown = (type, title, message) => DropDownHolder.alert(type, title, message);
