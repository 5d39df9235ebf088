import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {NamedEntry} from '../OfflineFeedback';

export interface PolicyCategory extends NamedEntry {
    /** May hold HTML entities; it shows decoded. */
    name: string;
    /** Members may choose it. */
    enabled: boolean;
    /** An expense in this category needs a description, and what members are told about it. */
    areCommentsRequired?: boolean;
    commentHint?: string;
    /** Above which amount a receipt is needed; null leaves it to the workspace, 0 means always. */
    maxAmountNoReceipt?: number | null;
    /** Above which amount expenses are flagged, and whether it counts for an expense or a day. */
    maxExpenseAmount?: number | null;
    expenseLimitType?: ValueOf<typeof CONST.POLICY.EXPENSE_LIMIT_TYPES>;
    'GL Code'?: string;
    'Payroll Code'?: string;
    /** While a new name is not confirmed. */
    previousCategoryName?: string;
}

/** By name. */
export type PolicyCategories = Record<string, PolicyCategory>;
