/*
 * Shows what happened to a task, leaving the wording to a shared function that gives plain text
 * and sometimes HTML.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {getTaskReportActionMessage} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ReportActionItemBasicMessage} from '@src/pages/home/report/comment/ReportActionItemBasicMessage';
import {useRule} from '@src/hooks/useRule';

/** What happened to a task. */
export function TaskAction({action}: {action: ReportAction}) {
    const consult = useRule();
    // If there is HTML it wins and the text is ignored. An empty html counts as none, so the plain
    // message appears.
    const {text, html} = consult(() => getTaskReportActionMessage(action));
    return html ? (
        <RenderHTML html={`<comment><muted-text>${html}</muted-text></comment>`} />
    ) : (
        <ReportActionItemBasicMessage message={text} />
    );
}
