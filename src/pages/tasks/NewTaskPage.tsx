/*
 * Gathers the draft of a new task and creates the task from it. Each row shows one field of the
 * stored draft and opens the step that edits it; those steps write to the same draft, so this page
 * shows their result on return. A title and an existing chat are required, while description and
 * assignee may stay empty. A press on the button either creates the task or shows the first thing
 * lacking and moves the focus to its row.
 */
import {useEffect, useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItemWithTopDescription} from '@src/components/lists/MenuItemWithTopDescription';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {createTask} from '@src/libs/actions/reports/Task';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDetailsOfAccount, getDisplayNameForParticipant, getParsedComment, getReport, getReportName} from '@src/libs/reports/ReportUtils';
import {useNewTaskRoute} from './useNewTaskRoute';

/** A task before it is given to somebody: what, who, and where it will stand. */
export default function NewTaskPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {backTo, toStep} = useNewTaskRoute();
    // Called while rendering, this only builds the press handler; the navigation happens when that
    // handler runs.
    const open = (route: string) => () => Navigation.navigate(toStep(route));
    // Without a draft every field below falls back to its default, so the page renders with empty
    // rows and asks for a title first.
    const [task = {}] = useLodex(LODEXKEYS.TASK);
    // Counts the presses that failed since the draft was last complete. At 0 no message shows.
    // Each failure raises the count, which runs the focus effect again and, as the key of the
    // message, mounts it anew even when its words are the same.
    const [tries, setTries] = useState(0);
    const {title = '', description = '', assigneeAccountID, shareDestination} = task;
    // Looked up from the stored ID on purpose: an ID whose report cannot be found counts as no
    // chat, and the field is reported as lacking.
    const chat = consult(() => getReport(shareDestination));
    // Somebody new is known by the login only, until the task has been sent
    const isKnown = !!assigneeAccountID && !!consult(() => getDetailsOfAccount(assigneeAccountID));
    // For a known account the display name is shown, otherwise the login kept in the draft. With
    // no assignee at all the latter is undefined.
    const assignee = consult(() =>
        formatPhoneNumber(isKnown ? getDisplayNameForParticipant({accountID: assigneeAccountID}) : task.assignee),
    );
    // Demands a chat first: with neither a chat nor an assignee chat, two undefined IDs would
    // otherwise compare as equal. When it holds, the chat row repeats the assignee's name instead
    // of the report's.
    const isChatWithAssignee = !!chat && chat.reportID === task.assigneeChatReport?.reportID;
    // Only the first lack is named. With no title and no chat the message asks for the title; once
    // there is a title, it says that a field is required. The refs on the two rows follow the same
    // order and must change together with it.
    const error = !title ? translate('newTaskPage.pleaseEnterTaskName') : !chat ? translate('common.error.fieldRequired') : '';
    const required = translate('common.required');
    // Shared by the title row and the chat row. Their conditions exclude each other, so at most
    // one row holds it.
    const faultyRow = useRef<HTMLDivElement>(null);
    // Whoever pressed the button puts this right next
    useEffect(() => {
        // Skips the first render and the return to 0. The effect runs after the rows are in place,
        // and it depends on the count alone, so filling in a field does not move the focus.
        if (tries > 0) {
            faultyRow.current?.focus();
        }
    }, [tries]);
    return (
        <ScreenWrapper testID="NewTaskPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton
                title={translate('quickAction.assignTask')}
                onBackButtonPress={() => (backTo ? Navigation.goBack(backTo) : Navigation.closeRHPFlow())}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                <MenuItemWithTopDescription
                    ref={title ? undefined : faultyRow}
                    title={title && consult(() => getParsedComment(title, undefined, undefined, CONST.TASK_TITLE_DISABLED_RULES))}
                    shouldRenderAsHTML
                    numberOfLinesTitle={3}
                    description={translate('task.title')}
                    rightLabel={title ? undefined : required}
                    shouldShowRightIcon
                    onPress={open(ROUTES.NEW_TASK_TITLE)}
                />
                <MenuItemWithTopDescription
                    title={description && consult(() => getParsedComment(description))}
                    shouldRenderAsHTML
                    numberOfLinesTitle={3}
                    description={translate('task.description')}
                    shouldShowRightIcon
                    onPress={open(ROUTES.NEW_TASK_DESCRIPTION)}
                />
                <MenuItemWithTopDescription
                    title={assignee}
                    description={translate('common.assignee')}
                    shouldShowRightIcon
                    onPress={open(ROUTES.NEW_TASK_ASSIGNEE)}
                />
                <MenuItemWithTopDescription
                    ref={title && !chat ? faultyRow : undefined}
                    title={isChatWithAssignee ? assignee : chat && consult(() => getReportName(chat))}
                    description={translate('common.chat')}
                    rightLabel={chat ? undefined : required}
                    shouldShowRightIcon
                    onPress={open(ROUTES.NEW_TASK_SHARE_DESTINATION)}
                />
            </ScrollView>
            <FixedFooter addBottomSafeAreaPadding>
                {tries > 0 && !!error && <FormHelpMessage key={tries} isAnswer message={error} style={styles.mb3} />}
                <Button
                    success
                    large
                    isDecisive
                    pressOnEnter
                    text={translate('quickAction.assignTask')}
                    onPress={() => {
                        // The draft goes before the pane has, and lacks nothing then
                        setTries(error ? tries + 1 : 0);
                        // Here the title is not empty and the chat has been found. The draft is
                        // passed on as stored, without the defaults used for display.
                        if (!error) {
                            createTask(task);
                        }
                    }}
                />
            </FixedFooter>
        </ScreenWrapper>
    );
}
