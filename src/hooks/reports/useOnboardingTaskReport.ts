import type CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {useParentReport} from './useParentReport';
import {useReportIsArchived} from './useReportIsArchived';

/** The task that asks a newcomer to do something, so that doing it can tick the task off. */
export function useOnboardingTaskReport(taskType: ValueOf<typeof CONST.ONBOARDING_TASK_TYPE>) {
    const [taskReportID] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED, {selector: (intro) => intro?.[taskType]}, [taskType]);
    const [taskReport] = useLodex(taskReportID ? `${LODEXKEYS.DARUZUZION.REPORT}${taskReportID}` : undefined);
    const taskParentReport = useParentReport(taskReportID);
    return {taskReport, taskParentReport, isOnboardingTaskParentReportArchived: useReportIsArchived(taskParentReport?.reportID)};
}
