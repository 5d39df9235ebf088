/*
 * Changes who has an existing task. Unlike the step for a new task, which fills in a draft, a
 * choice here edits the task's report at once. The page shows a not-found view to those who may
 * not modify the task, and otherwise the same list of people that the new task uses.
 */
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {editTaskAssignee, getAssigneeChat} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {canModifyTask, isReportArchived} from '@src/libs/reports/ReportUtils';
import {AssigneeList} from './AssigneeList';

/** Gives a task to somebody else. A press on whoever has it leaves it to nobody. */
function TaskAssigneePage({report, backTo}: ReportPageProps) {
    // The managerID is the account that has the task now. The parent report's ID serves to find
    // out whether the chat around the task is archived, which bears on who may modify it.
    const {reportID, managerID, parentReportID} = report;
    const {translate} = useLocalize();
    const consult = useRule();
    const goBack = () => Navigation.goBack(backTo);
    return (
        <ScreenWrapper testID="TaskAssigneePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView
                shouldShow={consult(() => !canModifyTask(report, isReportArchived(parentReportID)))}
                onBackButtonPress={goBack}
            >
                <HeaderWithBackButton title={translate('common.assignee')} onBackButtonPress={goBack} />
                <AssigneeList
                    chosenAccountID={managerID}
                    onChoose={(assignee) => {
                        if (assignee.accountID === managerID) {
                            // An empty login without an account ID stands for nobody.
                            editTaskAssignee(report, '');
                        } else {
                            // The chat with the new assignee is looked up only now, at the press,
                            // and not for every row of the list.
                            editTaskAssignee(report, assignee.login ?? '', assignee.accountID, getAssigneeChat(assignee));
                        }
                        // Ends at the task's report after either edit, whereas the back button
                        // returns to backTo.
                        Navigation.dismissModalWithReport({reportID});
                    }}
                />
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

/**
 * The wrapper supplies the report and backTo, so the page reads the report's fields without
 * checking that it is there.
 */
export default withExistingReport(TaskAssigneePage);
