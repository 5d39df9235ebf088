/*
 * Checks the video contexts together, with mock players that only record the status they are sent.
 * The first test follows one volume from a player to the next, and the second reads the menu for
 * two kinds of source and picks a speed. Changes that redraw run within act, and result.current is
 * read anew after them.
 */
import {act, renderHook} from '@testing-library/react';
import type {ReactNode} from 'react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {
    PlaybackContextProvider,
    usePlaybackContext,
    useVideoPopoverMenuContext,
    useVolumeContext,
    VideoPopoverMenuContextProvider,
    VolumeContextProvider,
} from '.';
import type {VideoPlayerHandle} from '.';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

/**
 * The volume provider calls usePlaybackContext, which throws unless the playback provider stands
 * around it, so this order matters.
 */
function wrapper({children}: {children: ReactNode}) {
    return (
        <LocaleContextProvider>
            <PlaybackContextProvider>
                <VolumeContextProvider>
                    <VideoPopoverMenuContextProvider>{children}</VideoPopoverMenuContextProvider>
                </VolumeContextProvider>
            </PlaybackContextProvider>
        </LocaleContextProvider>
    );
}

const createPlayer = () => ({setStatusAsync: vi.fn<VideoPlayerHandle['setStatusAsync']>(async () => {})});

test('one video plays at a time, and all have one volume', () => {
    const {result} = renderHook(() => ({playback: usePlaybackContext(), sound: useVolumeContext()}), {wrapper});
    // The volume context's value is made once, so this copy stays good through later renders.
    const {sound} = result.current;
    sound.updateVolume(0.5);
    expect(sound.volume.get(), 'without a video there is nothing to set').toBe(0);

    const [first, second] = [createPlayer(), createPlayer()];
    act(() => result.current.playback.setCurrentPlayer(first, document.createElement('div')));
    // The volume starts at 0, so this first toggle unmutes, to the initial last volume of 1.
    sound.toggleMute();
    expect(sound.volume.get()).toBe(1);
    sound.updateVolume(0.6);
    sound.toggleMute();
    expect(first.setStatusAsync).toHaveBeenLastCalledWith({volume: 0, isMuted: true});
    sound.toggleMute();
    expect(sound.volume.get()).toBe(0.6);

    // The new parent element is what sets off the volume effect, so each player gets a div of its
    // own.
    act(() => result.current.playback.setCurrentPlayer(second, document.createElement('div')));
    expect(first.setStatusAsync).toHaveBeenLastCalledWith({shouldPlay: false});
    expect(second.setStatusAsync).toHaveBeenLastCalledWith({volume: 0.6, isMuted: false});
});

test('the menu saves only what is on the service, and sets the speed', () => {
    const {result} = renderHook(useVideoPopoverMenuContext, {wrapper});
    const getTexts = () => result.current.menuItems.map(({text}) => text);
    act(() => result.current.setSource('https://x.example/a.mp4'));
    expect(getTexts()).toEqual(['Download', 'Playback speed']);
    // A blob address counts as a local file, so the download goes and the speeds move to index 0,
    // where the lines below look for them.
    act(() => result.current.setSource('blob:a'));
    expect(getTexts()).toEqual(['Playback speed']);

    const player = createPlayer();
    result.current.videoPopoverMenuPlayerRef.current = player;
    // The eighth speed on the list is expected to be 2.
    act(() => result.current.menuItems[0]?.subMenuItems?.[7]?.onSelected?.());
    expect(player.setStatusAsync).toHaveBeenCalledWith({rate: 2});
    expect(result.current.menuItems[0]?.subMenuItems?.find(({isSelected}) => isSelected)?.text).toBe('2');
});
