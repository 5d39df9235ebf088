/*
 * Lets the user pick people for an expense: the accountant to share it with, or those who
 * attended. The accountant goes straight into the draft, and the flow moves on from there.
 * Attendees are gathered in local state first, and reach the draft or the expense through the
 * step's save when the user confirms. Their rows come from three sources, the chosen, the recent
 * and the contacts, which are kept apart by key so that nobody is offered twice.
 */
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ChoiceListItem, EmptySelectionListContent} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {PersonList} from '@src/components/people/PersonList';
import {findOptions} from '@src/components/search/filters/findOptions';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useUnreadableReceiptRestart} from '@src/hooks/expenses/useUnreadableReceiptRestart';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {createDraftWorkspaceAndNavigateToConfirmationScreen, setDraftAccountant, setDraftAttendees} from '@src/libs/actions/expenses/draft';
import {updateExpenseAttendees} from '@src/libs/actions/expenses/edit';
import {getAttendees} from '@src/libs/expenses/TransactionUtils';
import {addSMSDomainIfPhoneNumber, getOwnCountryCode} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {getPhoneLogin, isPhoneShaped, validateNumber} from '@src/libs/people/LoginUtils';
import {getAttendeeKey, getAttendeeOption, getFilteredRecentAttendees} from '@src/libs/reports/OptionListUtils';
import type {PersonRow} from '@src/libs/reports/OptionListUtils';
import {getActiveAdminWorkspaces} from '@src/libs/workspaces/PolicyUtils';
import type {Attendee} from '@src/types/lodex/expenses/Transaction';
import {defineStep} from '../defineStep';
import type {StepBodyProps} from '../useStep';

function AccountantStep({step: {params}}: StepBodyProps) {
    const {action, iouType, transactionID, reportID} = params;
    const {email = ''} = useCurrentUserPersonalDetails();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    // An accountant becomes an admin
    const unlessRestricted = useUnlessRestricted();
    // The accountant is stored before either way forward, so the next page finds it in the draft.
    // Somebody who administers an active workspace goes on to choose among the participants, with
    // this page as the address to come back to. Anybody else gets a draft workspace and goes on to
    // the confirmation.
    const choose = ({accountID, login}: PersonRow) => {
        setDraftAccountant(transactionID, {accountID, login});
        if (getActiveAdminWorkspaces(policies, email).length > 0) {
            Navigation.navigate(
                ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(action, iouType, transactionID, reportID, Navigation.getActiveRoute()),
            );
        } else {
            void createDraftWorkspaceAndNavigateToConfirmationScreen(introSelected, transactionID, action);
        }
    };
    // unlessRestricted returns a handler, hence the second pair of parentheses that runs it at
    // once. The user's own login is left out of the list.
    return (
        <PersonList
            excludedLogins={[email]}
            onSelect={(person) => unlessRestricted(() => choose(person))()}
            emptyContent={<EmptySelectionListContent contentType={iouType} />}
        />
    );
}

