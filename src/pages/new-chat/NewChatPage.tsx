/*
 * Offers recent chats, contacts and possibly somebody new for a search term, and either opens a
 * chat or collects people. The selection is not local state: it is derived from the stored group
 * draft, and toggle writes it back through saveSelection, so it outlasts a reload and is shared
 * with the confirmation page. While nobody is selected, choosing a row opens a chat at once; after
 * that, rows add or remove people. Confirming opens a chat for one person and leads on to the
 * confirmation page for more.
 */
import {useRef, useState} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import type {SelectionListHandle} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {mergeNewGroupChatDraft, navigateToAndOpenReport} from '@src/libs/actions/reports/ReportChatActions';
import Log from '@src/libs/diagnostics/Log';
import {SERVICE_LOGINS} from '@src/libs/people/LoginUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';
import {
    filterAndOrderOptions,
    formatSectionsFromSearchTerm,
    getHeaderMessage,
    getParticipantsOption,
} from '@src/libs/reports/OptionListUtils';
import type {OptionData} from '@src/libs/reports/OptionListUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import {ReferralProgramCTA} from '@src/components/onboarding/ReferralProgramCTA';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {NewGroupChatDraft} from '@src/types/lodex/people/Profile';
import {useChatOptions} from './useChatOptions';

/** A row of the list, which knows nothing of tooltips that are null. */
type Row = Omit<OptionData, 'tooltipText' | 'keyForList'> & {keyForList: string};

/**
 * The login comes first as key, so a person has the same key whether the row stems from a report,
 * a contact or the draft. An empty login falls through to the option's own key.
 */
const toRow = ({tooltipText: _tooltipText, keyForList, login, ...option}: OptionData): Row => ({
    ...option,
    login,
    keyForList: login || keyForList || '',
});

/** Whoever was chosen: here, or before the page was loaded again. The last look at the group may have taken somebody out. */
function getSelection(draft: NewGroupChatDraft | undefined, people: PersonalDetailsList | undefined): Row[] {
    // The draft holds the user as well, added by saveSelection; here the user is taken out again,
    // so that the length of the selection counts the others alone.
    const ownAccountID = getCurrentUserAccountID();
    return (draft?.participants ?? [])
        .filter(({accountID}) => accountID !== ownAccountID)
        .map((participant) => toRow(getParticipantsOption({...participant, selected: true}, people)));
}

/**
 * Turns the selection into the draft's participants. Choosing Ann stores Ann and the user; taking
 * Ann out again stores an empty list, not a group of the user alone, and the confirmation page
 * treats that as no group.
 */
function saveSelection(selection: readonly Row[]) {
    const people = selection.map(({login, accountID = CONST.DEFAULT_NUMBER_ID}) => ({login, accountID}));
    const user = {login: getCurrentUserEmail(), accountID: getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID};
    mergeNewGroupChatDraft({participants: people.length > 0 ? [...people, user] : []});
}

function AddToGroupButton({option, isTabStop, onPress}: {option: Row; isTabStop: boolean; onPress: () => void}) {
    const theme = useTheme();
    const {translate} = useLocalize();
    // The user's own chat and the service logins get no button, because they can't be gathered
    // into a group; choose refuses the service logins in the same way.
    if (option.isSelfDM || (option.login && SERVICE_LOGINS.has(option.login))) {
        return null;
    }
    // The checkmark removes and the button below adds, yet both call the same onPress: toggle
    // finds out from the selection which one is meant.
    if (option.isSelected) {
        return (
            <PressableWithoutFeedback
                role={CONST.ROLE.CHECKBOX}
                aria-checked
                accessibilityLabel={option.text}
                disabled={option.isDisabled}
                tabIndex={isTabStop ? 0 : -1}
                onPress={onPress}
            >
                <Icon src={icons['checkmark-circle']} fill={theme.iconSuccessFill} />
            </PressableWithoutFeedback>
        );
    }
    return <Button small text={translate('newChatPage.addToGroup')} tabIndex={isTabStop ? 0 : -1} onPress={onPress} />;
}

