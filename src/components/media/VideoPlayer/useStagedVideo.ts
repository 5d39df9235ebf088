import {useEffect, useLayoutEffect, useRef, useState} from 'react';
import {usePlaybackContext} from '../VideoPlayerContexts';
import {Video} from './Video';

interface StageOptions {
    /** Takes the video from its message, if it was started there, and gives it back in the end. */
    isBorrowed: boolean;
    /** Lets a larger view take it. */
    isOffered: boolean;
}

/** A video and the place on the page where it stands, unless a larger view has borrowed it. */
export function useStagedVideo(url: string, {isBorrowed, isOffered}: StageOptions) {
    const {releasePlayer} = usePlaybackContext();
    const stage = useRef<HTMLDivElement>(null);
    const [video] = useState(() => (isBorrowed && Video.findOffered(url)) || new Video());

    // An element that is off the page for a moment stops, so it moves before its frame goes
    useLayoutEffect(() => {
        const place = stage.current;
        if (!place) {
            return undefined;
        }
        video.enter(place);
        return () => {
            if (!video.leave(place)) {
                releasePlayer(video);
            }
        };
    }, [video, releasePlayer]);
    useEffect(() => {
        video.load(url);
        if (!isOffered) {
            return undefined;
        }
        video.offer(url);
        return () => video.withdraw(url);
    }, [video, url, isOffered]);

    return {video, stage};
}
