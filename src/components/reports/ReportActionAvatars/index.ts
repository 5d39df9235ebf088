/** The pictures beside entries and reports. */
export {ProfileAvatar} from './ProfileAvatar';
export {ReportActionAvatars} from './ReportActionAvatars';
