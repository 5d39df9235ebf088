import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {getEmailDomain, getPhoneNumberWithoutSpecialChars, SERVICE_LOGINS} from '@src/libs/people/LoginUtils';
import {resolveDisplayNameOrFallback} from '@src/libs/people/PersonalDetailsUtils';
import {getMatchRanking, MATCH_RANK, optionsOrderBy} from '@src/libs/reports/OptionListUtils';
import {getPolicy, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import {
    compareNames,
    getCurrentUserAccountID,
    getCurrentUserPrivateDomain,
    getPersonalDetailsList,
    getReport,
    getReportsOfPolicy,
    isChatRoom,
} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Suggestion, SuggestionSet} from './types';

const {HERE_TEXT, MAX_AMOUNT_OF_SUGGESTIONS} = CONST.AUTO_COMPLETE_SUGGESTER;

/**
 * A first and a last name may be typed, so one space is part of the piece. A number may have more of them. Japanese input methods type a wide
 * sign and a wide space. Where no blanks part the words, all that follows a mention would else be looked for in every name.
 */
const TYPED_PERSON = /(?<![\p{Cased}\p{N}@./-])[@＠]([^\s@/:]{0,99}(?:[ \u3000][\p{L}\p{N}][^\s@/:]{0,99}|(?: \d[\d-]*)+)?)$/u;
/** What is shorter is mostly a time or an amount. */
const TYPED_NUMBER = /^[+(]?\d[\d ()-]{5,}$/;
const TYPED_ROOM = /(?<![\p{Cased}\p{N}&#/@-])[#＃]([\p{Ll}\d-]*)$/u;

/** How somebody is mentioned: colleagues by the first half of their address. */
function getMention(login: string, ownDomain: string): string {
    const isColleague = !!ownDomain && getEmailDomain(login) === ownDomain;
    return `@${isColleague ? (login.split('@')[0] ?? login) : Str.removeSMSDomain(login)}`;
}

function getRank({displayName = '', firstName, lastName, login = ''}: PersonalDetails, prefix: string): number {
    // Some names are written without a blank, and typed with one or by their second half
    const parts = [displayName, lastName, firstName].filter(Boolean).join(' ');
    const nameRank = Math.max(getMatchRanking(displayName, prefix), getMatchRanking(parts, prefix));
    const isPhone = Str.isSMSLogin(login);
    // Many countries write a 0 in the place of their code
    const typedLogin = isPhone && TYPED_NUMBER.test(prefix) ? getPhoneNumberWithoutSpecialChars(prefix).replace(/^0+/, '') : prefix;
    const loginRank = getMatchRanking(Str.removeSMSDomain(login), typedLogin);
    // A number is shown, and so typed, without the code of the reader's own country
    const leastLoginRank = isPhone ? MATCH_RANK.CONTAINS : MATCH_RANK.STARTS_WITH;
    return Math.max(nameRank >= MATCH_RANK.WORD_STARTS_WITH ? nameRank : 0, loginRank >= leastLoginRank ? loginRank : 0);
}

/** People whose name or login begins like this: first those of the chat, then those of its workspace. */
function findPeople(prefix: string, reportID: string | undefined, policyID: string | undefined): Suggestion[] {
    const ownAccountID = getCurrentUserAccountID();
    const ownDomain = getCurrentUserPrivateDomain();
    const participants = getReport(reportID)?.participants ?? {};
    const colleagues = getPolicy(policyID)?.employeeList ?? {};
    const people = Object.values(getPersonalDetailsList()).flatMap((person) => {
        if (!person?.login || person.accountID === ownAccountID || SERVICE_LOGINS.has(person.login)) {
            return [];
        }
        const rank = prefix ? getRank(person, prefix) : 1;
        const closeness = person.accountID in participants ? 2 : Number(person.login in colleagues);
        return rank ? [{person, login: person.login, name: person.displayName || person.login, rank, closeness}] : [];
    });
    const [firstWord = '', secondWord] = prefix.split(' ');
    if (secondWord && people.some(({login}) => getMention(login, ownDomain) === `@${firstWord}`)) {
        // The mention is complete, and the sentence goes on
        return [];
    }
    // Few of perhaps thousands are shown: sorting all of them would hold the keys up
    const getPlace = ({closeness, rank, name}: (typeof people)[number]) => `${9 - closeness}${9 - rank}${name.toLowerCase()}`;
    return optionsOrderBy(people, getPlace, MAX_AMOUNT_OF_SUGGESTIONS, undefined, true).map(({person, login, name}) => {
        const [text, shownLogin] = [resolveDisplayNameOrFallback(person), formatPhoneNumber(login)];
        return {
            key: String(person.accountID),
            text,
            alternateText: shownLogin === text ? undefined : shownLogin,
            insertion: getMention(login, ownDomain),
            avatar: {source: person.avatarThumbnail || person.avatar, avatarID: person.accountID, name},
        };
    });
}

function findRooms(prefix: string, policyID: string | undefined, reports: readonly Report[] | undefined): Suggestion[] {
    if (!policyID || !isPaidGroupPolicy(getPolicy(policyID))) {
        return [];
    }
    const getRoomRank = (name: string) => getMatchRanking(name.slice(1), prefix);
    return (reports ?? getReportsOfPolicy(policyID))
        .flatMap((room) => (isChatRoom(room) && room.reportName?.startsWith('#') ? {id: room.reportID, name: room.reportName} : []))
        .filter(({name}) => getRoomRank(name) >= MATCH_RANK.CONTAINS)
        .toSorted((a, b) => getRoomRank(b.name) - getRoomRank(a.name) || compareNames(a.name, b.name))
        .slice(0, MAX_AMOUNT_OF_SUGGESTIONS)
        .map(({id, name}) => ({key: id, text: name, insertion: name, avatar: {avatarID: id, name}}));
}

/** What there is of a room's name before the caret. */
export const getTypedRoom = (textBeforeCaret: string) => TYPED_ROOM.exec(textBeforeCaret)?.[1];

/** The people after an "@" before the caret, or the workspace's rooms after a "#". */
export function findMentions(
    textBeforeCaret: string,
    reportID?: string,
    policyID?: string,
    reports?: readonly Report[],
): SuggestionSet | undefined {
    const person = TYPED_PERSON.exec(textBeforeCaret);
    if (person) {
        const prefix = (person[1] ?? '').replace('\u3000', ' ');
        const everybody: Suggestion = {
            key: HERE_TEXT,
            text: HERE_TEXT,
            alternateText: translateLocal('mentionSuggestions.hereAlternateText'),
            insertion: HERE_TEXT,
        };
        const isHere = HERE_TEXT.startsWith(`@${prefix.toLowerCase()}`);
        return {start: person.index, prefix, items: [...(isHere ? [everybody] : []), ...findPeople(prefix, reportID, policyID)]};
    }
    const room = TYPED_ROOM.exec(textBeforeCaret);
    return room ? {start: room.index, prefix: room[1] ?? '', items: findRooms(room[1] ?? '', policyID, reports)} : undefined;
}
