/*
 * Narrows prepared rows to those that fit a search and decides whether the typed text may be
 * offered as somebody to invite. `filterAndOrderOptions` normalizes the input, lets
 * `filterOptions` narrow each group of rows word by word, and then puts reports and people in
 * order. The invitation is judged last, against the rows that are left, because any row that may
 * already be the person sought rules it out. A blank search skips the narrowing and shows only
 * chats the user has been in.
 */
import {uniqBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {getReport, hasBeenIn} from '@src/libs/reports/ReportUtils';
import {getUserToInviteOption, readPhoneNumber} from './inviteOptions';
import type {UserToInviteParams} from './inviteOptions';
import {filterArrayByMatch, isSearchStringMatch} from './matching';
import {combineOrderingOfReportsAndPersonalDetails} from './ordering';
import type {OrderConfig} from './ordering';
import type {OptionData, OptionSet} from './types';

/** The dots before an address's "@": people leave them out. */
const LOCAL_PART_DOTS = /\.(?=[^\s@]*@)/g;

const withoutDots = (login = '') => login.replace(LOCAL_PART_DOTS, '');
const unique = (terms: ReadonlyArray<string | undefined>) =>
    [...new Set(terms.filter((term) => term !== undefined && term !== ''))] as string[];

/** What a person is found by. */
export function getPersonalDetailSearchTerms(option: Partial<OptionData>): string[] {
    // Only the first participant counts, as these rows stand for one person.
    const [participant] = option.participantsList ?? [];
    return unique([
        participant?.displayName,
        option.displayName,
        option.text,
        option.login,
        withoutDots(option.login),
        option.phoneNumber,
        option.searchText,
    ]);
}

/** What the user is found by. */
const getCurrentUserSearchTerms = getPersonalDetailSearchTerms;

/** A thread is known by what was said in it, a room by its workspace. */
function getSecondLine(option: OptionData): string | undefined {
    if (option.isThread) {
        return option.alternateText;
    }
    return option.isChatRoom || option.isPolicyExpenseChat ? option.subtitle : undefined;
}

/**
 * The name is also searched without apostrophes and hyphens, so that "ONeil" finds "O'Neil".
 */
const getReportSearchTerms = (option: OptionData) =>
    unique([option.text, option.text?.replace(/['-]/g, ''), option.login, withoutDots(option.login), getSecondLine(option)]);

/** Narrows a list word by word. */
function filterByWords(options: readonly OptionData[], words: readonly string[], getTerms: (option: OptionData) => string[]): OptionData[] {
    // Every word must match, but each may match another term of the row. The words are taken from
    // last to first, so the first word typed has the last pass over the list. The copy leaves the
    // caller's array alone.
    return words.reduceRight<OptionData[]>((left, word) => filterArrayByMatch(left, word, getTerms), [...options]);
}

export function filterReports(reports: readonly OptionData[], searchWords: readonly string[]): OptionData[] {
    return filterByWords(reports, searchWords, getReportSearchTerms);
}

const filterPeople = (people: readonly OptionData[], searchWords: readonly string[]) =>
    filterByWords(people, searchWords, getPersonalDetailSearchTerms);

export interface InviteConfig extends Partial<UserToInviteParams> {
    canInviteUser?: boolean;
    excludeLogins?: ReadonlySet<string>;
}

/** Whether the typed login may be invited: only somebody whom the lists don't hold. */
export function filterUserToInvite(
    options: Omit<OptionSet, 'userToInvite'>,
    searchValue: string,
    countryCode: number = CONST.DEFAULT_COUNTRY_CODE,
    {canInviteUser = true, excludeLogins = new Set(), ...config}: InviteConfig = {},
): OptionData | null {
    const login = searchValue.toLowerCase();
    const ownLogin = options.currentUserOption?.login?.toLowerCase();
    // The own login may be stored with the SMS domain, so a typed number is compared in that form
    // too.
    const isOwn = !!ownLogin && (ownLogin === login || ownLogin === addSMSDomainIfPhoneNumber(searchValue).toLowerCase());
    // "priya@pine.example" is found for "riya@pine.example", and is somebody else
    const isOther = (option: OptionData) => login.includes('@') && option.login !== login && !!option.login?.endsWith(login);
    // The lists must be narrowed already, since one unrelated row would forbid the invitation. If
    // they are empty, `every` is true and nothing stands against it. Text without an "@", such as
    // a name or a number, is stopped by any row that is left.
    if (!canInviteUser || isOwn || ![...options.recentReports, ...options.personalDetails].every(isOther)) {
        return null;
    }
    // `config` is spread last, so whatever it contains takes the place of the values above it.
    return getUserToInviteOption({
        searchValue,
        loginsToExclude: new Set([CONST.EMAIL.NOTIFICATIONS, ...excludeLogins]),
        countryCode,
        ...config,
    });
}

function isSelfDMMatch(selfDM: OptionData, words: readonly string[]): boolean {
    const terms = unique([selfDM.text, selfDM.login, withoutDots(selfDM.login), getSecondLine(selfDM)]);
    // Like the lists, this asks for every word, each in any one of the terms.
    return words.every((word) => terms.some((term) => isSearchStringMatch(word, term)));
}

function filterOptions(options: OptionSet, input: string, countryCode: number, config: InviteConfig): OptionSet {
    const {possible, number} = readPhoneNumber(input, countryCode);
    // A possible phone number is searched in its international form: with country code 1, "(415)
    // 555-2671" becomes "+14155552671". That leaves one word, where the typed form would be split
    // at the blank.
    const searchValue = (possible && number?.e164) || input.toLowerCase();
    const words = searchValue.split(/\s+/);
    const {currentUserOption, selfDMChat} = options;
    // The terms are joined into one text, so the words may be spread over name and login.
    const ownTerms = currentUserOption ? getCurrentUserSearchTerms(currentUserOption).join(' ') : '';
    const filtered = {
        recentReports: filterReports(options.recentReports, words),
        personalDetails: filterPeople(options.personalDetails, words),
        currentUserOption: currentUserOption && words.every((word) => isSearchStringMatch(word, ownTerms)) ? currentUserOption : null,
        workspaceChats: filterByWords(options.workspaceChats ?? [], words, ({text = ''}) => [text]),
        selfDMChat: selfDMChat && isSelfDMMatch(selfDMChat, words) ? selfDMChat : undefined,
    };
    // The narrowed groups are passed on, not `options`, because `filterUserToInvite` takes each
    // row it is given as a possible match.
    return {...filtered, userToInvite: filterUserToInvite(filtered, searchValue, countryCode, config)};
}

/** Whether the user has been in a chat. A list offers others only to whoever searches for them. */
export const isFamiliar = ({reportID}: OptionData) => hasBeenIn(getReport(reportID));

/** What a list offers for a search, in order. */
export function filterAndOrderOptions(
    options: OptionSet,
    searchInput: string,
    countryCode: number = CONST.DEFAULT_COUNTRY_CODE,
    config: OrderConfig & InviteConfig = {},
): OptionSet {
    // The settings are taken apart in two steps: those for the order are named, and what remains
    // goes to the invitation.
    const {maxRecentReportsToShow, preferChatRoomsOverThreads, preferPolicyExpenseChat, preferRecentExpenseReports, ...others} = config;
    const {sortByReportTypeInSearch, ...inviteConfig} = others;
    // An address that is typed in full width, as in "sato＠yado.example", can be invited too
    const trimmed = searchInput.normalize('NFKC').trim();
    // Input of nothing but blanks counts as no search. The groups then stay as they are, except
    // that chats the user has never been in are left out.
    const filtered = trimmed
        ? filterOptions(options, trimmed, countryCode, inviteConfig)
        : {...options, recentReports: options.recentReports.filter(isFamiliar)};
    const ordered = combineOrderingOfReportsAndPersonalDetails(filtered, searchInput, {
        maxRecentReportsToShow,
        preferChatRoomsOverThreads,
        preferPolicyExpenseChat,
        preferRecentExpenseReports,
        sortByReportTypeInSearch,
    });
    // Reports and people are replaced by their ordered versions, while the other groups pass
    // through. Of several people with the same login the first in order stays.
    return {
        ...filtered,
        recentReports: ordered.recentReports,
        personalDetails: uniqBy(ordered.personalDetails, ({login}) => login ?? ''),
    };
}
