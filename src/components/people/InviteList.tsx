/*
 * Keeps a list of chosen people beside the search results and hands their account IDs, keyed by
 * login, to onConfirm. usePeopleSearch supplies the term, the known people and the newcomers;
 * those already chosen are taken out of its results and shown in a section of their own. Pressing
 * a row moves it between offered and chosen, with the login as its identity throughout. Choices
 * stay in local state until the confirm button is pressed, which needs at least one invitee.
 */
import {useState} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {usePeopleSearch} from '@src/hooks/people/usePeopleSearch';
import {formatPhoneNumberWithCountryCode} from '@src/libs/formats/LocalePhoneNumber';
import {getPhoneLogin, validateNumber} from '@src/libs/people/LoginUtils';
import {createOption, toPersonRow} from '@src/libs/reports/OptionListUtils';
import type {PersonRow} from '@src/libs/reports/OptionListUtils';
import {getPersonalDetailsList} from '@src/libs/reports/ReportUtils';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import {findOptions} from '@src/components/search/filters/findOptions';

interface InviteListProps {
    /** Who is there already. */
    memberLogins: readonly string[];
    /** Where they are, to say so of somebody who is typed again. */
    placeName?: string;
    /** Who is chosen already, by login. */
    startInvitees?: Record<string, number>;
    confirmButtonText: string;
    /** Gets the account IDs of the chosen people by their logins. */
    onConfirm: (invitees: Record<string, number>) => void;
}

/**
 * Rebuilds a full row from a stored pair, so that an earlier selection can be shown again. Where
 * the details list lacks the account, a minimal entry with the ID and login is put in, so that
 * createOption still has the login to work with.
 */
function toInviteeRow([login, accountID]: [string, number]): PersonRow {
    const people = getPersonalDetailsList();
    return toPersonRow(createOption([accountID], {...people, [accountID]: people[accountID] ?? {accountID, login}}, null));
}

/** Chooses people to bring in: those that the user knows, or anybody by address. */
export function InviteList({memberLogins, placeName, startInvitees = {}, confirmButtonText, onConfirm}: InviteListProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const countryCode = useOwnCountryCode();
    const {searchTerm, setSearchTerm, getMessage, ...found} = usePeopleSearch(memberLogins);
    // startInvitees only seeds the state on the first render; a later change of the prop does not
    // touch the selection.
    const [invitees, setInvitees] = useState<readonly PersonRow[]>(() => consult(() => Object.entries(startInvitees).map(toInviteeRow)));
    const chosenLogins = new Set(invitees.map(({login}) => login));
    // Rows with a blank login are dropped because the login is the key of both the selection and
    // the result: two blank ones would collapse into a single entry.
    const offer = (rows: readonly PersonRow[]) => rows.filter(({login}) => !!login.trim() && !chosenLogins.has(login));
    const people = offer(found.people);
    const newcomers = offer(found.newcomers);
    // The term narrows the chosen rows by name or login too, but only for display. Somebody hidden
    // by it stays in invitees and is still confirmed.
    const chosen = findOptions([...invitees], searchTerm, ({text = '', login}) => [text, login]).map((row) => ({
        ...row,
        isSelected: true,
    }));
    const chosenSection = {data: chosen, shouldShow: chosen.length > 0};
    const offeredSections = [
        {title: translate('common.contacts'), data: people, shouldShow: people.length > 0},
        {data: newcomers, shouldShow: newcomers.length > 0},
    ];
    // Tries the term as a phone number first, completed with the user's country code. If that
    // gives no valid number, the term is compared as text, trimmed and in lower case: " ABC "
    // becomes "abc".
    const typedLogin = validateNumber(getPhoneLogin(searchTerm, countryCode)) || searchTerm.trim().toLowerCase();
    // Compares whole logins, so a partly typed one finds no member and the header falls back to
    // getMessage. The member's side is lowered as well, since the typed text already is.
    const member = memberLogins.find((login) => login.toLowerCase() === typedLogin);
    return (
        <SelectionListWithSections<PersonRow>
            canSelectMultiple
            // Enter after typing takes the first row: somebody new, not somebody who was chosen before
            sections={searchTerm ? [...offeredSections, chosenSection] : [chosenSection, ...offeredSections]}
            ListItem={ChoiceListItem}
            textInputLabel={translate('selectionList.nameEmailOrPhoneNumber')}
            textInputValue={searchTerm}
            onChangeText={setSearchTerm}
            headerMessage={
                member && placeName
                    ? translate('messages.userIsAlreadyMember', {
                          login: formatPhoneNumberWithCountryCode(member, countryCode),
                          name: placeName,
                      })
                    : getMessage(people.length + newcomers.length + chosen.length > 0)
            }
            onSelectRow={(row) => {
                // chosenLogins comes from the invitees of the same render, so the test and the
                // list being changed agree. A chosen login is filtered out, and any other row is
                // added at the end.
                setInvitees(chosenLogins.has(row.login) ? invitees.filter(({login}) => login !== row.login) : [...invitees, row]);
                // Clearing the term brings back the unfiltered list, with the chosen section on
                // top again.
                setSearchTerm('');
            }}
            showConfirmButton
            isConfirmButtonDisabled={invitees.length === 0}
            confirmButtonText={confirmButtonText}
            onConfirm={() => onConfirm(Object.fromEntries(invitees.map(({login, accountID}) => [login, accountID])))}
            addBottomSafeAreaPadding
        />
    );
}
