export {CalendarPicker} from './CalendarPicker/CalendarPicker';
export {DatePicker} from './DatePicker';
