/*
 * Mutes one platform and unmutes it again, with a second one muted throughout to show that it is
 * left alone.
 */
import {expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {togglePlatformMute} from './togglePlatformMute';

it('silences one kind of device and leaves the others as they are', async () => {
    Lodex.init({keys: LODEXKEYS});
    togglePlatformMute('desktop', {web: true});
    await expect.poll(() => Lodex.get(LODEXKEYS.NVP_MUTED_PLATFORMS)).toEqual({web: true, desktop: true});
    // The current record is passed in again, because the function works from its argument and not
    // from the store.
    togglePlatformMute('desktop', {web: true, desktop: true});
    await expect.poll(() => Lodex.get(LODEXKEYS.NVP_MUTED_PLATFORMS)).toEqual({web: true});
});
