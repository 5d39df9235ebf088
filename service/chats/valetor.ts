import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LODEX_METHOD, REALTIME_CHANNEL_PREFIX, PUSHER_REPORT_EVENT} from '@src/constants/wire';
import {addAction, comment, messageOf} from './chats';
import {valetorChatOf} from './newcomers';
import {fieldsAt, textOf} from '../store/records';
import {hasRoomFor} from '../store/Vault';
import {ANSWERS, OTHER_ANSWER} from '../seed/answers';
import type {Service} from '../Service';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

function answerTo(question: string): string {
    return ANSWERS.find(({words}) => words.test(question))?.answer ?? OTHER_ANSWER;
}

/** The support agent reads what people write in their chat with it, types for a moment, and answers. Gives a function that ends this. */
export function startValetor({world, realtime}: Service, delay: number): () => void {
    const {VALETOR} = CONST.ACCOUNT_ID;
    const timers = new Set<NodeJS.Timeout>();
    const later = (wait: number, work: () => void) => {
        const timer = setTimeout(() => {
            timers.delete(timer);
            work();
        }, wait);
        timers.add(timer);
    };
    const answered = new Set<string>();

    world.onUpdate((accountID, {data}) => {
        // A message in a large room comes by once for everybody in it; only who has written it may have asked something
        const isAuthor = data.some(({value}) =>
            Object.values(fieldsAt(value)).some((action) => Number(fieldsAt(action).actorAccountID) === accountID),
        );
        const reportID = isAuthor ? valetorChatOf(world, accountID) : undefined;
        const actions = data
            // A chat that comes whole brings what was answered long ago
            .filter(({key, lodexMethod}) => key === `${REPORT_ACTIONS}${reportID}` && lodexMethod === LODEX_METHOD.MERGE)
            .flatMap(({value}) => Object.entries(fieldsAt(value)));
        for (const [actionID, action] of actions) {
            const {actorAccountID, created, isAttachmentWithText} = fieldsAt(action);
            if (!reportID || Number(actorAccountID) !== accountID || !created || answered.has(actionID) || !messageOf(action).html) {
                continue;
            }
            answered.add(actionID);
            const text = textOf(messageOf(action).text);
            // The name of a file that comes with words stands in the last line, and asks nothing
            const question = isAttachmentWithText ? text.replace(/.*$/, CONST.ATTACHMENT_MESSAGE_TEXT) : text;
            later(delay / 3, () => {
                void realtime.send(`${REALTIME_CHANNEL_PREFIX.REPORT}${reportID}`, PUSHER_REPORT_EVENT.USER_IS_TYPING, {[VALETOR]: true});
            });
            const answer = () => {
                // With its author's account the question may have gone into another chat
                const placeID = world.index.reportOfAction.get(actionID) ?? reportID;
                const write = () =>
                    world.change((change) => addAction(world, change, placeID, comment(world, VALETOR, answerTo(question))));
                if (!hasRoomFor(write)) {
                    later(delay, answer);
                }
            };
            later(delay, answer);
        }
    });
    return () => {
        for (const timer of timers) {
            clearTimeout(timer);
        }
    };
}
