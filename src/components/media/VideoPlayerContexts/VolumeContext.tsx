/*
 * Holds one volume for whichever video is current and hands it on when another takes over. The
 * numbers live in closures made once, so a new volume redraws nobody and the context value stays
 * the same object. Both the toggle and the effect work through updateVolume, which needs a current
 * player.
 */
import {createContext, use, useEffect, useState} from 'react';
import type {ReactNode} from 'react';
import {usePlaybackContext} from './PlaybackContext';

/** A value that is read when it is needed: setting it draws nothing anew. */
interface SharedValue {
    get: () => number;
    set: (value: number) => void;
}

interface VolumeContextValue {
    /** From 0 to 1. Nothing makes a noise until somebody turns the sound on. */
    volume: SharedValue;
    lastNonZeroVolume: SharedValue;
    updateVolume: (volume: number) => void;
    toggleMute: () => void;
}

const VolumeContext = createContext<VolumeContextValue | null>(null);

export function useVolumeContext() {
    const value = use(VolumeContext);
    if (!value) {
        throw new Error('useVolumeContext must be used within a VolumeContextProvider');
    }
    return value;
}

function createSharedValue(value: number): SharedValue {
    let current = value;
    return {
        get: () => current,
        set: (next) => {
            current = next;
        },
    };
}

/** One volume for all videos. */
export function VolumeContextProvider({children}: {children: ReactNode}) {
    const {currentVideoPlayerRef, originalParent} = usePlaybackContext();
    const [value] = useState((): VolumeContextValue => {
        const volume = createSharedValue(0);
        const lastNonZeroVolume = createSharedValue(1);
        const updateVolume = (next: number) => {
            const player = currentVideoPlayerRef.current;
            // Without a current video the number is dropped, not kept for the next one.
            if (player) {
                void player.setStatusAsync({volume: next, isMuted: next === 0});
                volume.set(next);
            }
        };
        // From 0.6 the first call stores 0.6 and sets 0, and the second brings 0.6 back. Before
        // any mute the stored value is 1, so the first unmute is at full volume.
        const toggleMute = () => {
            if (volume.get() === 0) {
                updateVolume(lastNonZeroVolume.get());
                return;
            }
            lastNonZeroVolume.set(volume.get());
            updateVolume(0);
        };
        return {volume, lastNonZeroVolume, updateVolume, toggleMute};
    });
    // A newly current player doesn't know the shared volume yet, so it is sent again.
    useEffect(() => {
        if (originalParent) {
            value.updateVolume(value.volume.get());
        }
    }, [originalParent, value]);
    return <VolumeContext value={value}>{children}</VolumeContext>;
}
