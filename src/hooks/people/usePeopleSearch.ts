import {useState} from 'react';
import {useOwnCountryCode} from '@src/hooks/formats/useOwnCountryCode';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {filterAndOrderOptions, getHeaderMessage, getValidOptions, toPersonRow} from '@src/libs/reports/OptionListUtils';
import {useRule} from '@src/hooks/useRule';
import {useOptionList} from './useOptionList';

/** Everybody that the user knows, and whoever else is typed in full; without the service's own addresses and the given logins. */
export function usePeopleSearch(excludedLogins: readonly string[] = []) {
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const countryCode = useOwnCountryCode();
    const [searchTerm, setSearchTerm] = useState('');
    const excludeLogins = new Set([...CONST.TALLIVO_EMAILS, ...excludedLogins.map((login) => login.toLowerCase())]);
    const list = useOptionList(personalDetails);
    const consult = useRule();
    const options = consult(() =>
        getValidOptions(list, {
            excludeLogins,
            includeRecentReports: false,
            shouldBoldTitleByDefault: false,
        }),
    );
    const found = consult(() => filterAndOrderOptions(options, searchTerm, countryCode, {excludeLogins}));
    return {
        searchTerm,
        setSearchTerm,
        /** The user, while the search fits them. */
        self: found.currentUserOption,
        people: found.personalDetails.map(toPersonRow),
        newcomers: found.userToInvite ? [toPersonRow(found.userToInvite)] : [],
        /** Says why nothing is shown, if nothing is. */
        getMessage: (hasRows: boolean) => consult(() => getHeaderMessage(hasRows, false, searchTerm.trim(), countryCode)),
    };
}
