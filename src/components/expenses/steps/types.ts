import type {PageProps} from '@src/libs/Navigation/types';
import type {StepParams} from '@src/types/ExpenseStep';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

export interface StepProps extends PageProps<StepParams> {
    report?: Report;
    /** A report that exists on this client only. */
    reportDraft?: Report;
    transaction?: Transaction;
    isLoadingTransaction?: boolean;
    /** The step is a tab of the page that begins a flow, which draws the frame. */
    isTab?: boolean;
}
