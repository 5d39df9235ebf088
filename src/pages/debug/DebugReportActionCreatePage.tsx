/*
 * Offers a ready-made comment as JSON and merges the edited result into the entries of the report
 * named in the route. The report has to be in the store first; until then MissingRecord takes the
 * place of the editor. DebugCreatePane holds the text, validates it and calls back with the parsed
 * entry.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLodex} from '@src/hooks/useLodex';
import {mergeDebugData} from '@src/libs/actions/diagnostics/Debug';
import {rand64} from '@src/libs/basics/NumberUtils';
import {validateReportActionJSON} from '@src/libs/debug';
import {getDBTime} from '@src/libs/formats/databaseTime';
import Navigation from '@src/libs/Navigation/Navigation';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {DebugCreatePane} from './DebugCreatePane';
import {DebugReportActionPreview} from './DebugReportActionPreview';
import {MissingRecord} from './MissingRecord';
import {useParam} from './useParam';

/**
 * Used for both html and text, so that the two forms of the message agree at the start.
 */
const SAMPLE = 'Lorem ipsum';

/** Adds an entry to a report. It starts as a comment of the user's. */
export default function DebugReportActionCreatePage() {
    const reportID = useParam('reportID');
    // Without a report ID no key is passed, since the bare prefix would not name a single report.
    const [report, {status}] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const {accountID} = useCurrentUserPersonalDetails();
    if (!report) {
        return <MissingRecord status={status} />;
    }
    // The template is asked for once per mounted editor, so the random ID and the creation time do
    // not change between key presses.
    return (
        <DebugCreatePane<ReportAction>
            testID="DebugReportActionCreatePage"
            subject="debug.createReportAction"
            getTemplate={() => ({
                reportActionID: rand64(),
                actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT,
                created: getDBTime(),
                actorAccountID: accountID,
                message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: SAMPLE, text: SAMPLE}],
            })}
            validate={validateReportActionJSON}
            renderPreview={(action) => <DebugReportActionPreview reportID={reportID} action={action} />}
            onSave={(action) => {
                // The ID is read from the edited entry and not from the template, so a changed ID
                // decides where the entry goes. The merge leaves the report's other entries alone.
                void mergeDebugData(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`, {[action.reportActionID]: action});
                // Leads to the entries tab of the report, where the new entry is listed.
                Navigation.goBack(ROUTES.DEBUG_REPORT.getRoute(reportID, CONST.DEBUG.REPORT_ACTIONS));
            }}
        />
    );
}
