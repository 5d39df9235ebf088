/*
 * Offers the chats in which a new task can stand and stores the chosen one in the draft. Reports
 * are filtered and sorted by their last activity, then held in the order they had when the page
 * opened, and only after that narrowed by the search text. Because the list is built anew on
 * rendering, names and subtitles can change while the rows keep their places.
 */
import {sortBy} from 'es-toolkit';
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {setShareDestinationValue} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {
    canUserPerformWriteAction,
    getAllReports,
    isChatReport,
    isChatThread,
    isHiddenForCurrentUser,
    isReportArchived,
    isSystemChat,
    isValetorChatReport,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {getShareDestination} from './getShareDestination';
import {useNewTaskRoute} from './useNewTaskRoute';

/**
 * Every condition has to hold: a chat report that is no thread, system chat, valeter chat or
 * hidden report, and in which the user may write. The last check needs to know whether the chat is
 * archived.
 */
const canHoldTask = (report: Report) =>
    isChatReport(report) &&
    !isChatThread(report) &&
    !isSystemChat(report) &&
    !isValetorChatReport(report) &&
    !isHiddenForCurrentUser(report) &&
    canUserPerformWriteAction(report, isReportArchived(report.reportID));

/** The chats that a task can stand in, the liveliest first. */
function listChats() {
    // The times of last activity are compared as text, the greater one first. A report without one
    // counts as an empty string and sinks to the end.
    return Object.values(getAllReports())
        .filter((report) => report !== undefined && canHoldTask(report))
        .toSorted((one, other) => ((one?.lastVisibleActionCreated ?? '') < (other?.lastVisibleActionCreated ?? '') ? 1 : -1))
        .flatMap((report) => {
            // The filter has already dropped undefined reports, but because its test also asks
            // canHoldTask, the type is not narrowed. This check does that for the compiler.
            if (!report) {
                return [];
            }
            // The report's ID becomes the key of the row, which the page later stores as the share
            // destination and compares to mark the chosen row.
            const {icons, displayName, login, subtitle} = getShareDestination(report);
            return {keyForList: report.reportID, text: displayName, alternateText: subtitle, login, icons};
        });
}

/** The step that decides in which chat a new task will stand. */
export default function TaskShareDestinationPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const [task] = useLodex(LODEXKEYS.TASK);
    const listed = consult(listChats);
    // Messages that arrive meanwhile move no row away from under the pointer.
    const [firstOrder] = useState(() => listed.map(({keyForList}) => keyForList));
    // A chat that was not there at first gets the position after the last, and the sort is stable,
    // so several such chats keep their order by activity. With a first order of A, B, C and a list
    // that is now C, D, A, B, the positions are 2, 3, 0, 1 and the result is A, B, C, D.
    const chats = sortBy(listed, [
        ({keyForList}) => (firstOrder.includes(keyForList) ? firstOrder.indexOf(keyForList) : firstOrder.length),
    ]);
    const [searchText, setSearchText] = useState('');
    // Searches the login as well as the name and subtitle. It works on the ordered chats, and the
    // message for no results depends on what it leaves.
    const rows = tokenizedSearch(chats, searchText, ({text, alternateText, login}) => [text, alternateText, login]);
    const {toStep} = useNewTaskRoute();
    const goBack = () => Navigation.goBack(toStep(ROUTES.NEW_TASK));
    return (
        <ScreenWrapper testID="TaskShareDestinationPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate('common.chat')} onBackButtonPress={goBack} />
            <SelectionList
                data={rows.map((row) => ({...row, isSelected: row.keyForList === task?.shareDestination}))}
                ListItem={ChoiceListItem}
                shouldShowTextInput
                searchInputOptions={{
                    label: translate('common.search'),
                    value: searchText,
                    onChangeText: setSearchText,
                    headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
                }}
                onSelectRow={({keyForList}) => {
                    // The key is the report's ID. It is stored before going back, so the new
                    // task's page can look up the chat from the draft.
                    setShareDestinationValue(keyForList);
                    goBack();
                }}
                shouldSingleExecuteRowSelect
                addBottomSafeAreaPadding
            />
        </ScreenWrapper>
    );
}
