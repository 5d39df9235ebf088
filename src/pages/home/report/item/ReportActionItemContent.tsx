/*
 * Picks the view for an entry by testing its kind from top to bottom, and the first match wins.
 * Kinds with a view of their own return early. Whatever is left is drawn as a line of system text,
 * followed by the prompts and buttons that apply to it. A new kind with its own view therefore has
 * to be tested before that last part.
 */
import CONST from '@src/constants/CONST';
import {
    isActionableTrackExpense,
    isActionOfType,
    isCardIssuedAction,
    isExpenseThreadParentAction,
    isPayAction,
    isReimbursementQueuedAction,
    isReportPreviewAction,
    isResolvedActionableWhisper,
} from '@src/libs/reports/ReportActionsUtils';
import {getReportName, getSystemMessageHtml, isCreatedTaskReportAction} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {TripSummary} from '@src/components/travel/TripSummary';
import {useRule} from '@src/hooks/useRule';
import {MissingInvoiceAccount} from './prompts/MissingInvoiceAccount';
import {MissingPaymentMethod} from './prompts/MissingPaymentMethod';
import {TrackedExpenseButtons} from './prompts/TrackedExpenseButtons';
import {ActionableItemButtons} from './prompts/ActionableItemButtons';
import {ExportIntegration} from './ExportIntegration';
import {getWhisperItems} from './prompts/getWhisperItems';
import {HoroloOOOListActions} from './HoroloOOOListActions';
import {IssueCardMessage} from './IssueCardMessage';
import {MoneySlip} from './MoneySlip';
import {ReportActionItemMessage} from './ReportActionItemMessage';
import {SignerRequest} from './prompts/SignerRequest';
import {TaskAction} from './tasks/TaskAction';
import {TaskPreview} from './tasks/TaskPreview';

const {TYPE} = CONST.REPORT.ACTIONS;

/** What an entry shows, by its kind. */
export function ReportActionItemContent({action, report}: {action: ReportAction; report: Report | undefined}) {
    const consult = useRule();
    // Comes before the comment test, so an entry that passes both is shown as a task and not as
    // plain words.
    if (isCreatedTaskReportAction(action)) {
        return <TaskPreview action={action} />;
    }
    if (isActionOfType(action, TYPE.ADD_COMMENT)) {
        return <ReportActionItemMessage action={action} />;
    }
    // Both kinds share the slip, but the prompt about the invoice account belongs to previews
    // alone. It is given `childReportID`, the report being previewed, and not the chat around it.
    if (isExpenseThreadParentAction(action) || isReportPreviewAction(action)) {
        return (
            <>
                <MoneySlip action={action} report={report} />
                {isReportPreviewAction(action) && <MissingInvoiceAccount reportID={action.childReportID} />}
            </>
        );
    }
    // These four kinds differ in what happened to the task, and `TaskAction` receives the whole
    // action to tell them apart.
    if (isActionOfType(action, TYPE.TASK_COMPLETED, TYPE.TASK_CANCELLED, TYPE.TASK_REOPENED, TYPE.TASK_EDITED)) {
        return <TaskAction action={action} />;
    }
    if (isActionOfType(action, TYPE.HOROLO_OOO_LIST)) {
        return <HoroloOOOListActions action={action} reportID={report?.reportID} />;
    }
    if (isActionOfType(action, TYPE.EXPORTED_TO_INTEGRATION)) {
        return <ExportIntegration action={action} />;
    }
    if (isActionOfType(action, TYPE.TRIP_PREVIEW)) {
        return <TripSummary reportID={action.originalMessage?.linkedReportID} />;
    }
    // The policy is taken from the report, so it is undefined as long as the report is.
    if (isCardIssuedAction(action)) {
        return <IssueCardMessage action={action} policyID={report?.policyID} />;
    }
    // An empty list is the ordinary case for entries that ask nothing, and then no row of buttons
    // is drawn.
    const items = consult(() => getWhisperItems(action, report));
    // The conditions below do not exclude one another, so several prompts can stand under one
    // message. For a payment, the invoice prompt gets the ID of this report, unlike the preview
    // above. The buttons for a tracked expense go away once the whisper is resolved, while its
    // text remains.
    return (
        <>
            <RenderHTML html={`<muted-text>${consult(() => getSystemMessageHtml(action, getReportName, report))}</muted-text>`} />
            {isReimbursementQueuedAction(action) && <MissingPaymentMethod action={action} reportID={report?.reportID} />}
            {isActionOfType(action, TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED) && <SignerRequest action={action} />}
            {isPayAction(action) && <MissingInvoiceAccount reportID={report?.reportID} isUnderPayment />}
            {isActionableTrackExpense(action) && !isResolvedActionableWhisper(action) && (
                <TrackedExpenseButtons action={action} reportID={report?.reportID} />
            )}
            {items.length > 0 && <ActionableItemButtons items={items} layout="horizontal" />}
        </>
    );
}
