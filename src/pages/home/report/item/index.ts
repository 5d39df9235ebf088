/** One entry of a report, whatever its kind. */
export {ReportActionItem} from './ReportActionItem';
export type {ReportActionItemProps} from './types';
