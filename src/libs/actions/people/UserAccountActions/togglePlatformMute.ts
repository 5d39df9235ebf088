/*
 * Works out the next record of muted platforms from the one passed in, and stores it before the
 * service answers.
 */
import {omit} from 'es-toolkit';
import {setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';

/** Switches the sounds of one kind of device off, or on again. */
export function togglePlatformMute(platformToMute: string, mutedPlatforms: Record<string, boolean> = {}) {
    // An absent platform counts as audible: desktop with {web: true} gives true.
    const isMuted = !mutedPlatforms[platformToMute];
    const others = omit(mutedPlatforms, [platformToMute]);
    const changed = isMuted ? {...others, [platformToMute]: true} : others;
    // Set and not merged, since a merge would keep the key that unmuting leaves out. A failure
    // puts the passed record back whole.
    void write(
        WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE,
        {platformToMute, isMuted},
        {
            optimisticData: [setUpdate(LODEXKEYS.NVP_MUTED_PLATFORMS, changed)],
            failureData: [setUpdate(LODEXKEYS.NVP_MUTED_PLATFORMS, mutedPlatforms)],
        },
    );
}
