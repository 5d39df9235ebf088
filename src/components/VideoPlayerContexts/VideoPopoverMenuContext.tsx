/*
 * Keeps what the popover menu of a video needs and rebuilds its items on each render: a download
 * entry and a submenu of playback speeds. Consumers name the video through `setSource`, and the
 * speed change reaches the player through a shared ref, which the provider creates but never fills
 * itself. Picking a speed updates the state, which moves the checkmark, and then the player.
 */
import {createContext, use, useState} from 'react';
import type {ReactNode, RefObject} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/useNetwork';
import {fileDownload} from '@src/libs/fileDownload';
import {getAttachmentAddress, isLocalFileSource} from '@src/libs/FileUtils';
import type {PopoverMenuItem} from '../PopoverMenu';
import type {VideoPlayerHandle} from './PlaybackContext';

type PlaybackSpeed = (typeof CONST.VIDEO_PLAYER.PLAYBACK_SPEEDS)[number];

interface VideoPopoverMenuContextValue {
    menuItems: PopoverMenuItem[];
    /** The video whose menu is open. */
    videoPopoverMenuPlayerRef: RefObject<VideoPlayerHandle | null>;
    currentPlaybackSpeed: PlaybackSpeed;
    updatePlaybackSpeed: (speed: PlaybackSpeed) => void;
    setCurrentPlaybackSpeed: (speed: PlaybackSpeed) => void;
    setSource: (source: string) => void;
}

const VideoPopoverMenuContext = createContext<VideoPopoverMenuContextValue | null>(null);

export function useVideoPopoverMenuContext() {
    const value = use(VideoPopoverMenuContext);
    // The context's default is null, so a missing provider shows up here at once and callers get a
    // value without null checks.
    if (!value) {
        throw new Error('useVideoPopoverMenuContext must be used within a VideoPopoverMenuContext');
    }
    return value;
}

/** What the menu of a video offers, and how fast videos play. */
export function VideoPopoverMenuContextProvider({children}: {children: ReactNode}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [source, setSource] = useState('');
    const [currentPlaybackSpeed, setCurrentPlaybackSpeed] = useState<PlaybackSpeed>(1);
    // Created once by the initializer, so the ref object stays the same across renders. Filling
    // its `current` causes no render.
    const [videoPopoverMenuPlayerRef] = useState<RefObject<VideoPlayerHandle | null>>(() => ({current: null}));

    // The state changes even when no player is attached, since the optional call is then skipped.
    // `setCurrentPlaybackSpeed`, also in the context, changes the state alone and leaves the
    // player as it is.
    const updatePlaybackSpeed = (speed: PlaybackSpeed) => {
        setCurrentPlaybackSpeed(speed);
        void videoPopoverMenuPlayerRef.current?.setStatusAsync({rate: speed});
    };
    const download = () => {
        const address = getAttachmentAddress(source, true);
        if (address) {
            void fileDownload(address);
        }
    };
    // The download entry is left out offline and for a local file, so the speed entry then comes
    // first. Don't rely on fixed positions in this list.
    const menuItems: PopoverMenuItem[] = [
        ...(isOffline || isLocalFileSource(source)
            ? []
            : [{text: translate('common.download'), icon: icons.download, onSelected: download}]),
        {
            text: translate('videoPlayer.playbackSpeed'),
            icon: icons.meter,
            subMenuItems: CONST.VIDEO_PLAYER.PLAYBACK_SPEEDS.map((speed) => ({
                text: speed === 1 ? translate('videoPlayer.normal') : String(speed),
                isSelected: speed === currentPlaybackSpeed,
                ...(speed === currentPlaybackSpeed && {icon: icons.checkmark}),
                onSelected: () => updatePlaybackSpeed(speed),
            })),
        },
    ];
    return (
        <VideoPopoverMenuContext
            value={{menuItems, videoPopoverMenuPlayerRef, currentPlaybackSpeed, updatePlaybackSpeed, setCurrentPlaybackSpeed, setSource}}
        >
            {children}
        </VideoPopoverMenuContext>
    );
}
