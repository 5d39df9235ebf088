/*
 * Lets the user change the title of an existing task. The stored name is turned into markdown and
 * put into the form; when the form is submitted, a changed title goes to editTask and the modal
 * closes onto the report. A report that is not a task is left at once, and a task that the user
 * may not modify gives the not-found view.
 */
import {useEffect} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {editTask} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {Parser} from '@src/libs/text/Parser';
import {canModifyTask, isReportArchived, isTaskReport} from '@src/libs/reports/ReportUtils';
import {TaskTextForm} from './TaskTextForm';

/** Gives a task another title. */
function TaskTitlePage({report, backTo}: ReportPageProps) {
    const {reportID, reportName = '', parentReportID} = report;
    const {translate} = useLocalize();
    const consult = useRule();
    const isTask = isTaskReport(report);
    // Navigation is a side effect, so it waits for an effect instead of running during render. The
    // page still renders once before it is dismissed.
    useEffect(() => {
        if (!isTask) {
            Navigation.dismissModalWithReport({reportID});
        }
    }, [isTask, reportID]);
    // The name is kept as HTML while the form edits markdown. This converted text is also what the
    // submitted title is compared with.
    const title = consult(() => Parser.htmlToMarkdown(reportName));
    const goBack = () => Navigation.goBack(backTo);
    return (
        <ScreenWrapper testID="TaskTitlePage" includeSafeAreaPaddingBottom={false}>
            <FullPageNotFoundView
                shouldShow={consult(() => !canModifyTask(report, isReportArchived(parentReportID)))}
                onBackButtonPress={goBack}
            >
                <HeaderWithBackButton title={translate('task.task')} onBackButtonPress={goBack} />
                <TaskTextForm
                    kind="title"
                    defaultValue={title}
                    submitButtonText={translate('common.save')}
                    onSubmit={(newTitle) => {
                        // An unchanged title sends no edit, but the page closes either way.
                        if (newTitle !== title) {
                            editTask(report, {title: newTitle});
                        }
                        Navigation.dismissModalWithReport({reportID});
                    }}
                />
            </FullPageNotFoundView>
        </ScreenWrapper>
    );
}

export default withExistingReport(TaskTitlePage);
