export { Basics } from './Basics';
export { Digits } from './Digits';
export { Fields } from './Fields';
export { Pictures } from './Pictures';
