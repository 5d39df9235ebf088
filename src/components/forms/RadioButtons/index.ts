export {RadioButtons} from './RadioButtons';
