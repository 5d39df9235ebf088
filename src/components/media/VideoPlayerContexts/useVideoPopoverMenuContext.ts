/*
 * Builds the menu's items from the shared menu state, the language and the network state, and
 * returns them along with that state. They are made anew on each render, so the selected speed and
 * the offer to download follow the latest values.
 */
import {use} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {fileDownload} from '@src/libs/files/fileDownload';
import {getAttachmentAddress, isLocalFileSource} from '@src/libs/files/FileUtils';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {VideoPopoverMenuContext} from './VideoPopoverMenuContext';

/** The menu of videos. Its items are made here, so that nobody loads their texts who sees no video. */
export function useVideoPopoverMenuContext() {
    const context = use(VideoPopoverMenuContext);
    if (!context) {
        throw new Error('useVideoPopoverMenuContext must be used within a VideoPopoverMenuContext');
    }
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {source, currentPlaybackSpeed, updatePlaybackSpeed} = context;
    const download = () => {
        // Without an address the press does nothing.
        const address = getAttachmentAddress(source);
        if (address) {
            void fileDownload(address);
        }
    };
    // Offline or with a local file the download is left out and the speeds come first, so an
    // item's index isn't fixed.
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
                // Changes the shared speed as well as the player's, so the selection moves with
                // the next render.
                onSelected: () => updatePlaybackSpeed(speed),
            })),
        },
    ];
    return {...context, menuItems};
}
