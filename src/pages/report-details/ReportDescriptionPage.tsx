/*
 * Shows the description of a room or task and, for a user with the right to change it, puts a
 * markdown form in its place. The kind of report decides which right is asked for, how the length
 * is measured, which limit holds and which action stores the text. The text goes from stored HTML
 * to markdown for the input, is trimmed and measured on validation, and is trimmed again on submit
 * before save passes it on and leaves the page. A user without the right gets the stored HTML
 * rendered, or the not-found page if there is none.
 */
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {updateDescription} from '@src/libs/actions/reports/ReportChatActions';
import {editTask} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {Parser} from '@src/libs/text/Parser';
import {
    canEditReportDescription,
    canModifyTask,
    getParsedCommentLength,
    isReportArchived,
    isTaskReport,
} from '@src/libs/reports/ReportUtils';
import {AttachmentContext} from '@src/components/media/AttachmentContext';

const {REPORT_DESCRIPTION_FORM} = LODEXKEYS.FORMS;

/** What a room or task is about: to write for those who may, to read for all others. */
function ReportDescriptionPage({report, policy, isArchived, backTo}: ReportPageProps) {
    // A missing description becomes an empty string here, so the check for the not-found page, the
    // markdown conversion and the HTML view need no case for undefined.
    const {reportID, description = '', parentReportID} = report;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const isTask = isTaskReport(report);
    // A task is judged together with the archived state of its parent report, a room with its
    // workspace and its own archived state. DescriptionRow on the details page asks the same
    // question, so a change here belongs there too.
    const canEdit = consult(() =>
        isTask ? canModifyTask(report, isReportArchived(parentReportID)) : canEditReportDescription(report, policy, isArchived),
    );
    const title = translate(isTask ? 'task.description' : 'reportDescriptionPage.roomDescription');
    const limit = isTask ? CONST.DESCRIPTION_LIMIT : CONST.REPORT_DESCRIPTION.MAX_LENGTH;

    const goBack = () => Navigation.goBack(backTo ?? ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID));
    // A room hands over both the old and the new text, without a comparison here. A task is
    // compared first: its stored description is HTML and the typed text is markdown, so the stored
    // one is converted, or formatted text would look changed when it is not. With 'Hello' stored,
    // typing ' Hello ' arrives trimmed as 'Hello' and editTask is not called, but the page is
    // still left.
    const save = (text: string) => {
        if (!isTask) {
            updateDescription(reportID, description, text);
        } else if (text !== Parser.htmlToMarkdown(description)) {
            editTask(report, {description: text});
        }
        goBack();
    };
    if (!canEdit && !description) {
        // Somebody came by the address alone
        return <NotFoundPage onBackButtonPress={goBack} />;
    }
    return (
        <ScreenWrapper testID="ReportDescriptionPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={title} onBackButtonPress={goBack} />
            {canEdit ? (
                <FormProvider
                    formID={REPORT_DESCRIPTION_FORM}
                    style={styles.ph5}
                    submitButtonText={translate('common.save')}
                    enabledWhenOffline
                    shouldHideFixErrorsAlert
                    shouldReturnRefused
                    shouldKeepTyped
                    addBottomSafeAreaPadding
                    validate={({reportDescription}) => {
                        const text = reportDescription.trim();
                        // Tasks are measured by their parsed length, rooms by the plain character
                        // count. The comparison below is strict: a room text of exactly the limit
                        // passes and one character more is refused. A cleared room text has length
                        // 0 and passes, so a description can be emptied.
                        const length = isTask ? getParsedCommentLength(text, {reportID}) : text.length;
                        return length > limit
                            ? {reportDescription: translate('common.error.characterLimitExceedCounter', {length, limit})}
                            : {};
                    }}
                    onSubmit={({reportDescription}) => save(reportDescription.trim())}
                >
                    {!isTask && <Text style={[styles.textSupporting, styles.mb4]}>{translate('reportDescriptionPage.explainerText')}</Text>}
                    <InputWrapper
                        formID={REPORT_DESCRIPTION_FORM}
                        InputComponent={TextInput}
                        inputID="reportDescription"
                        type="markdown"
                        multiline
                        autoGrowHeight
                        autoFocus
                        autoCapitalize="none"
                        label={title}
                        accessibilityLabel={title}
                        defaultValue={consult(() => Parser.htmlToMarkdown(description))}
                    />
                </FormProvider>
            ) : (
                <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
                    <AttachmentContext value={{type: CONST.ATTACHMENT_TYPE.ONBOARDING, reportID}}>
                        <RenderHTML html={description} />
                    </AttachmentContext>
                </ScrollView>
            )}
        </ScreenWrapper>
    );
}

export default withExistingReport(ReportDescriptionPage);
