import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {OfflineFeedback} from '../OfflineFeedback';

export type PolicyReportFieldType = ValueOf<typeof CONST.REPORT_FIELD_TYPES>;

/** A custom field of reports: defined in the workspace, and copied with its value into each report. */
export interface PolicyReportField extends OfflineFeedback {
    fieldID: string;
    name: string;
    type: PolicyReportFieldType;
    /** The kind of report that has the field. */
    target?: 'expense' | 'invoice' | 'paycheck';
    /** For the title field the formula of the name. */
    defaultValue?: string | null;
    value?: string | null;
    /** The choices of a list field. */
    values?: string[];
    /** One mark for each choice. */
    disabledOptions?: boolean[];
    keys?: string[];
    externalIDs?: string[];
    externalID?: string | null;
    orderWeight?: number;
    /** On the title field: members may change the title. */
    deletable?: boolean;
    isTax?: boolean;
    /** Where the field came from, when an accounting connection brought it. */
    origin?: string | null;
    defaultExternalID?: string | null;
}
