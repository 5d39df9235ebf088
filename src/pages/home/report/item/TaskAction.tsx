/*
 * Turns one task entry into a line of chat text, chosen by the action's name. Most outcomes have a
 * fixed translated phrase, while an edit brings its own HTML, taken from the action.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {getReportActionHtml} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import {ReportActionItemBasicMessage} from '../comment/ReportActionItemBasicMessage';

const {TYPE} = CONST.REPORT.ACTIONS;

/** What happened to a task. */
export function TaskAction({action}: {action: ReportAction}) {
    const {translate} = useLocalize();
    switch (action.actionName) {
        case TYPE.TASK_COMPLETED:
            return <ReportActionItemBasicMessage message={translate('task.messages.completed')} />;
        case TYPE.TASK_CANCELLED:
            return <ReportActionItemBasicMessage message={translate('task.messages.canceled')} />;
        case TYPE.TASK_REOPENED:
            return <ReportActionItemBasicMessage message={translate('task.messages.reopened')} />;
        // No fixed phrase says what an edit changed, so its text comes out of the action and needs
        // the HTML renderer.
        case TYPE.TASK_EDITED:
            return <RenderHTML html={`<comment><muted-text>${getReportActionHtml(action)}</muted-text></comment>`} />;
        default:
            // Other action names end here with the general task label, so the component never
            // renders nothing.
            return <ReportActionItemBasicMessage message={translate('task.task')} />;
    }
}
