/*
 * Decides whether a typed address or phone number, or somebody from the device's address book, can
 * be invited, and builds the list row for them. Both row builders return null for empty input, the
 * user's own login, a login that is already selected or excluded, and text that is no valid login,
 * unless a plain name is accepted. Otherwise they generate an account ID from the login and mark
 * the row as an optimistic account. Phone numbers are read with a country code, so the same digits
 * can be valid for one country and not for another.
 */
import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {appendCountryCode, getPhoneNumberWithoutSpecialChars} from '@src/libs/people/LoginUtils';
import {generateAccountID} from '@src/libs/people/PersonalDetailsUtils';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';
import {getCurrentUserEmail, getPersonalDetailsList} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {createOption, getPersonIcon} from './createOption';
import type {OptionData} from './types';

/** People whom nobody here knows yet. */

const asLogin = (text: string) => addSMSDomainIfPhoneNumber(text).toLowerCase();

/** Whether a login leads to the user: the default one, or a further one that is proved to be theirs. */
export function isCurrentUser(login: string | undefined): boolean {
    // An empty or undefined login stays falsy and ends as false. The lookup in the login list
    // finds only keys in this form: lower case, with the SMS domain on phone numbers.
    const name = login && asLogin(login);
    return !!name && (name === getCurrentUserEmail().toLowerCase() || !!Lodex.getCached(LODEXKEYS.LOGIN_LIST)?.[name]?.validatedDate);
}

/** What was typed, read as a phone number of a country. */
export const readPhoneNumber = (text: string, countryCode: number) =>
    parsePhoneNumber(appendCountryCode(Str.removeSMSDomain(text), countryCode));

/**
 * Accepts either an email address or a phone number. Whole-domain addresses are no emails here,
 * and one at the SMS domain has to pass as a number, which works because readPhoneNumber strips
 * that domain first.
 */
function isValidLogin(text: string, countryCode: number): boolean {
    const {possible, number} = readPhoneNumber(text, countryCode);
    const isEmail = Str.isValidEmail(text) && !Str.isDomainEmail(text) && !text.endsWith(CONST.SMS.DOMAIN);
    // A possible number is not enough: its input, freed of special characters, must also have the
    // E.164 form.
    return isEmail || (possible && !!number && Str.isValidE164Phone(getPhoneNumberWithoutSpecialChars(number.input)));
}

export interface UserToInviteParams {
    searchValue?: string;
    /**
     * Looked up with the normalized login, so the entries must be lower case and phone numbers
     * must carry the SMS domain.
     */
    loginsToExclude?: ReadonlySet<string>;
    /**
     * Compared with the typed text exactly, so a difference in case counts as another login.
     */
    selectedOptions?: ReadonlyArray<Pick<OptionData, 'login'>>;
    showChatPreviewLine?: boolean;
    /** A name without an address will do, as for guests of a dinner. */
    shouldAcceptName?: boolean;
    countryCode?: number;
}

/** The row that invites the typed address or number; null when it can't be invited. */
export function getUserToInviteOption({
    searchValue = '',
    loginsToExclude = new Set(),
    selectedOptions = [],
    showChatPreviewLine = false,
    shouldAcceptName = false,
    countryCode = CONST.DEFAULT_COUNTRY_CODE,
}: UserToInviteParams): OptionData | null {
    const isLogin = isValidLogin(searchValue, countryCode);
    if (
        !searchValue ||
        isCurrentUser(searchValue) ||
        selectedOptions.some(({login}) => login === searchValue) ||
        (!isLogin && !shouldAcceptName) ||
        loginsToExclude.has(asLogin(searchValue))
    ) {
        return null;
    }
    // The ID comes from the text as typed, not from its normalized form.
    const accountID = generateAccountID(searchValue);
    const person = {accountID, login: searchValue};
    // The new person is put into a copy of the details under the generated ID, so that
    // createOption can find them there while the shared list stays as it is.
    const option = createOption([accountID], {...getPersonalDetailsList(), [accountID]: person}, null, {showChatPreviewLine});
    return {
        ...option,
        isOptimisticAccount: true,
        login: isLogin ? searchValue : '',
        text: option.text || searchValue,
        alternateText: option.alternateText || searchValue,
        icons: [getPersonIcon(person)],
    };
}

interface ContactParams {
    searchValue?: string;
    /**
     * These are lowercased before they are compared, unlike the selected ones, but phone numbers
     * must already carry the SMS domain.
     */
    optionsToExclude?: ReadonlyArray<Pick<OptionData, 'login'>>;
    selectedOptions?: ReadonlyArray<Pick<OptionData, 'login'>>;
    firstName?: string;
    lastName?: string;
    email?: string;
    phone?: string;
    avatar?: string;
    countryCode?: number;
}

/** The row that invites somebody from the device's address book; null when that person can't be invited. @public */
export function getUserToInviteContactOption({
    searchValue = '',
    optionsToExclude = [],
    selectedOptions = [],
    firstName = '',
    lastName = '',
    email = '',
    phone = '',
    avatar = '',
    countryCode = CONST.DEFAULT_COUNTRY_CODE,
}: ContactParams): OptionData | null {
    // The address book's own values win over the typed text. With an email and no phone, the email
    // becomes the login and the typed text is still tried as a number.
    const login = email || searchValue;
    const phoneNumber = phone || searchValue;
    // One valid value is enough, be it the login or the phone number.
    if (
        !login ||
        isCurrentUser(login) ||
        selectedOptions.some((option) => option.login === login) ||
        (!isValidLogin(login, countryCode) && !isValidLogin(phoneNumber, countryCode)) ||
        optionsToExclude.some((option) => option.login?.toLowerCase() === asLogin(login))
    ) {
        return null;
    }
    const accountID = generateAccountID(login);
    // Without a first and last name the login becomes the name, and the row's second line is then
    // left blank so that the login doesn't stand there twice.
    const displayName = Str.joinNames(firstName, lastName) || login;
    const item: PersonalDetails = {
        accountID,
        avatar,
        firstName,
        lastName,
        displayName,
        login,
        pronouns: '',
        phoneNumber: phone,
        validated: true,
    };
    // This row is written out in full and doesn't pass through createOption, so a field that is
    // added to rows there must be set here as well.
    return {
        item,
        text: displayName,
        displayName,
        firstName,
        lastName,
        alternateText: login === displayName ? '' : login,
        login,
        accountID,
        phoneNumber: phone,
        icons: [getPersonIcon(item)],
        participantsList: [item],
        reportID: '',
        keyForList: String(accountID),
        isBold: true,
        isOptimisticAccount: true,
        brickRoadIndicator: null,
        tooltipText: null,
        lastMessageText: '',
        iouReportAmount: 0,
        isSelected: false,
        selected: false,
        isDisabled: false,
        isPolicyExpenseChat: false,
        isMoneyRequestReport: false,
        isExpenseReport: false,
        isThread: false,
        isTaskReport: false,
        isSelfDM: false,
        isChatRoom: false,
        isDefaultRoom: false,
        isInvoiceRoom: false,
        isPinned: false,
        isWaitingOnBankAccount: false,
        isIOUReportOwner: false,
        hasDraftComment: false,
        shouldShowSubscript: false,
    };
}
