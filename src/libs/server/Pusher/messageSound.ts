/*
 * Chooses and plays a sound for messages that arrive in the report on screen. Calls gather in a
 * debounce; when it fires, the last batch passed in goes through the checks for focus, report and
 * muting, and only then is a sound picked from its entries. Silence is a normal outcome at each of
 * these steps.
 */
import {debounce} from 'es-toolkit';
import {isRecord} from '@lodex/values';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {getClientParts} from '@src/libs/server/clientParts';
import {getCurrentUserEmail} from '@src/libs/server/Network/NetworkStore';
import {playSound} from '@src/libs/platform/Sound';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

export type MessageSound = 'success' | 'attention' | 'receive';

const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** The sound of one message, if it has one. */
function getSound(message: Record<string, unknown>): MessageSound | undefined {
    // Content that is no string can't match a mention, but the field still counts as present at
    // the end and gives 'receive'.
    const html = typeof message.html === 'string' ? message.html : '';
    if ('IOUDetails' in message) {
        return 'success';
    }
    const isMention = html.includes(`<mention-user>@${getCurrentUserEmail()}</mention-user>`) || html.includes('<mention-here>');
    // Comes before the check of `IOUReportID`, so a message with both `IOUTransactionID` and
    // `IOUReportID` gives 'attention'.
    if (isMention || 'taskReportID' in message || 'IOUTransactionID' in message) {
        return 'attention';
    }
    if ('IOUReportID' in message) {
        return 'success';
    }
    return 'html' in message ? 'receive' : undefined;
}

/** The sound of a batch of new entries: that of the first one that has any. */
function chooseSound(updates: readonly LodexUpdate[]): MessageSound | undefined {
    // A value maps entry IDs to entries, as in `{8: {...}}`: the IDs fall away, and so does
    // whatever is not a record.
    const actions = updates.flatMap(({value}) => (isRecord(value) ? Object.values(value) : [])).filter(isRecord);
    // A completed task anywhere in the batch wins, even over a mention in an earlier entry.
    if (actions.some(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.TASK_COMPLETED)) {
        return 'success';
    }
    for (const {originalMessage} of actions) {
        const sound = isRecord(originalMessage) ? getSound(originalMessage) : undefined;
        if (sound) {
            return sound;
        }
    }
    return undefined;
}

async function play(updates: readonly LodexUpdate[]) {
    const {getTopmostReportID, isChannelMuted} = getClientParts();
    const messages = updates.filter(({key}) => key?.includes(REPORT_ACTIONS));
    const shownReportID = document.visibilityState === 'visible' && document.hasFocus() ? getTopmostReportID() : undefined;
    // The report's ID is what follows the first underscore: `reportActions_7` gives `7`.
    if (!shownReportID || !messages.some(({key}) => key.slice(key.indexOf('_') + 1) === shownReportID)) {
        return;
    }
    if (await isChannelMuted(shownReportID)) {
        return;
    }
    const sound = chooseSound(messages);
    if (sound) {
        await playSound(sound);
    }
}

/** Lets the user hear new messages in the report on screen: once for each burst. */
export const playSoundForMessage = debounce((updates: readonly LodexUpdate[]) => {
    // The debounce hands no promise back to its callers, so a rejection has to be caught here.
    play(updates).catch((error: unknown) =>
        Log.client(
            `Unexpected error occurred while parsing the data to play a sound: ${error instanceof Error ? error.message : String(error)}`,
        ),
    );
}, CONST.TIMING.PLAY_SOUND_MESSAGE_DEBOUNCE_TIME);
