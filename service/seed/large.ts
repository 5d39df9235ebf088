/*
 * Generates a crowd of 2,000 people and 10,000 chats between them and one account. Names, members
 * and texts follow from a position by arithmetic, without chance, so repeated runs differ only in
 * what depends on the clock or on the helpers called. The first chat gets 20,000 messages, the
 * others two each.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Change} from '../store/Change';
import {comment, createdAction, lastMessageFields} from '../chats/chats';
import {databaseTime} from '../store/clock';
import type {Fields} from '../store/records';
import type {World} from '../store/World';

const CHATS = 10_000;
const PEOPLE = 2_000;
const LONG_CHAT_MESSAGES = 20_000;
const MINUTE = 60_000;
const FIRST_ACCOUNT_ID = 600_000;

/** The ID of the chat with the many messages. */
export const LONG_CHAT_ID = '4300000000000000';

const FIRST_NAMES = [
    'Ada',
    'Bela',
    'Carla',
    'Dario',
    'Edda',
    'Fritz',
    'Gina',
    'Hugo',
    'Iris',
    'Jules',
    'Kaja',
    'Leo',
    'Mona',
    'Nils',
    'Olga',
    'Paul',
];
const LAST_NAMES = ['Anders', 'Bruun', 'Castel', 'Dietz', 'Eklund', 'Faber', 'Grau', 'Holm', 'Ivers', 'Jansen', 'Krog', 'Lind', 'Maurer'];
const SENTENCES = [
    'The new samples are on your desk.',
    'Can you look at the quote before noon?',
    'Booked. The receipt is in the report.',
    'I moved the meeting to Thursday, the room was taken.',
    'Thanks!',
    'That is more than we agreed on, let me ask them.',
    'See the <strong>second page</strong>, the total is there.',
];

/**
 * Wraps around at the end of the list: position 7 of seven sentences is the first again. An empty
 * list or a negative position that misses the list throws.
 */
export function pick<Value>(values: Value[], position: number): Value {
    const value = values[position % values.length];
    if (value === undefined) {
        throw new Error('Nothing to pick from');
    }
    return value;
}

/** Somebody of the crowd. */
export function personAt(position: number) {
    // The last name moves on once the 16 first names are used up, so person 17 is Bela Bruun.
    // Names repeat after 16 * 13 = 208 people; the account ID and login stay unique.
    const [firstName, lastName] = [pick(FIRST_NAMES, position), pick(LAST_NAMES, Math.floor(position / FIRST_NAMES.length))];
    return {
        accountID: FIRST_ACCOUNT_ID + position,
        login: `person${position}@crowd.example`,
        firstName,
        lastName,
        displayName: `${firstName} ${lastName}`,
        avatar: '',
    };
}

/** Gives one account as many chats as a busy company has in years. */
export function plantCrowd(world: World, change: Change, accountID: number) {
    const people = Array.from({length: PEOPLE}, (_, position) => personAt(position));
    change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, Object.fromEntries(people.map((person) => [person.accountID, person])));

    const now = Date.now();
    for (let position = 0; position < CHATS; position += 1) {
        const reportID = String(BigInt(LONG_CHAT_ID) + BigInt(position));
        const isPair = position < PEOPLE;
        // The first 2,000 chats pair the account with each person once. Later ones are groups with
        // two to four others, 31 places apart and wrapping at the crowd's end: chat 2,000 has the
        // people at 0, 31, 62 and 93.
        const others = Array.from(
            {length: isPair ? 1 : 2 + (position % 3)},
            (_, step) => FIRST_ACCOUNT_ID + ((position + step * 31) % PEOPLE),
        );
        // Each chat is seven minutes older than the one before, so chat 10 ended 70 minutes ago.
        const newest = now - position * 7 * MINUTE;
        const messages = reportID === LONG_CHAT_ID ? LONG_CHAT_MESSAGES : 2;
        const actions: Record<string, Fields> = {
            [`${reportID}0`]: createdAction(accountID, databaseTime(newest - messages * MINUTE), `${reportID}0`),
        };
        let last: Fields = {};
        for (let step = 1; step <= messages; step += 1) {
            // Every third message is the account's own. Chats of two messages never get that far,
            // so there only others write.
            const author = step % 3 ? pick(others, step) : accountID;
            const created = databaseTime(newest - (messages - step) * MINUTE);
            last = comment(world, author, pick(SENTENCES, position + step * 5), {reportActionID: `${reportID}${step}`, created});
            actions[`${reportID}${step}`] = last;
        }
        // For the unread chats the read time equals that of the last message but one, which leaves
        // just the newest unread. The group's name replaces the default because it is spread after
        // it.
        change.set(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`, {
            reportID,
            type: CONST.REPORT.TYPE.CHAT,
            reportName: 'Chat Report',
            policyID: CONST.POLICY.ID_FAKE,
            ownerAccountID: 0,
            stateNum: 0,
            statusNum: 0,
            participants: Object.fromEntries([accountID, ...others].map((id) => [id, {notificationPreference: 'always'}])),
            ...(isPair ? {} : {chatType: CONST.REPORT.CHAT_TYPE.GROUP, reportName: `Group ${position}`}),
            ...lastMessageFields(last),
            // Every tenth chat has something new.
            lastReadTime: position % 10 ? last.created : databaseTime(newest - MINUTE),
        });
        change.set(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`, actions);
    }
}
