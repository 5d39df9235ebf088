export {CheckboxWithLabel} from './CheckboxWithLabel';
