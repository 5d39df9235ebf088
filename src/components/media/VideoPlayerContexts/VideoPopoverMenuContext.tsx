/*
 * Keeps one menu state for all videos under the provider: the player to steer, the address of its
 * video and the chosen speed. The player sits in a ref, so putting another one there redraws
 * nothing, while source and speed are React state and redraw their readers. The ref has to be
 * filled before a speed is picked, or no player hears of it.
 */
import {createContext, useState} from 'react';
import type {ReactNode, RefObject} from 'react';
import type CONST from '@src/constants/CONST';
import type {VideoPlayerHandle} from './PlaybackContext';

export type PlaybackSpeed = (typeof CONST.VIDEO_PLAYER.PLAYBACK_SPEEDS)[number];

interface VideoPopoverMenuContextValue {
    /** The video whose menu is open. */
    videoPopoverMenuPlayerRef: RefObject<VideoPlayerHandle | null>;
    /** Where that video is. */
    source: string;
    setSource: (source: string) => void;
    currentPlaybackSpeed: PlaybackSpeed;
    /**
     * Changes the remembered speed alone, without telling a player.
     */
    setCurrentPlaybackSpeed: (speed: PlaybackSpeed) => void;
    updatePlaybackSpeed: (speed: PlaybackSpeed) => void;
}

export const VideoPopoverMenuContext = createContext<VideoPopoverMenuContextValue | null>(null);

/** Remembers whose menu is open, and how fast videos play. */
export function VideoPopoverMenuContextProvider({children}: {children: ReactNode}) {
    const [source, setSource] = useState('');
    const [currentPlaybackSpeed, setCurrentPlaybackSpeed] = useState<PlaybackSpeed>(1);
    const [videoPopoverMenuPlayerRef] = useState<RefObject<VideoPlayerHandle | null>>(() => ({current: null}));
    // Without a player in the ref the speed is still remembered.
    const updatePlaybackSpeed = (speed: PlaybackSpeed) => {
        setCurrentPlaybackSpeed(speed);
        void videoPopoverMenuPlayerRef.current?.setStatusAsync({rate: speed});
    };
    return (
        <VideoPopoverMenuContext
            value={{videoPopoverMenuPlayerRef, source, setSource, currentPlaybackSpeed, setCurrentPlaybackSpeed, updatePlaybackSpeed}}
        >
            {children}
        </VideoPopoverMenuContext>
    );
}
