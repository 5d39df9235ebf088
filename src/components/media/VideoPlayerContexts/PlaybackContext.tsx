import {createContext, use, useState} from 'react';
import type {ReactNode, RefObject} from 'react';

interface PlayerStatus {
    /** From 0 to 1. */
    volume?: number;
    isMuted?: boolean;
    /** The playback speed. */
    rate?: number;
    shouldPlay?: boolean;
}

/** A video on the page, for those who steer it from elsewhere. */
export interface VideoPlayerHandle {
    setStatusAsync: (status: PlayerStatus) => Promise<void>;
}

interface PlaybackContextValue {
    currentVideoPlayerRef: RefObject<VideoPlayerHandle | null>;
    /** Where the video stands that plays, or played last. */
    originalParent: HTMLElement | null;
    /** Makes a video the one that plays. The one before it pauses. */
    setCurrentPlayer: (player: VideoPlayerHandle, parent: HTMLElement | null) => void;
    /** Forgets a video that is going away. */
    releasePlayer: (player: VideoPlayerHandle) => void;
}

const VideoPlaybackContext = createContext<PlaybackContextValue | null>(null);

export function usePlaybackContext() {
    const value = use(VideoPlaybackContext);
    if (!value) {
        throw new Error('usePlaybackContext must be used within a PlaybackContextProvider');
    }
    return value;
}

/** Sees to it that only one video plays at a time. */
export function PlaybackContextProvider({children}: {children: ReactNode}) {
    const [currentVideoPlayerRef] = useState<RefObject<VideoPlayerHandle | null>>(() => ({current: null}));
    const [originalParent, setOriginalParent] = useState<HTMLElement | null>(null);
    const [actions] = useState(() => ({
        setCurrentPlayer: (player: VideoPlayerHandle, parent: HTMLElement | null) => {
            if (currentVideoPlayerRef.current !== player) {
                void currentVideoPlayerRef.current?.setStatusAsync({shouldPlay: false});
                currentVideoPlayerRef.current = player;
                setOriginalParent(parent);
            }
        },
        releasePlayer: (player: VideoPlayerHandle) => {
            if (currentVideoPlayerRef.current === player) {
                currentVideoPlayerRef.current = null;
                setOriginalParent(null);
            }
        },
    }));
    return <VideoPlaybackContext value={{currentVideoPlayerRef, originalParent, ...actions}}>{children}</VideoPlaybackContext>;
}
