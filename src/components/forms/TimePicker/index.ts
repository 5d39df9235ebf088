export {TimePicker} from './TimePicker';
