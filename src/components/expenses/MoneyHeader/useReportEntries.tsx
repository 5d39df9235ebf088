/*
 * Builds the actions a menu can offer for a whole report, from submitting and exporting to
 * deleting it. Most handlers are thin calls to actions, wrapped as needed: `confirmed` asks a
 * question first, `guarded` puts the restriction check before, and `whenOnline` comes from the
 * download hook. An earlier export to an accounting system changes the flow, because unapproving
 * or reopening then calls for a confirmation. The hook also returns the PDF modal, which the
 * caller must render for the download entry to show anything.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {MarkedText} from '@src/components/controls/MarkedText';
import {useDownloadExpenses} from '@src/components/expenses/useDownloadExpenses';
import {useReportExport} from '@src/components/accounting/useReportExport';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {openDetails} from '@src/components/reports/openReportSubject';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {deleteAppReport} from '@src/libs/actions/expenses/deleteAppReport';
import {getAddExpenseDropdownOptions} from '@src/libs/actions/expenses/draft';
import {exportReportToPDF} from '@src/libs/actions/expenses/exportReport';
import {cancelPayment} from '@src/libs/actions/expenses/pay';
import {reopenReport, retractReport, submitReport, unapproveExpenseReport} from '@src/libs/actions/expenses/workflow';
import {getExportTemplates, queueExportReportWithTemplate} from '@src/libs/actions/search/exportResults';
import Navigation from '@src/libs/Navigation/Navigation';
import type {FullReportContext} from '@src/libs/reports/PrimaryReportActionUtils';
import {getExportedTo, isExported} from '@src/libs/reports/ReportUtils';
import type {MenuEntries} from './MoreMenu';
import {ReportPDFModal} from './ReportPDFModal';

/** What can be done with a report as a whole, by the name of the action. `leave` takes the user away from it before it is deleted. */
export function useReportEntries({report, policy, transactions, reportActions}: FullReportContext, leave: () => void) {
    const {reportID} = report;
    const {translate, translateHTML, wordSpace} = useLocalize();
    const consult = useRule();
    const {ask, tell} = useConfirmModal();
    const guarded = useUnlessRestricted();
    const {downloadCSV, whenOnline} = useDownloadExpenses(reportID);
    // The stored value is matched against the known request types, so one that isn't among them
    // comes out as undefined and doesn't reach the options for adding an expense.
    const [lastDistanceExpenseType] = useLodex(LODEXKEYS.NVP_LAST_DISTANCE_EXPENSE_TYPE, {
        selector: (last) => Object.values(CONST.IOU.REQUEST_TYPE).find((type) => type === last),
    });
    // The defaults cover the time before these values are there: the export menu is then built
    // from an empty list and an empty object.
    const [integrationTemplates = []] = useLodex(LODEXKEYS.NVP_INTEGRATION_SERVER_EXPORT_TEMPLATES);
    const [layouts = {}] = useLodex(LODEXKEYS.NVP_CSV_EXPORT_LAYOUTS);
    const [isMakingPDF, setIsMakingPDF] = useState(false);
    const waysIntoBooks = useReportExport(report, policy);
    // Both stay undefined for a report that hasn't been exported. `exportedTo` is the readable
    // name of the system, and it doubles as the switch that decides whether unapproving and
    // reopening ask first.
    const books = isExported(reportActions) ? getExportedTo(reportActions, policy) : undefined;
    const exportedTo = books && CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[books];

    // Makes a handler that asks before it runs. Without a question it runs straight away, and a
    // refusal leaves everything as it was. The question is spread last, so it can override the
    // defaults: `unapprove` gives no `confirmText` and its button repeats the title, while
    // `remove` brings its own text for deleting.
    const confirmed = (question: Parameters<typeof ask>[0] | undefined, run: () => void) => async () => {
        if (!question || (await ask({danger: true, confirmText: question.title, ...question}))) {
            run();
        }
    };
    // Takes a route and gives back a handler. The way back is read inside it, at the moment of the
    // press, since the active route may have changed after this render.
    const goTo = (route: {getRoute: (id: string, backTo?: string) => string}) => () =>
        Navigation.goOn(route.getRoute(reportID, Navigation.getReportRHPActiveRoute()));

    // When `exportedTo` is undefined the whole `&&` is undefined too, and `confirmed` takes that
    // as no question. So a report that was not exported is unapproved without a prompt.
    const unapprove = confirmed(
        exportedTo && {
            title: translate('iou.unapproveReport'),
            prompt: `${translate('iou.headsUp')}${wordSpace}${translate('iou.unapproveWithIntegrationWarning', {accountingIntegration: exportedTo})}`,
        },
        () => unapproveExpenseReport(report),
    );
    const reopen = confirmed(
        exportedTo && {
            title: translate('iou.reopenReport'),
            prompt: <MarkedText html={translateHTML('iou.reopenExportedReportConfirmation', {connectionName: exportedTo})} />,
        },
        () => reopenReport(report),
    );
    // This question is unconditional. It sets `cancelText` because the title, used as the confirm
    // button's text, already speaks of cancelling, and a second button saying the same would be
    // ambiguous.
    const cancel = confirmed(
        {
            title: translate('iou.cancelPayment'),
            prompt: translate('iou.cancelPaymentConfirmation'),
            cancelText: translate('common.dismiss'),
        },
        () => cancelPayment(report),
    );
    const remove = confirmed(
        {title: translate('iou.deleteReport'), prompt: translate('iou.deleteReportConfirmation'), confirmText: translate('common.delete')},
        () => {
            // The order matters: the user leaves first, so that the report's screen isn't open
            // while its data is removed.
            leave();
            deleteAppReport(reportID);
        },
    );
    // The export is requested before the modal opens, so the modal appears with the request
    // already made.
    const makePDF = whenOnline(() => {
        exportReportToPDF({reportID});
        setIsMakingPDF(true);
    });

    // Handlers that return promises are called with `void`, as nothing here waits for their
    // result. Where `guarded` and `confirmed` meet, the guard is outermost, so the restriction
    // check comes before the question. Icons given by name, as in the options for adding an
    // expense, are turned into assets here. The export submenu keeps a fixed order: accounting
    // systems, then the basic CSV, then the templates.
    const entries: MenuEntries = {
        submit: {text: translate('common.submit'), icon: icons.send, onSelected: () => submitReport(report)},
        unapprove: {text: translate('iou.unapprove'), icon: icons['rotate-left'], onSelected: guarded(() => void unapprove())},
        cancelPayment: {text: translate('iou.cancelPayment'), icon: icons['x-circle'], onSelected: guarded(() => void cancel())},
        retract: {text: translate('iou.retract'), icon: icons['rotate-left'], onSelected: () => retractReport(report)},
        reopen: {text: translate('iou.reopenReport'), icon: icons['rotate-left'], onSelected: () => void reopen()},
        addExpense: {
            text: translate('iou.addExpense'),
            icon: icons.plus,
            subMenuItems: consult(() => getAddExpenseDropdownOptions(reportID, {backToReport: reportID, lastDistanceExpenseType})).map(
                ({text, icon, onSelected}) => ({text, icon: icons[icon], onSelected, shouldCallAfterModalHide: true}),
            ),
        },
        export: {
            text: translate('workspace.accounting.export'),
            icon: icons.export,
            subMenuItems: [
                ...waysIntoBooks.map(({text, icon, run}) => ({text, icon, onSelected: run, shouldCallAfterModalHide: true})),
                {
                    text: translate('export.basicExport'),
                    icon: icons.table,
                    shouldCallAfterModalHide: true,
                    // The CSV takes the transactions of the context this hook was given, by their
                    // IDs. The templates below are queued by the report's ID instead.
                    onSelected: () => downloadCSV(transactions.map(({transactionID}) => transactionID)),
                },
                ...getExportTemplates(integrationTemplates, layouts, translate, policy).map((template) => ({
                    text: template.name,
                    description: template.description,
                    icon: icons.table,
                    shouldCallAfterModalHide: true,
                    onSelected: whenOnline(() => {
                        // The export is only queued here, and its result doesn't come back to this
                        // handler. The message that follows tells the user it is under way.
                        queueExportReportWithTemplate(reportID, template);
                        tell({title: translate('export.exportInProgress'), prompt: translate('export.valetorWillSend')});
                    }),
                })),
            ],
        },
        downloadPDF: {text: translate('common.downloadAsPDF'), icon: icons.document, onSelected: makePDF},
        changeWorkspace: {text: translate('iou.changeWorkspace'), icon: icons.buildings, onSelected: goTo(ROUTES.REPORT_CHANGE_WORKSPACE)},
        changeApprover: {
            text: translate('iou.changeApprover.title'),
            icon: icons.workflow,
            onSelected: guarded(goTo(ROUTES.REPORT_CHANGE_APPROVER)),
        },
        viewDetails: {text: translate('iou.viewDetails'), icon: icons.info, onSelected: () => openDetails(report)},
        delete: {text: translate('common.delete'), icon: icons.trashcan, onSelected: () => void remove()},
    };
    // `pdfModal` is false until a PDF is asked for, which React renders as nothing. Closing
    // unmounts the modal, so the next request starts with a fresh one.
    return {entries, pdfModal: isMakingPDF && <ReportPDFModal report={report} onClose={() => setIsMakingPDF(false)} />};
}
