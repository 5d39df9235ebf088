/*
 * Chooses what to draw for a report's next step: a submit button, an export menu or the settlement
 * button that both approves and pays. The action says which step is due, but a running animation
 * outranks it, so that a finished step can still be seen after the action has moved on. Approving,
 * paying and the question about held expenses come from useReportDecision; submitting is done here
 * and shares the same set of animations.
 */
import {ExportWithDropdownMenu} from '@src/components/accounting/ExportWithDropdownMenu';
import {Button} from '@src/components/controls/Button';
import {AnimatedSettlementButton} from '@src/components/payments/SettlementButton';
import type {SettlementButtonProps} from '@src/components/payments/SettlementButton';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {submitReport} from '@src/libs/actions/expenses/workflow';
import type {Report} from '@src/types/lodex/reports/Report';
import {useReportDecision} from './useReportDecision';
import {DoneButton} from '@src/components/payments/SettlementButton';

interface ReportStepButtonProps extends Pick<SettlementButtonProps, 'small' | 'style' | 'success' | 'shouldUseShortForm'> {
    /**
     * The caller keeps this up to date, as the action alone does not show what the report now
     * holds.
     */
    report: Report;
    /** Any other action draws nothing: keep the button mounted, and it says that its step is done before it goes. */
    action: string | undefined;
}

const {APPROVE, EXPORT_TO_ACCOUNTING, PAY, SUBMIT} = CONST.REPORT.PRIMARY_ACTIONS;

/** Takes a report one step on: submits, approves, pays or exports it. */
export function ReportStepButton({report, action, success = true, shouldUseShortForm, ...look}: ReportStepButtonProps) {
    const {translate} = useLocalize();
    const {approve, payment, holdMenu, animations} = useReportDecision(report);
    const {isPaidAnimationRunning, isApprovedAnimationRunning, isSubmittingAnimationRunning, stopAnimation} = animations;
    // Stays true while a paid or approved animation runs, whatever the action has become. After an
    // approval the action may already be EXPORT_TO_ACCOUNTING, and the export menu then waits
    // until the animation is over.
    const isSettling = action === APPROVE || action === PAY || isPaidAnimationRunning || isApprovedAnimationRunning;
    const submit = () => {
        // The animation hangs on the result, so a submission that did not go through leaves the
        // button as it was.
        if (submitReport(report)) {
            animations.startSubmittingAnimation();
        }
    };

    // Comes before the other buttons because the next action can arrive while this one still
    // plays. If it is then APPROVE, isSettling is true and the done button learns that another
    // follows it.
    if (isSubmittingAnimationRunning) {
        return (
            <DoneButton
                {...look}
                text={translate('common.submitted')}
                isFollowed={isSettling || action === EXPORT_TO_ACCOUNTING}
                onAnimationFinish={stopAnimation}
            />
        );
    }
    // In the settlement button the spread order counts: for an approval, formattedAmount is
    // cleared after payment has set it, so the amount to pay is not named there. The hold menu
    // stands outside the conditions, so a change of action does not unmount an open question.
    return (
        <>
            {action === SUBMIT && !isSettling && (
                <Button {...look} success={success} isDecisive text={translate('common.submit')} onPress={submit} />
            )}
            {action === EXPORT_TO_ACCOUNTING && !isSettling && <ExportWithDropdownMenu report={report} style={look.style} />}
            {isSettling && (
                <AnimatedSettlementButton
                    {...look}
                    {...payment}
                    {...(action === APPROVE && {shouldShowApproveButton: true, shouldHidePaymentOptions: true, formattedAmount: undefined})}
                    {...{success, shouldUseShortForm, isPaidAnimationRunning, isApprovedAnimationRunning}}
                    canIOUBePaid={action === PAY}
                    isFollowed={action === EXPORT_TO_ACCOUNTING}
                    confirmApproval={approve}
                    onAnimationFinish={stopAnimation}
                />
            )}
            {holdMenu}
        </>
    );
}
