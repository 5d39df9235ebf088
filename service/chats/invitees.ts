import {unescapeText} from '@commonkit/escapeText';
import type {Service} from '../Service';
import {fieldsAt, textOf, type Fields} from '../store/records';
import {messageOf} from './chats';

/** The people whom a question is about that asks whether to invite them. */
export const inviteesOf = ({inviteeAccountIDs = []}: Fields) => [inviteeAccountIDs].flat().map(Number);

/** What a question says of the people whom it is about, whom its reader may never have met: without a name they have the login that was typed. */
export function introduce({world, accounts}: Service, readerID: number, people: number[], html: string): Fields {
    const typed = unescapeText(html).toLowerCase();
    const detailsOf = (person: number) => {
        const login = accounts.loginOf(person);
        return {...world.detailsFor(readerID, person), ...(typed.includes(`@${login}`) && {login})};
    };
    return Object.fromEntries(people.map((person) => [person, detailsOf(person)]));
}

/** The same for the questions among the entries that somebody is given. */
export function introduceInvitees(service: Service, readerID: number, entries: Fields[]): Fields {
    const invitees = entries.flatMap(({originalMessage}) => inviteesOf(fieldsAt(originalMessage)));
    const words = invitees.length > 0 ? entries.map((entry) => textOf(messageOf(entry).html)).join(' ') : '';
    return introduce(service, readerID, invitees, words);
}
