/*
 * Lists the members of a chat, lets the viewer search and open them, and offers inviting or
 * removing where that is allowed. Member rows are built from the report, the stored personal
 * details, the report metadata and the current selection. The selection lives in this component,
 * while the search phrase lives in the store and is cleared when the page opens and closes. One
 * button changes its role: it removes while somebody is selected and invites otherwise.
 */
import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import {TableListItem} from '@src/components/lists/SelectionListWithSections';
import {View} from '@src/components/controls/View';
import {withSharedReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearChatMemberError, removeFromRoom} from '@src/libs/actions/reports/ReportChatActions';
import {clearUserSearchPhrase, updateUserSearchPhrase} from '@src/libs/actions/reports/RoomMembersUserSearchPhrase';
import Navigation from '@src/libs/Navigation/Navigation';
import {canInviteToChat, canRemoveFromChat, getReportName, goBackToDetailsPage} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import {getMemberRows} from './getMemberRows';
import type {MemberRow} from './getMemberRows';
import {getMemberRoutes} from './memberRoutes';

/**
 * One shared empty set, so resetting an already empty selection hands React the same reference.
 * The read-only type keeps anyone from adding to it by mistake.
 */
const NOBODY: ReadonlySet<number> = new Set();

/** Everybody in a chat. Whoever may do so lets people in and out here. */
function MembersPage({report, policy, isArchived, backTo}: ReportPageProps) {
    const {reportID} = report;
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [reportMetadata] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_METADATA}${reportID}`);
    const [searchText = ''] = useLodex(LODEXKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE);
    const [selectedIDs, setSelectedIDs] = useState(NOBODY);
    // The returned function runs when the page closes and before the effect runs for another
    // report, so a phrase never carries over from one chat to the next.
    useEffect(() => {
        // A phrase may be left over from a window that was closed
        clearUserSearchPhrase();
        return clearUserSearchPhrase;
    }, [reportID]);
    const canRemove = consult(() => canRemoveFromChat(report, policy, isArchived));
    const routes = getMemberRoutes(report);

    const options = {report, people, reportMetadata, selectedIDs, localeCompare};
    // Built without the phrase, because its length decides whether a search field is needed.
    // Counting the filtered rows would make the field vanish as soon as a search narrowed the
    // list.
    const members = consult(() => getMemberRows({...options, searchText: ''}));
    const hasSearch = members.length >= CONST.STANDARD_LIST_ITEM_LIMIT;
    // A stored phrase is ignored while the field is hidden. Otherwise it would filter a short list
    // with no visible way to clear it.
    const rows = hasSearch && searchText ? consult(() => getMemberRows({...options, searchText})) : members;
    // Rows that are disabled, or whose checkbox is, stay in the list but are left out of
    // select-all.
    const selectable = rows.filter(({isDisabled, isDisabledCheckbox}) => !isDisabled && !isDisabledCheckbox);

    // Works on a copy, since React sees a change only by a new reference. Set.delete returns false
    // when the ID was absent, and only then is it added: with 2 and 3 selected, pressing 3 leaves
    // 2, and pressing 4 gives 2, 3 and 4.
    const toggle = ({accountID}: MemberRow) => {
        const next = new Set(selectedIDs);
        if (!next.delete(accountID)) {
            next.add(accountID);
        }
        setSelectedIDs(next);
    };
    // Looks at the rows now listed. If each selectable one is already selected the selection
    // empties, otherwise it becomes exactly those rows.
    const toggleAll = () =>
        setSelectedIDs(selectable.every(({isSelected}) => isSelected) ? NOBODY : new Set(selectable.map(({accountID}) => accountID)));
    // The IDs are copied out before the reset. Emptying the selection also turns the button back
    // into the invite button, or hides it if the viewer may not invite.
    const remove = () => {
        removeFromRoom(reportID, [...selectedIDs]);
        setSelectedIDs(NOBODY);
    };
    const goBack = () => goBackToDetailsPage(report, backTo, true);
    // Without a row that can be ticked, the list falls back to plain rows with no checkboxes and
    // no select-all.
    const canSelect = canRemove && selectable.length > 0;
    const canAct = selectedIDs.size > 0 || consult(() => canInviteToChat(report, isArchived));
    return (
        <ScreenWrapper testID="MembersPage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton
                title={translate('common.members')}
                subtitle={consult(() => getReportName(report))}
                onBackButtonPress={goBack}
            />
            {canAct && (
                <View style={[styles.ph5, styles.pb3]}>
                    {selectedIDs.size > 0 ? (
                        <Button danger text={`${translate('common.remove')} (${selectedIDs.size})`} onPress={remove} />
                    ) : (
                        <Button
                            text={translate('common.invite')}
                            onPress={() => Navigation.navigate(routes.getInviteRoute(reportID, backTo))}
                        />
                    )}
                </View>
            )}
            <SelectionList<MemberRow>
                data={rows}
                ListItem={canSelect ? TableListItem : ChoiceListItem}
                hasRowControls
                wrapperStyle={{minHeight: variables.optionRowHeight}}
                canSelectMultiple={canSelect}
                onSelectAll={canSelect ? toggleAll : undefined}
                onCheckboxPress={toggle}
                onSelectRow={({accountID}) => Navigation.navigate(routes.member.getRoute(reportID, accountID, backTo))}
                onDismissError={({accountID}) => clearChatMemberError(reportID, accountID)}
                shouldShowTextInput={hasSearch}
                searchInputOptions={{
                    label: translate('common.search'),
                    value: searchText,
                    onChangeText: updateUserSearchPhrase,
                    headerMessage: rows.length === 0 ? translate('common.noResultsFound') : '',
                }}
                addBottomSafeAreaPadding
            />
        </ScreenWrapper>
    );
}

export default withSharedReport(MembersPage);