/** Opens the chat with a person, or gathers people for a group. */
export function NewChatPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const countryCode = useOwnCountryCode();
    // Not debounced: Enter right after the last letter must choose what the list will show, not what it showed
    const [searchTerm, setSearchTerm] = useState('');
    const [draft] = useLodex(LODEXKEYS.NEW_GROUP_CHAT_DRAFT);
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const selection = consult(() => getSelection(draft, personalDetails));
    const list = useRef<SelectionListHandle>(null);
    const options = useChatOptions();
    // Gets the selection too, but the rows for people already chosen are still filtered out below
    // by login.
    const found = consult(() =>
        filterAndOrderOptions(options, searchTerm, countryCode, {
            selectedOptions: selection,
            maxRecentReportsToShow: CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW,
        }),
    );

    const selectedLogins = new Set(selection.map(({login}) => login));
    // Marks by login against the present selection, whatever mark the option carried before.
    const markSelected = (rows: readonly OptionData[]) =>
        rows.map(toRow).map((row) => ({...row, isSelected: selectedLogins.has(row.login)}));
    // Chosen people have a section of their own; without this filter they would stand in the list
    // twice.
    const leaveOutSelected = (rows: readonly OptionData[]) => rows.filter(({login}) => !selectedLogins.has(login));
    // A term of nothing but blanks counts as no search, while "ann " is passed on as typed: trim
    // serves the test alone.
    const chosen = consult(() => formatSectionsFromSearchTerm(searchTerm.trim() && searchTerm, selection, [], [])).section;
    // The user's own chat can't join a group, and Enter would leave the group for it
    const ownChat = selection.length === 0 && found.selfDMChat;
    // The own chat leads the recent ones while nobody is selected, and disappears with the first
    // choice.
    const recent = [...(ownChat ? [ownChat] : []), ...leaveOutSelected(found.recentReports)];
    const people = leaveOutSelected(found.personalDetails);
    const chosenSection = {data: markSelected(chosen.data), shouldShow: chosen.shouldShow};
    const offeredSections = [
        {title: translate('common.recents'), data: markSelected(recent), shouldShow: recent.length > 0},
        {title: translate('common.contacts'), data: markSelected(people), shouldShow: people.length > 0},
        {data: found.userToInvite ? markSelected([found.userToInvite]) : [], shouldShow: !!found.userToInvite},
    ];
    // Somebody to invite is left out here, because getHeaderMessage is told about that separately.
    const hasRows = chosen.shouldShow || recent.length > 0 || people.length > 0;

    const toggle = (option: Row) => {
        // Looked up in the selection instead of trusting the mark on the row, which was set when
        // the row was drawn.
        const isChosen = selection.some(({login}) => login === option.login);
        saveSelection(isChosen ? selection.filter(({login}) => login !== option.login) : [...selection, option]);
        // Adding somebody empties the search for the next name. Removing somebody leaves it, so
        // the list in view stays as it is.
        if (!isChosen) {
            setSearchTerm('');
        }
        // The pressed button has gone, and the next name is typed right after
        if (!canUseTouchScreen()) {
            list.current?.focusTextInput();
        }
    };
    // Called with a row when one is chosen, and without one by confirm. The order of the cases
    // matters: the own chat comes first, then gathering for a group, and what is left opens a chat
    // with one person.
    const choose = (option?: Row) => {
        if (option?.isSelfDM) {
            if (option.reportID) {
                Navigation.dismissModalWithReport({reportID: option.reportID});
            } else {
                Navigation.dismissModal();
            }
            return;
        }
        // Once a group has been begun, a row changes the selection instead of opening a chat. A
        // service login then does nothing.
        if (selection.length > 0 && option) {
            if (!option.login || !SERVICE_LOGINS.has(option.login)) {
                toggle(option);
            }
            return;
        }
        // With a row, its login counts. Without one, exactly one selected person gives the login;
        // for none or for several it stays undefined and ends in the warning below.
        const login = option ? option.login : selection.length === 1 ? selection[0]?.login : undefined;
        if (!login) {
            Log.warn('Tried to create chat with empty login');
            return;
        }
        navigateToAndOpenReport([login]);
    };
    const confirm = () => {
        // Two selected people lead to the confirmation page. One goes through choose without a
        // row, which opens the chat with that person; the label of the confirm button changes at
        // the same number.
        if (selection.length > 1) {
            Navigation.navigate(ROUTES.NEW_CHAT_CONFIRM);
        } else {
            choose();
        }
    };

    return (
        <>
            <SelectionListWithSections<Row>
                ref={list}
                canSelectMultiple={selection.length > 0}
                // Enter after typing takes the first row: somebody new, not somebody who was chosen before
                sections={searchTerm ? [...offeredSections, chosenSection] : [chosenSection, ...offeredSections]}
                ListItem={ChoiceListItem}
                hasRowControls
                textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                headerMessage={consult(() => getHeaderMessage(hasRows, !!found.userToInvite, searchTerm.trim(), countryCode))}
                onSelectRow={choose}
                rightHandSideComponent={(item, isTabStop = false) => (
                    <AddToGroupButton option={item} isTabStop={isTabStop} onPress={() => toggle(item)} />
                )}
                showConfirmButton={selection.length > 0}
                confirmButtonText={translate(selection.length > 1 ? 'common.next' : 'sidebarScreen.fabNewChat')}
                onConfirm={confirm}
                addBottomSafeAreaPadding
            />
            {selection.length === 0 && (
                <ReferralProgramCTA
                    referralContentType={CONST.REFERRAL_PROGRAM.CONTENT_TYPES.START_CHAT}
                    style={[styles.mh5, styles.mt2, styles.mb5]}
                />
            )}
        </>
    );
}
