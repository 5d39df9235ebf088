/*
 * Plays the client's short sounds, each a list of notes for chime, with their beginnings kept
 * apart. playSound adds to a queue shared by the module, and playNext takes from it and calls
 * itself by timer until it finds the queue empty. The muted flag follows the stored setting and is
 * read when a sound's turn comes, so muting also silences those still waiting.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {getPlatform} from '../device/getPlatform';
import Log from '@src/libs/diagnostics/Log';
import {chime} from './chime';

export const SOUNDS = {
    DONE: 'done',
    SUCCESS: 'success',
    ATTENTION: 'attention',
    RECEIVE: 'receive',
} as const;

type Sound = ValueOf<typeof SOUNDS>;

const [C5, E5, G5, A5, C6] = [523.25, 659.25, 783.99, 880, 1046.5];
const NOTES: Record<Sound, Parameters<typeof chime>[0]> = {
    [SOUNDS.DONE]: [{pitch: G5, start: 0, length: 0.15}],
    [SOUNDS.SUCCESS]: [
        {pitch: C5, start: 0, length: 0.18},
        {pitch: E5, start: 0.09, length: 0.18},
        {pitch: G5, start: 0.18, length: 0.35},
    ],
    [SOUNDS.ATTENTION]: [
        {pitch: A5, start: 0, length: 0.14},
        {pitch: C6, start: 0.13, length: 0.3},
    ],
    [SOUNDS.RECEIVE]: [
        {pitch: E5, start: 0, length: 0.12},
        {pitch: C5, start: 0.08, length: 0.2},
    ],
};

/** Between the beginnings of two sounds, in milliseconds. */
const GAP = 300;

let isMuted = false;
Lodex.connectWithoutView({
    key: LODEXKEYS.NVP_MUTED_PLATFORMS,
    callback: (mutedPlatforms) => {
        isMuted = !!mutedPlatforms?.[getPlatform()];
    },
});

const queue: Array<() => void> = [];
let isWaiting = false;

function playNext() {
    const next = queue.shift();
    // Stays true for one GAP after the last sound: one asked for 100 ms after another began still
    // waits the remaining 200.
    isWaiting = !!next;
    if (next) {
        next();
        setTimeout(playNext, GAP);
    }
}

/** Plays a sound, after those that were asked for before it. The promise is fulfilled when its turn has come. */
export function playSound(sound: Sound): Promise<void> {
    return new Promise((resolve) => {
        queue.push(() => {
            if (!isMuted) {
                // Not awaited, so a failure is only logged and the caller's promise is fulfilled
                // all the same, as it is when muted.
                chime(NOTES[sound]).catch((error: unknown) => Log.alert('[sound] Play error:', {message: String(error)}));
            }
            resolve();
        });
        if (!isWaiting) {
            playNext();
        }
    });
}
