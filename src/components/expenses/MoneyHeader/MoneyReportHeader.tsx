/*
 * Builds the header of a whole report from one context object that useReportContext supplies.
 * Rules read that context to choose the status line, the primary action and the secondary actions.
 * The action rules return names, which are looked up in a table of entries holding text and
 * handler. Submit, approve and pay are left to ReportStepButton, while another primary action gets
 * a plain button. The hold menu, the lesson and the PDF modal are rendered beside the frame, so
 * they are not unmounted when a selection menu replaces the buttons.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ReportStepButton, useReportDecision} from '@src/components/expenses/ReportStepButton';
import {AvatarWithDisplayName} from '@src/components/reports/AvatarWithDisplayName';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useReportContext} from '@src/hooks/expenses/useReportContext';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useDomainStrictPolicyRules} from '@src/hooks/workspaces/useDomainStrictPolicyRules';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {getExpenseStatus} from '@src/libs/expenses/getExpenseStatus';
import {getSubmitObstacle} from '@src/libs/expenses/NextStepBuilder';
import {isDuplicate} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportPrimaryAction} from '@src/libs/reports/PrimaryReportActionUtils';
import type {FullReportContext} from '@src/libs/reports/PrimaryReportActionUtils';
import {findTransactionMoneyRequestAction, getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {hasLostPayee, isExpenseReport} from '@src/libs/reports/ReportUtils';
import {getSecondaryReportActions} from '@src/libs/reports/SecondaryReportActionUtils';
import {getLastClosedReportAction} from '@src/libs/store/selectors/reports';
import type {Report} from '@src/types/lodex/reports/Report';
import {useAutoSubmitExplanation} from './useAutoSubmitExplanation';
import {MoneyHeaderFrame} from './MoneyHeaderFrame';
import type {MoneyHeaderProps} from './MoneyHeaderFrame';
import {MoreMenu} from './MoreMenu';
import type {MenuEntries} from './MoreMenu';
import {MoneyRequestReportNavigation} from './navigators';
import {ExpenseStatusBar, LostPayeeStatusBar, MoneyReportHeaderStatusBar, MoneyReportHeaderStatusBarSkeleton} from './statusBars';
import {reviewDuplicates, useExpenseEntries} from './useExpenseEntries';
import {useReportEntries} from './useReportEntries';
import {PaymentOptions} from '@src/components/payments/SettlementButton';

interface MoneyReportHeaderProps extends MoneyHeaderProps {
    report: Report;
    /**
     * Matters just for the status line, where it lets a skeleton stand in for a next step that is
     * not known yet.
     */
    isLoading: boolean;
    /** The report was opened from a search, through whose other reports the header steps. */
    isOnSearch: boolean;
    /** Takes the place of the buttons while expenses are selected. */
    selectionMenu?: ReactNode;
}

/**
 * Gives undefined when the last closing action is missing or is not of the closed type, and also
 * when its message carries no reason.
 */
function getArchiveReason({reportActions}: FullReportContext) {
    const closing = getLastClosedReportAction(reportActions);
    return isActionOfType(closing, CONST.REPORT.ACTIONS.TYPE.CLOSED) ? getOriginalMessage(closing)?.reason : undefined;
}

/**
 * Picks one status by falling through in order: the expense status, then a lost payee, then the
 * next step of an expense report. The first that applies hides the later ones. The hooks all stand
 * above the first return, because React needs them to run in the same order on each render.
 */
function useStatusLine(context: FullReportContext, isLoading: boolean): ReactNode {
    const {report, policy, transactions} = context;
    const {isOffline} = useNetwork();
    const {areStrictPolicyRulesEnabled} = useDomainStrictPolicyRules();
    // The report's own nextStep is a default for undefined alone, so a stored step wins as soon as
    // there is one.
    const [storedStep = report.nextStep] = useLodex(`${LODEXKEYS.DARUZUZION.NEXT_STEP}${report.reportID}`);
    const origin = useParentReportAction(report);
    const consult = useRule();
    const status = consult(() => getExpenseStatus({...context, archiveReason: getArchiveReason(context)}));
    if (status) {
        return <ExpenseStatusBar {...{status, report, policy}} transactionID={transactions[0]?.transactionID} />;
    }
    // The payee is checked first, so the primary action is worked out here just for reports that
    // have lost theirs. The bar appears when paying is what comes next; at other stages the line
    // falls through to the next step.
    if (consult(() => hasLostPayee(report) && getReportPrimaryAction(context) === 'pay')) {
        return <LostPayeeStatusBar accountID={report.ownerAccountID} />;
    }
    if (!isExpenseReport(report)) {
        return undefined;
    }
    // An obstacle found locally takes precedence over the stored step. A step with neither a
    // messageKey nor a non-empty message counts as none, and then the skeleton may show, or false
    // comes back, which makes the frame drop the status row.
    const nextStep = consult(() => getSubmitObstacle(context, areStrictPolicyRulesEnabled)) ?? storedStep;
    return nextStep?.messageKey || nextStep?.message?.length ? (
        <MoneyReportHeaderStatusBar nextStep={nextStep} />
    ) : (
        // The service is not asked about what it has refused to create
        isLoading && !isOffline && !(origin && wasNeverCreated(origin)) && <MoneyReportHeaderStatusBarSkeleton />
    );
}

