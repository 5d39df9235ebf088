import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type IOUAction = ValueOf<typeof CONST.IOU.ACTION>;
export type IOUType = ValueOf<typeof CONST.IOU.TYPE>;

/** What the address of a step says. */
export interface StepParams {
    action: IOUAction;
    iouType: IOUType;
    transactionID: string;
    /** Where the flow began; during an edit, the expense's thread. */
    reportID: string;
    backTo?: string;
    /** The report to show once the expense is made. */
    backToReport?: string;
    reportActionID?: string;
    pageIndex?: string;
    /** The level of a tag. */
    orderWeight?: string;
    currency?: string;
}
