export { Basics } from './Basics';
export { Fields } from './Fields';
