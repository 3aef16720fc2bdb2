export const Color = {
  PRIMARY: '#323EDD',
  PRIMARY_SHOP: '#323EDD',
  SHOP_LIGHT: '#5b64e3',
  SHOP_DARK: '#232b9a',
  PRIMARY_LIGHT: '#5b64e3',
  PRIMARY_DARK: '#232b9a',
  PRIMARY_LIGHT1: '#323EDD50',
  TRANSPARENT: 'transparent',
  BG_COLOR: '#FFFFFF',
  WHITE_GREY: '#ecf0f1',
  WHITE: '#FFFFFF',
  BLACK: '#000000',
  RED: '#ff3b30',
  ORANGE: '#ff9500',
  GREEN: '#4cd964',
  YELLOW: '#ffcc00',
  VIOLATE: '#5856d6',
  BLUE: '#007aff',
  KHAKI: '#c0ba78',
  OLIVINE: '#a0cb6f',
  BURNING_SAND: '#d17e6b',
  VIKING: '#5cadbf',
  BERMUDA_GREY: '#7092b2',
  PUERTO_RICO: '#4eab9f',
  ERROR: '#e74c3c',
  /** A red that can be read on the brand blue. */
  ERROR_ON_PRIMARY: '#FFC7C2',
  DARK_GREY: '#333333',
  LIGHT_GREY: '#999999',
  INPUT_BG: '#f2f2f2',
  BORDER_LIGHT_COLOR: '#f2f2f2',
  BORDER_COLOR: '#A9A9A9',
  GREY_TEXT: '#575757',
  GREY: '#575757',
  BORDER_NEW: '#CCCCCC',
  BORDER_NEW_COLOR: '#1f000000',
  SWITCH_SELECTED: '#5b64e3',
  SWITCH_UNSELECTED: '#0071FF',
  BACKGROUND_GREY: '#F4F4F4',
  LIGHT_GREY_BACKGROUND: '#fcfafa',
  MODAL_BACK_COLOR: '#F1F3F8',
  TAB_BAR: '#EBF3FA',
  STAR: '#28DF99',
  DISABLE_COLOR: '#E0E0E0',
  BLACK_LIGHT: '#000000E6',
  COLOR1: '#545454',
  COLOR2: '#EA0707',
  COLOR3: '#D9D9D9',
  COLOR4: '#D4D4D4',
  LIGHT_COLOR: '#323EDD33',
  /** Of the calendar's colours, the one that a new entry starts with. */
  NEW_ENTRY: '#2ecc87',
} as const;

/** See-through layers that lie over other things. */
export const Tint = {
  BACKDROP: 'rgba(0,0,0,0.5)',
  LIGHT_BACKDROP: 'rgba(0,0,0,0.2)',
  LOADING: 'rgba(255,255,255,0.5)',
  TODAY: '#2196f326',
  RIPPLE: 'rgba(0,0,0,0.15)',
} as const;

/** Values for `boxShadow`. */
export const Shadow = {
  THIN: '0 1px 2px rgba(0,0,0,0.2)',
  /** With a fine edge, so that a white card stands out on a white page. */
  CARD: '0 0 0 1px rgba(0,0,0,0.05), 0 2px 8px rgba(0,0,0,0.12)',
  RAISED: '0 4px 16px rgba(0,0,0,0.24)',
} as const;

/** Dark enough for the banner's white text. */
export const BannerColor = { error: '#c62828', success: '#1e7e44', warn: '#a85b00' } as const;
