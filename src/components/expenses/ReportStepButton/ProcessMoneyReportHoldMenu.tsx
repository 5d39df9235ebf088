/*
 * Puts the choice about held expenses into a DecisionModal and carries out the answer. The first
 * option goes ahead without the held expenses and the second with all of them; both run through
 * the same submit, which approves or pays, starts the animation on success and then closes. The
 * component keeps no state of its own: the caller decides when it is visible and hands over the
 * amounts as finished text.
 */
import {DecisionModal} from '@src/components/layers/DecisionModal';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@src/hooks/useLocalize';
import {payMoneyRequest} from '@src/libs/actions/expenses/pay';
import {approveMoneyRequest} from '@src/libs/actions/expenses/workflow';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';

interface ProcessMoneyReportHoldMenuProps {
    requestType: 'approve' | 'pay';
    moneyRequestReport: Report;
    /**
     * Needed when requestType is 'pay': without it submit pays nothing and just closes.
     */
    paymentType?: PaymentMethodType;
    /** Left out where everything is on hold. */
    nonHeldAmount?: string;
    /**
     * Set into the button as it stands, so it may be an amount such as $3.00 or a count such as 2
     * expenses.
     */
    fullAmount: string;
    transactionCount: number;
    isVisible: boolean;
    onClose: () => void;
    startAnimation?: () => void;
}

/**
 * Keyed by requestType. The allHeld text is the one that takes a count, since no part can then be
 * split off and named.
 */
const TEXTS = {
    approve: {
        title: 'iou.confirmApprove',
        prompt: 'iou.confirmApprovalAmount',
        allHeld: 'iou.confirmApprovalAllHoldAmount',
        only: 'iou.approveOnly',
    },
    pay: {title: 'iou.confirmPay', prompt: 'iou.confirmPayAmount', allHeld: 'iou.confirmPayAllHoldAmount', only: 'iou.payOnly'},
} as const;

/** Asks whether the held expenses of a report go on with it. */
export function ProcessMoneyReportHoldMenu({
    requestType,
    moneyRequestReport,
    paymentType,
    nonHeldAmount,
    fullAmount,
    transactionCount,
    isVisible,
    onClose,
    startAnimation,
}: ProcessMoneyReportHoldMenuProps) {
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const texts = TEXTS[requestType];
    // Compared with undefined and not tested for truth, so an empty text would still offer the
    // first option.
    const canLeaveHeld = nonHeldAmount !== undefined;
    const submit = (full: boolean) => {
        const isDone =
            requestType === 'approve'
                ? approveMoneyRequest(moneyRequestReport, full)
                : !!paymentType && payMoneyRequest(paymentType, moneyRequestReport, {full});
        // A refused step must not play the animation of a finished one, yet the question closes
        // either way.
        if (isDone) {
            startAnimation?.();
        }
        onClose();
    };
    return (
        <DecisionModal
            {...{isVisible, isSmallScreenWidth, onClose}}
            title={translate(texts.title)}
            prompt={canLeaveHeld ? translate(texts.prompt) : translate(texts.allHeld, {count: transactionCount})}
            firstOptionText={canLeaveHeld ? `${translate(texts.only)} ${nonHeldAmount}` : undefined}
            secondOptionText={`${requestType === 'approve' ? translate('iou.approve') : translate('iou.pay')} ${fullAmount}`}
            onFirstOptionSubmit={() => submit(false)}
            onSecondOptionSubmit={() => submit(true)}
        />
    );
}
