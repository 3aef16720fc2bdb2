export { Basics } from './Basics';
export { Choices } from './Choices';
export { Clients } from './Clients';
export { Digits } from './Digits';
export { Fields } from './Fields';
export { Pictures } from './Pictures';
export { Phones } from './Phones';
