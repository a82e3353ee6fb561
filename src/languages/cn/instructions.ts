export { instructions } from '../en/instructions';
