/*
 * Prepares approving and paying for whichever button offers them. Both handlers first look for
 * held expenses: if there are any, they store a question and stop, and the menu built from that
 * question carries the step out; otherwise they act at once and start the animation on success.
 * The report's listed expenses, less the deleted ones, feed the check for holds, the counts and
 * the payment options alike. The caller has to draw holdMenu, or a step with held expenses would
 * seem to do nothing.
 */
import {use, useState} from 'react';
import {usePaymentAnimations} from '@src/components/payments/SettlementButton';
import type {PaymentHandler} from '@src/components/payments/SettlementButton';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useReportExpensesAndViolations} from '@src/hooks/expenses/useReportExpensesAndViolations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {payInvoice, payMoneyRequest} from '@src/libs/actions/expenses/pay';
import {approveMoneyRequest} from '@src/libs/actions/expenses/workflow';
import {getTotalAmountForIOUReportPreviewButton} from '@src/libs/expenses/MoneyRequestReportViewUtils';
import {isOnHold, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {
    canIOUBePaid,
    getNonHeldAndFullAmount,
    hasHeldExpenses,
    hasLostPayee,
    hasOnlyHeldExpenses,
    isInvoiceReport,
} from '@src/libs/reports/ReportUtils';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import {useRule} from '@src/hooks/useRule';
import {ProcessMoneyReportHoldMenu} from './ProcessMoneyReportHoldMenu';

/**
 * Kept after closing with isVisible set to false, so the menu still has its texts while it goes
 * away.
 */
interface HoldQuestion {
    requestType: 'approve' | 'pay';
    paymentType?: PaymentMethodType;
    isVisible: boolean;
}

/** Approving and paying a report, with the question about its held expenses, which the caller draws as `holdMenu`. */
export function useReportDecision(report: Report) {
    // The parent stands in only where chatReportID is undefined.
    const {reportID, policyID, chatReportID = report.parentReportID} = report;
    const animations = usePaymentAnimations();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const [, listed] = useReportExpensesAndViolations(reportID);
    // Offline, a deleted expense is still listed, but neither approved nor paid.
    const expenses = listed.filter((expense) => !isTransactionPendingDelete(expense));
    // A missing ID gives no key at all, in place of a key that ends in "undefined".
    const [chatReport] = useLodex(chatReportID ? `${LODEXKEYS.DARUZUZION.REPORT}${chatReportID}` : undefined);
    const [policy] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined);
    const consult = useRule();
    const [question, setQuestion] = useState<HoldQuestion>();
    const {translate} = useLocalize();
    // Works on the list without deleted expenses, so a hold on a deleted one raises no question.
    const hasHolds = consult(() => hasHeldExpenses(reportID, expenses));
    // Somebody else, or another window, has decided meanwhile
    if (question?.isVisible && !hasHolds) {
        // Set during rendering, which React answers by rendering again straight away. The
        // condition is false by then, as isVisible is, so this can't loop.
        setQuestion({...question, isVisible: false});
    }

    // Restricted delegates are turned away before the question, so they never get to answer one
    // that leads to an approval.
    const approve = () => {
        if (isDelegateAccessRestricted) {
            showDelegateNoAccessModal();
        } else if (hasHolds) {
            // Nothing is approved yet: the menu does it, with or without the held expenses, once
            // an option is chosen.
            setQuestion({requestType: 'approve', isVisible: true});
        } else if (approveMoneyRequest(report, true)) {
            animations.startApprovedAnimation();
        }
    };
    const pay: PaymentHandler = (paymentType, payAsBusiness, methodID, paymentMethod) => {
        if (hasHolds) {
            // The chosen paymentType has to travel with the question, because the menu pays later
            // and pays nothing without it.
            setQuestion({requestType: 'pay', paymentType, isVisible: true});
            return;
        }
        // Reached only without holds. An invoice takes the business and method choices along;
        // another report needs just the payment type.
        const isPaid = isInvoiceReport(report)
            ? payInvoice(paymentType, report, {payAsBusiness, methodID, paymentMethod})
            : payMoneyRequest(paymentType, report);
        if (isPaid) {
            animations.startAnimation();
        }
    };

    // Before any question is asked the flag is false. For a report with a total of -300 and an
    // unheld total of -100, paying yields $1.00 and $3.00.
    const {nonHeldAmount, fullAmount, hasValidNonHeldAmount} = consult(() =>
        getNonHeldAndFullAmount(report, question?.requestType === 'pay'),
    );
    // While only the service can say what the report comes to, no button names an amount: another one would be paid. The question about
    // held expenses counts them instead.
    const isGuess = !!report.pendingFields?.total;
    // So it does where the held ones add nothing, such as a receipt that could not be read
    const isCounted = isGuess || nonHeldAmount === fullAmount;
    // Leaving the held ones behind needs something that remains, so a report with nothing but
    // holds gets the single option for all. Otherwise a valid amount is required, except where
    // expenses are counted and no amount is named.
    const canLeaveHeld = (isCounted || hasValidNonHeldAmount) && !consult(() => hasOnlyHeldExpenses(reportID, expenses));
    // With one of two expenses on hold this gives "1 expense" and "2 expenses" when counting, and
    // the two amounts otherwise.
    const describe = (some: typeof expenses, amount: string) => (isCounted ? translate('iou.expenseCount', {count: some.length}) : amount);
    const unheld = expenses.filter((expense) => !isOnHold(expense));
    // Undefined until the first question, so no menu is mounted before then. Its animation follows
    // the kind of question, since the handlers above returned without starting one.
    const holdMenu = question && (
        <ProcessMoneyReportHoldMenu
            {...question}
            moneyRequestReport={report}
            nonHeldAmount={canLeaveHeld ? describe(unheld, nonHeldAmount) : undefined}
            fullAmount={describe(expenses, fullAmount)}
            transactionCount={expenses.length}
            startAnimation={question.requestType === 'pay' ? animations.startAnimation : animations.startApprovedAnimation}
            onClose={() => setQuestion({...question, isVisible: false})}
        />
    );
    // The amount is left empty while the total is pending, so the button reads "Mark as paid" and
    // not "Mark $1.00 as paid".
    const payment = consult(() => ({
        iouReport: report,
        chatReportID,
        formattedAmount: isGuess ? '' : getTotalAmountForIOUReportPreviewButton(report, policy, CONST.REPORT.REPORT_PREVIEW_ACTIONS.PAY),
        onlyShowPayElsewhere: hasLostPayee(report) || !canIOUBePaid(report, chatReport, policy, expenses),
        onPress: pay,
    }));
    return {approve, payment, holdMenu, animations};
}
