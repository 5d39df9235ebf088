/*
 * Draws the head of a task's report: a checkbox beside the title, then the description and the
 * assignee. Each of the three rows shows one field of the report, together with the pending state
 * and errors of that field, and leads to a page for changing it. Nothing is edited in place, so a
 * change comes back through the report that is passed in. The right to edit the rows and the right
 * to tick the box are worked out separately.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Checkbox} from '@src/components/controls/Checkbox';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ReportFieldFeedback} from '@src/components/reports/ReportFieldFeedback';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {View} from '@src/components/controls/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTaskCompletion} from '@src/hooks/reports/useTaskCompletion';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearTaskErrors} from '@src/libs/actions/reports/Task';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {canModifyTask, getDisplayNameForParticipant, isReportArchived} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import CONST from '@src/constants/CONST';

/** How a task begins: what it is about and who has it. Whoever may changes it here. */
export function TaskView({report}: {report: Report}) {
    // The title needs a default because it is rendered as HTML from a string. pendingFields and
    // errorFields can be missing altogether, hence the optional access to them further down.
    const {reportID, reportName = '', description, managerID, pendingFields, errorFields, parentReportID} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The list of people is asked for only if there is an assignee, since the name in the assignee
    // row is the one thing that needs it.
    const [people] = useLodex(managerID ? LODEXKEYS.PERSONAL_DETAILS_LIST : undefined);
    // canAct governs the checkbox alone. It does not follow from canModify, nor the other way
    // round, so neither should stand in for the other.
    const {isCompleted, canAct, toggle} = useTaskCompletion(report);
    // Whether the task is archived is asked of the chat that holds it, by parentReportID, and not
    // of the task's own report.
    const canModify = consult(() => canModifyTask(report, isReportArchived(parentReportID)));
    // Read once per render and handed to all three routes, so that each editing page knows where
    // to lead back to.
    const backTo = Navigation.getActiveRoute();
    // One flag decides both whether a row reacts to a press and whether it shows an arrow. This
    // way no row promises a page that it does not open.
    const shared = {interactive: canModify, shouldShowRightIcon: canModify};
    // Without an assignee the title is an empty string and the row still stands under its label,
    // so that whoever may edit the task can press it and choose somebody.
    const assignee = managerID
        ? consult(() => formatPhoneNumber(getDisplayNameForParticipant({accountID: managerID, personalDetailsData: people})))
        : '';
    // The outermost wrapper deals with the creation of the task as a whole, which is why it reads
    // createChat and encloses every row. Trouble with a single field shows up in the
    // ReportFieldFeedback around that field instead.
    return (
        <OfflineWithFeedback
            pendingAction={pendingFields?.createChat}
            errors={errorFields?.createChat}
            errorRowStyles={[styles.ph5, styles.mb2]}
            onClose={() => clearTaskErrors(reportID)}
        >
            <View role="group" accessibilityLabel={translate('task.task')} style={styles.pv3}>
                <ReportFieldFeedback report={report} field="reportName">
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.pl5]}>
                        <Checkbox
                            isChecked={isCompleted}
                            disabled={!canAct}
                            accessibilityLabel={translate('task.completed')}
                            onPress={toggle}
                        />
                        <MenuItemWithTopDescription
                            {...shared}
                            outerWrapperStyle={[styles.flex1, {minWidth: 0}]}
                            titleComponent={<RenderHTML html={reportName} style={[styles.textHeadline, styles.ownDirection]} />}
                            description={translate('task.title')}
                            pendingAction={pendingFields?.reportName}
                            onPress={() => Navigation.navigate(ROUTES.TASK_TITLE.getRoute(reportID, backTo))}
                        />
                    </View>
                </ReportFieldFeedback>
                <ReportFieldFeedback report={report} field="description">
                    <AttachmentContext value={{type: CONST.ATTACHMENT_TYPE.ONBOARDING, reportID}}>
                        <MenuItemWithTopDescription
                            {...shared}
                            title={description}
                            shouldRenderAsHTML
                            numberOfLinesTitle={0}
                            description={translate('task.description')}
                            pendingAction={pendingFields?.description}
                            onPress={() => Navigation.navigate(ROUTES.REPORT_DESCRIPTION.getRoute(reportID, backTo))}
                        />
                    </AttachmentContext>
                </ReportFieldFeedback>
                <ReportFieldFeedback report={report} field="managerID">
                    <MenuItemWithTopDescription
                        {...shared}
                        title={assignee}
                        description={translate('common.assignee')}
                        pendingAction={pendingFields?.managerID}
                        onPress={() => Navigation.navigate(ROUTES.TASK_ASSIGNEE.getRoute(reportID, backTo))}
                    />
                </ReportFieldFeedback>
            </View>
        </OfflineWithFeedback>
    );
}
