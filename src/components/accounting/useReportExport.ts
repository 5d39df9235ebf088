/*
 * Builds the list of export choices for a report, each with a label, an icon and a `run` that
 * needs no arguments. Both choices go through one shared routine, which asks for confirmation if
 * the report was exported before and then calls the action it was given. The rule lookup decides
 * which of the two remain, and without a connected integration the list is empty.
 */
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {exportToIntegration, markAsManuallyExported} from '@src/libs/actions/expenses/exportReport';
import {getAllReportActions, getExportedTo, getReportNameValuePairs, isExported} from '@src/libs/reports/ReportUtils';
import {getSecondaryExportReportActions} from '@src/libs/reports/SecondaryReportActionUtils';
import {getConnectedIntegration} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';

const {EXPORT_TO_INTEGRATION, MARK_AS_EXPORTED} = CONST.REPORT.EXPORT_OPTIONS;

/** The ways in which the user may bring a report into the workspace's books. One that is there already goes again only after a question. */
export function useReportExport(report: Report, policy: Policy | undefined) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {ask} = useConfirmModal();
    const {reportID, reportName = ''} = report;
    const connectionName = getConnectedIntegration(policy);
    // The hooks all stand above this return, so their order stays the same whether or not an
    // integration is connected.
    if (!connectionName) {
        return [];
    }

    // Reads the report's actions when the user presses, not when the button was rendered, so an
    // export made in between counts.
    const run = async (action: typeof exportToIntegration) => {
        const reportActions = getAllReportActions(reportID);
        // The question names the place the report was exported to, and falls back to the present
        // connection if that can't be told.
        const question = {
            title: translate('workspace.exportAgainModal.title'),
            prompt: translate('workspace.exportAgainModal.description', {
                connectionName: getExportedTo(reportActions, policy) ?? connectionName,
                reportName,
            }),
            confirmText: translate('workspace.exportAgainModal.confirmText'),
            cancelText: translate('workspace.exportAgainModal.cancelText'),
        };
        const isAgain = isExported(reportActions, getReportNameValuePairs(reportID));
        // A first export skips the question, because `ask` is not reached. A refusal ends here
        // with nothing done, and `isAgain` tells the action which case it is.
        if (!isAgain || (await ask(question))) {
            action(reportID, connectionName, isAgain);
        }
    };
    // The filter keeps the order written below, not that of `offered`. `ExportWithDropdownMenu`
    // falls back to the first entry, so exporting comes before marking.
    const offered = consult(() => getSecondaryExportReportActions(report, policy));
    return [
        {
            value: EXPORT_TO_INTEGRATION,
            icon: icons.export,
            text: translate('workspace.common.exportIntegrationSelected', {connectionName}),
            run: () => void run(exportToIntegration),
        },
        {
            value: MARK_AS_EXPORTED,
            icon: icons.checkmark,
            text: translate('workspace.common.markAsEntered'),
            run: () => void run(markAsManuallyExported),
        },
    ].filter(({value}) => offered.includes(value));
}
