/*
 * Gathers what is wrong with an expense into one string for its row and label. The hook reads
 * violations, tag lists and failed actions of the expense's thread, adds a missing field and
 * stored errors, and leaves the wording to getRBRMessages.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useTransactionViolations} from '@src/hooks/expenses/useTransactionViolations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getTransaction, hasMissingScanFields, isAmountMissing, isMerchantMissing} from '@src/libs/expenses/TransactionUtils';
import {getRBRMessages} from '@src/libs/expenses/TransactionViolationUtils';
import {getFailedActions} from '@src/libs/reports/ReportActionsUtils';
import {isExpenseReport, isSettled} from '@src/libs/reports/ReportUtils';
import type {ExpenseItem} from './types';

const {POLICY_TAGS, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/**
 * Returns a translation key or undefined. A missing merchant counts only on an expense report:
 * there, lacking both fields gives reviewRequired, and lacking the amount alone gives
 * missingAmount. Elsewhere a missing merchant alone gives nothing.
 */
function getMissingFieldError(item: ExpenseItem) {
    if (!hasMissingScanFields(item, item.report)) {
        return undefined;
    }
    const lacksMerchant = isMerchantMissing(item) && isExpenseReport(item.report);
    if (isAmountMissing(item)) {
        return lacksMerchant ? 'violations.reviewRequired' : 'iou.missingAmount';
    }
    return lacksMerchant ? 'iou.missingMerchant' : undefined;
}

/** All that is wrong with an expense in one line, which may hold markup. */
export function useExpenseProblem(item: ExpenseItem | undefined): string {
    const {translate} = useLocalize();
    const consult = useRule();
    const {environmentURL} = useEnvironment();
    const violations = useTransactionViolations(item?.transactionID);
    const {report, reportAction: entry} = item ?? {};
    const policyID = report?.policyID;
    // Without a policy the key is undefined, so no key is built from a bare prefix; the thread
    // below is treated alike.
    const [tagLists] = useLodex(policyID ? `${POLICY_TAGS}${policyID}` : undefined);
    const threadID = entry?.childReportID;
    const [failedActions = []] = useLodex(threadID ? `${REPORT_ACTIONS}${threadID}` : undefined, {selector: getFailedActions});
    const cardsURL = `${environmentURL}/${ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID ?? '')}`;
    // This return has to stay below the hooks, which must run on every render.
    if (!item) {
        return '';
    }
    return consult(() => {
        const missing = getMissingFieldError(item);
        // Results that are fetched anew know nothing of what was refused
        const {errors, errorFields} = getTransaction(item.transactionID) ?? item;
        // The item's own errors come before the stored ones. Violations are left out once the
        // report is settled, while errors and a missing field are still passed on.
        return getRBRMessages(
            {...item, errors: item.errors ?? errors, errorFields},
            isSettled(report) ? [] : violations,
            translate,
            missing && translate(missing),
            entry ? [entry, ...failedActions] : failedActions,
            tagLists,
            cardsURL,
        );
    });
}
