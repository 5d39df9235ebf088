export {RadioButtons} from './RadioButtons';
export type {RadioButtonsProps, RadioItem} from './RadioButtons';
export {RadioButtonWithLabel} from './RadioButtonWithLabel';
export type {RadioButtonWithLabelProps} from './RadioButtonWithLabel';
