export {ArrowIcon} from './CalendarPicker/ArrowIcon';
export {CalendarPicker} from './CalendarPicker/CalendarPicker';
export type {CalendarPickerProps} from './CalendarPicker/CalendarPicker';
export {Day} from './CalendarPicker/Day';
export {YearPickerModal} from './CalendarPicker/YearPickerModal';
export {DatePicker} from './DatePicker';
export type {DatePickerProps} from './DatePicker';