/** The header of an expense report, a debt or an invoice: how it stands, its one next action, and all the others. */
export function MoneyReportHeader({report, isLoading, isOnSearch, selectionMenu, ...frame}: MoneyReportHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const context = useReportContext(report);
    const {transactions, violations, reportActions, policy} = context;
    // Set when the report holds exactly one expense, whose own actions can then be offered in the
    // report's header. With none or several it is undefined, yet the hook below is still called,
    // as hooks may not be conditional.
    const only = transactions.length === 1 ? transactions[0] : undefined;
    const status = useStatusLine(context, isLoading);
    useAutoSubmitExplanation(report);
    const {approve, payment, holdMenu} = useReportDecision(report);
    // Beside the inbox there may be no step back, and without a connection the report stays until the service hears of its end.
    const whole = useReportEntries(context, () =>
        frame.shouldDisplayBackButton || !report.parentReportID
            ? frame.onBackButtonPress()
            : Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(report.parentReportID)),
    );
    // The callback leaves the expense: with a route and no back button on show it goes back to
    // that route, and in the other cases it does what the back button does.
    const single = useExpenseEntries(
        {transaction: only, report, policy, entry: findTransactionMoneyRequestAction(reportActions, only?.transactionID)},
        (route) => (route && !frame.shouldDisplayBackButton ? Navigation.goBack(route) : frame.onBackButtonPress()),
    );
    // Later spreads win, so an expense entry replaces a report entry of the same name, and the two
    // written out here replace both. The pay entry is added further down, because its submenu
    // items exist only inside the render callback of PaymentOptions.
    const entries: MenuEntries = {
        ...whole.entries,
        ...single.entries,
        approve: {text: translate('iou.approve'), icon: icons['thumbs-up'], onSelected: approve},
        reviewDuplicates: {
            text: translate('iou.reviewDuplicates'),
            // Opens the first duplicate in the order of the report: with expenses A, B and C, of
            // which B and C are duplicates, B is the one passed on.
            onSelected: () => void reviewDuplicates(transactions.find((expense) => isDuplicate(expense, violations))?.transactionID),
        },
    };
    const primaryAction = consult(() => getReportPrimaryAction(context));
    // These three are drawn by ReportStepButton. Without this test approve, which also has an
    // entry above, would bring up the plain button as well.
    const isStep = primaryAction === 'submit' || primaryAction === 'approve' || primaryAction === 'pay';
    // A name without an entry gives undefined, and then no plain button is drawn. A new primary
    // action therefore needs an entry under exactly the name that the rule returns.
    const primary = primaryAction && !isStep ? entries[primaryAction] : undefined;
    // On a narrow layout the buttons share the width of their row. The More menu takes this style
    // just when there is no primary action, so that it does not compete with the main button for
    // room.
    const stretch = !frame.isWide && styles.flex1;

    return (
        <>
            <MoneyHeaderFrame
                {...frame}
                title={<AvatarWithDisplayName report={report} shouldDisplayStatus />}
                navigator={
                    isOnSearch && <MoneyRequestReportNavigation reportID={report.reportID} shouldDisplayNarrowVersion={!frame.isWide} />
                }
                status={status}
            >
                {selectionMenu || (
                    <>
                        <PaymentOptions {...payment}>
                            {(subMenuItems, buttonRef) => (
                                <MoreMenu
                                    actions={consult(() => getSecondaryReportActions(context))}
                                    entries={{
                                        ...entries,
                                        pay: {text: translate('iou.settlePayment', payment), icon: icons.cash, subMenuItems},
                                    }}
                                    buttonRef={buttonRef}
                                    style={!primaryAction && stretch}
                                />
                            )}
                        </PaymentOptions>
                        <ReportStepButton report={report} action={primaryAction} style={stretch} />
                        {!!primary && <Button success isDecisive text={primary.text} style={stretch} onPress={primary.onSelected} />}
                    </>
                )}
            </MoneyHeaderFrame>
            {holdMenu}
            {single.lesson}
            {whole.pdfModal}
        </>
    );
}
