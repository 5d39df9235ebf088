import {RenderHTML} from '@src/components/reports/RenderHTML';
import {getTaskReportActionMessage} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ReportActionItemBasicMessage} from '@src/pages/home/report/comment/ReportActionItemBasicMessage';

/** What happened to a task. */
export function TaskAction({action}: {action: ReportAction}) {
    const {text, html} = getTaskReportActionMessage(action);
    return html ? (
        <RenderHTML html={`<comment><muted-text>${html}</muted-text></comment>`} />
    ) : (
        <ReportActionItemBasicMessage message={text} />
    );
}
