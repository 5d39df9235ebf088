export {CheckboxWithLabel} from './CheckboxWithLabel';
export type {CheckboxWithLabelProps} from './CheckboxWithLabel';
