import {foldText} from '@commonkit/foldText';
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import {getPhoneNumberWithoutSpecialChars} from '@src/libs/people/LoginUtils';
import {StringUtils} from '@src/libs/text/StringUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import {getPersonalDetailSearchTerms} from './filtering';
import {readPhoneNumber} from './inviteOptions';
import {getParticipantsOption, getPolicyExpenseReportOption} from './participantOptions';
import type {OptionData, OptionList} from './types';

/** What stands below the search field of a list; empty when the list speaks for itself. */
export function getHeaderMessage(
    hasSelectableOptions: boolean,
    hasUserToInvite: boolean,
    searchValue: string,
    countryCode: number = CONST.DEFAULT_COUNTRY_CODE,
    hasMatchedParticipant = false,
): string {
    const isPhone = readPhoneNumber(searchValue, countryCode).possible;
    if (!searchValue || hasSelectableOptions || hasUserToInvite) {
        return '';
    }
    const digits = getPhoneNumberWithoutSpecialChars(searchValue);
    if (digits && CONST.REGEX.DIGITS_AND_PLUS.test(digits) && !isPhone) {
        return translateLocal('messages.errorMessageInvalidPhone');
    }
    const isEmail = Str.isValidEmail(searchValue);
    if (searchValue.includes('@') && !isEmail) {
        return translateLocal('messages.errorMessageInvalidEmail');
    }
    return hasMatchedParticipant && (isEmail || isPhone) ? '' : translateLocal('common.noResultsFound');
}

interface SelectedSection {
    section: {title: undefined; data: OptionData[]; shouldShow: boolean};
}

/** The chosen rows that a search leaves, without those that the lists below show anyway. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function formatSectionsFromSearchTerm(
    searchTerm: string,
    selectedOptions: readonly OptionData[],
    filteredRecentReports: readonly OptionData[],
    filteredPersonalDetails: readonly OptionData[],
    personalDetails: PersonalDetailsList = {},
    shouldGetOptionDetails = false,
    filteredWorkspaceChats: readonly OptionData[] = [],
    reportAttributes?: AttributesByID,
): SelectedSection {
    let data = [...selectedOptions];
    if (searchTerm !== '') {
        // Names hold spaces that don't break, and accents may be left out
        const toPlain = (text: string) => foldText(StringUtils.normalize(text));
        const typed = toPlain(searchTerm);
        const shownElsewhere = new Set(
            [...filteredRecentReports, ...filteredWorkspaceChats, ...filteredPersonalDetails].flatMap(({accountID}) => accountID || []),
        );
        data = data.filter(
            (option) =>
                toPlain(getPersonalDetailSearchTerms(option).join(' ')).includes(typed) && !shownElsewhere.has(option.accountID ?? 0),
        );
    }
    if (shouldGetOptionDetails) {
        data = data.map((option) => {
            const participant = {...option, private_isArchived: undefined};
            return option.isPolicyExpenseChat
                ? getPolicyExpenseReportOption(participant, reportAttributes)
                : getParticipantsOption(participant, personalDetails);
        });
    }
    return {section: {title: undefined, data, shouldShow: data.length > 0}};
}

/** Whether two lists hold the same chats and people in the same order, whatever their rows say. */
export function shallowOptionsListCompare(a: OptionList | undefined, b: OptionList | undefined): boolean {
    return (
        !!a &&
        !!b &&
        a.reports.length === b.reports.length &&
        a.personalDetails.length === b.personalDetails.length &&
        a.reports.every(({reportID}, index) => reportID === b.reports[index]?.reportID) &&
        a.personalDetails.every(({login}, index) => login === b.personalDetails[index]?.login)
    );
}

/** The line under the search box of a list that is not one of people. */
export function getHeaderMessageForNonUserList(hasRows: boolean, searchValue: string): string {
    return searchValue && !hasRows ? translateLocal('common.noResultsFound') : '';
}
