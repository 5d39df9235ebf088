/*
 * Asks the inbox's own rules about one report and shows each answer as a row with its reason. The
 * subscriptions supply the data, generateReportAttributes derives violations and errors from it,
 * and the red dot is judged with those. The reason for the listing in turn needs the red result,
 * so the order of these calls matters. Nothing is written to the store here.
 */
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import type {PlainTranslationPath} from '@src/languages/types';
import {getReasonForShowingRowInLHN} from '@src/libs/debug';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {
    generateReportAttributes,
    getReasonAndReportActionThatRequiresAttention,
    shouldDisplayViolationsRBRInLHN,
} from '@src/libs/reports/ReportUtils';
import {SidebarUtils} from '@src/libs/reports/SidebarUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getReportAttributes} from '@src/libs/reports/ReportUtils/store';
import {LinkButton} from './LinkButton';

const {REPORT, REPORT_ACTIONS, REPORT_DRAFT_COMMENT, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** Whether the inbox lists a report and gives it a green or a red dot, and why. A dot leads to the entry that causes it. */
export function DebugReportStatus({report}: {report: Report}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {reportID, chatReportID, parentReportID} = report;
    const [reports = {}] = useLodex(REPORT);
    const [actions] = useLodex(`${REPORT_ACTIONS}${reportID}`, {canEvict: false});
    // A report without a parent passes no key.
    const [parentActions] = useLodex(parentReportID ? `${REPORT_ACTIONS}${parentReportID}` : undefined, {canEvict: false});
    const [transactions] = useLodex(TRANSACTION);
    const [transactionViolations] = useLodex(TRANSACTION_VIOLATIONS);
    const [draftComment] = useLodex(`${REPORT_DRAFT_COMMENT}${reportID}`);
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const [priorityMode] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    const parentAction = useParentReportAction(report);
    const isReportArchived = useReportIsArchived(reportID);

    // Without a chatReportID the key ends in "undefined", finds nothing and leaves chatReport
    // undefined.
    const chatReport = reports[`${REPORT}${chatReportID}`];
    // Passed to the visibility check and to the reason for it, so both judge by the same mode.
    const isInFocusMode = priorityMode === CONST.PRIORITY_MODE.GSD;
    // Keyed like the store's own collection, but cut down to the entries of this report and its
    // parent.
    const reportActions = {[`${REPORT_ACTIONS}${parentReportID}`]: parentActions, [`${REPORT_ACTIONS}${reportID}`]: actions};
    const {hasAnyViolations, reportErrors} = consult(() =>
        generateReportAttributes({
            report,
            chatReport,
            reportActions,
            transactionViolations,
            isReportArchived,
        }),
    );
    // The parent's entry is passed along because what a report asks of the user can depend on the
    // entry that stands for it in the parent.
    const green = consult(() => getReasonAndReportActionThatRequiresAttention(report, parentAction, isReportArchived));
    const red = consult(() =>
        SidebarUtils.getReasonAndReportActionThatHasRedBrickRoad(
            report,
            chatReport,
            actions,
            hasAnyViolations,
            reportErrors,
            transactions,
            transactionViolations,
            isReportArchived,
        ),
    );
    // Decides whether the first row says true. The attributes are read with a plain call and not
    // through a subscription, so a change in them alone does not render this component again.
    const {shouldDisplay} = consult(() =>
        SidebarUtils.shouldDisplayReportInLHN(
            report,
            reports,
            reportID,
            isInFocusMode,
            betas,
            transactionViolations,
            draftComment,
            isReportArchived,
            getReportAttributes(),
        ),
    );
    // Supplies the wording for the first row and is shown only when shouldDisplay holds. The red
    // dot counts as a reason to list a report, so hasRBR comes from the result above.
    const listing = consult(() =>
        getReasonForShowingRowInLHN({
            report,
            chatReport,
            doesReportHaveViolations: shouldDisplayViolationsRBRInLHN(report, transactionViolations),
            hasRBR: !!red,
            isReportArchived,
            isInFocusMode,
            betas,
            draftComment,
        }),
    );

    // No reason means the row reads false. The link is set only if the cause is among this
    // report's own entries, because the entry page looks it up under this reportID; a cause from
    // the parent or another report is named without a link.
    const renderRow = (label: PlainTranslationPath, reason: PlainTranslationPath | undefined, cause?: ReportAction) => (
        <SettingRow
            label={translate(label)}
            value={reason ? `${translate('debug.true')} · ${translate(reason)}` : translate('debug.false')}
            numberOfLinesTitle={2}
            route={cause && actions?.[cause.reportActionID] && ROUTES.DEBUG_REPORT_ACTION.getRoute(reportID, cause.reportActionID)}
        />
    );
    // The transaction linked to the parent's entry comes first. Failing that, a single expense in
    // the report is used: with one the link gets its ID, with none or two it gets undefined, since
    // no single one could be meant.
    const expenses = Object.values(transactions ?? {}).filter((expense) => expense?.reportID === reportID);
    return (
        <>
            {renderRow('debug.visibleInLHN', shouldDisplay ? listing : undefined)}
            {renderRow('debug.GBR', green ? `debug.reasonGBR.${green.reason}` : undefined, green?.reportAction)}
            {renderRow('debug.RBR', red && `debug.reasonRBR.${red.reason}`, red?.reportAction)}
            <LinkButton
                to="transaction"
                id={getLinkedTransactionID(parentAction) ?? (expenses.length === 1 ? expenses[0]?.transactionID : undefined)}
            />
        </>
    );
}