function AttendeesStep({step: {expense, params, policy, goBack, save}}: StepBodyProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const [recentAttendees = []] = useLodex(LODEXKEYS.NVP_RECENT_ATTENDEES);
    const {searchTerm, setSearchTerm, people, newcomers} = usePeopleSearch();
    // Kept from the first render, so that finish compares with the list as it was when the page
    // opened, even if the expense changes meanwhile.
    const [before] = useState(() => consult(() => getAttendees(expense)));
    const [attendees, setAttendees] = useState(before);
    useUnreadableReceiptRestart(expense, params.reportID, params.iouType, params.action);

    // Attendees are compared by key throughout, because their objects are built anew on each
    // render and wouldn't be equal by identity.
    const chosenKeys = new Set(attendees.map(getAttendeeKey));
    const toRow = (attendee: Attendee) => consult(() => getAttendeeOption(attendee, personalDetails));
    const offer = (some: readonly Attendee[]) => some.filter((attendee) => !chosenKeys.has(getAttendeeKey(attendee))).map(toRow);
    // When both lines of a row are the same, the person has no name of their own to show, and the
    // completed login serves as the display name.
    const fromPerson = ({login, text, alternateText, accountID}: PersonRow): Attendee => {
        const email = addSMSDomainIfPhoneNumber(login);
        // Others may read a number with its country
        return {email, displayName: text === alternateText ? email : text, accountID};
    };
    const name = searchTerm.trim();
    // A number may be typed without its country
    const login = consult(() => (isPhoneShaped(name) && validateNumber(getPhoneLogin(name, getOwnCountryCode()))) || name);
    const find = (rows: Array<ReturnType<typeof toRow>>) => findOptions(rows, login, ({text, attendee}) => [text, attendee.email]);
    const chosen = find(attendees.map((attendee) => ({...toRow(attendee), isSelected: true})));
    const recent = find(consult(() => getFilteredRecentAttendees(personalDetails, attendees, recentAttendees)));
    // Recent attendees come before contacts, and a contact whose login is already among them is
    // dropped. The recents here are those that match the search.
    const recentKeys = new Set(recent.map(({keyForList}) => keyForList));
    const contacts = offer(people.filter((person) => !recentKeys.has(person.login)).map(fromPerson));
    // Ignores case, so typing "ana" counts as listed when a row has the key "Ana". No guest is
    // offered then.
    const isListed = [...chosen, ...recent, ...contacts].some(({keyForList}) => keyForList.toLowerCase() === login.toLowerCase());
    // If the search finds no newcomer, the typed text itself becomes a guest with a name and no
    // email. The missing email is what marks the row as a new name below.
    const guests = newcomers.length > 0 ? newcomers.map(fromPerson) : [{displayName: name}];

    const toggle = (attendee: Attendee) => {
        setAttendees(
            chosenKeys.has(getAttendeeKey(attendee))
                ? attendees.filter((other) => getAttendeeKey(other) !== getAttendeeKey(attendee))
                : [...attendees, attendee],
        );
        // Emptying the search brings back the full list, with the chosen people on top.
        setSearchTerm('');
    };
    const finish = () => {
        // Order doesn't count as a change. Going from A and B to B and A just goes back; going to
        // A and C has the same length but lacks B, so it is saved. An empty list is not saved, and
        // the button is disabled for it as well.
        if (attendees.length === before.length && before.every((attendee) => chosenKeys.has(getAttendeeKey(attendee)))) {
            goBack();
        } else if (attendees.length > 0) {
            save(
                {attendees},
                {
                    toDraft: (id) => setDraftAttendees(id, attendees),
                    toExpense: (...ids) => updateExpenseAttendees(...ids, attendees, policy),
                },
            );
        }
    };
    // Without a search the chosen people come first and can be taken out. During one they move
    // below the matches and are disabled. Sections without rows are dropped, so no title stands
    // over nothing.
    return (
        <>
            {attendees.length === 0 && (
                <View style={[styles.ph5, styles.pb2]}>
                    <FormHelpMessage isAnswer message={translate('iou.error.atLeastOneAttendee')} />
                </View>
            )}
            <SelectionListWithSections
                canSelectMultiple
                sections={[
                    {data: name ? [] : chosen},
                    {title: translate('common.recents'), data: recent},
                    {title: translate('common.contacts'), data: contacts},
                    // Before the guest of that name, so that Enter neither adds one nor takes anybody out
                    {data: name ? chosen.map((row) => ({...row, isDisabled: true})) : []},
                    {data: (name && !isListed ? offer(guests) : []).map((row) => ({...row, isNewName: !row.attendee.email}))},
                ].filter(({data}) => data.length > 0)}
                ListItem={ChoiceListItem}
                textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
                textInputValue={searchTerm}
                onChangeText={setSearchTerm}
                listEmptyContent={!name && <EmptySelectionListContent contentType={params.iouType} />}
                onSelectRow={({attendee}) => toggle(attendee)}
                showConfirmButton
                isConfirmButtonDisabled={attendees.length === 0}
                confirmButtonText={translate('common.save')}
                onConfirm={finish}
            />
        </>
    );
}

export const IOURequestStepAccountant = defineStep('iou.whoIsYourAccountant', AccountantStep);
export const IOURequestStepAttendees = defineStep('iou.attendees', AttendeesStep);
