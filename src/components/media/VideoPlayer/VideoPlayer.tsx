/*
 * Shows a video with its controls, a spinner while it waits and a sign when it fails. Video holds
 * the state: events of its element produce a new one, this component renders it, and presses and
 * keys go back as calls on the video. `onExpand` tells two uses apart: with it the player stands
 * in a message and offers its video to the larger view, without it the player is that view and
 * listens for the space bar. Before playing or changing the volume, a player makes itself the
 * current one.
 */
import {useEffect, useEffectEvent, useRef, useState, useSyncExternalStore} from 'react';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {colors} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {AttachmentOfflineIndicator} from '../AttachmentOfflineIndicator';
import {Spinner} from '@src/components/feedback/Spinner';
import {usePlaybackContext, useVideoPopoverMenuContext} from '../VideoPlayerContexts';
import {View} from '@src/components/controls/View';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {Video} from './Video';
import {VideoControls} from './VideoControls';
import {useFullScreen} from './useFullScreen';
import {useStagedVideo} from './useStagedVideo';
import {useWakefulControls} from './useWakefulControls';
import {VideoErrorIndicator} from './VideoErrorIndicator';
import {IconButton} from './IconButton';

export interface VideoPlayerProps {
    url: string;
    /** Seconds, for as long as the video has not said so itself. */
    videoDuration?: number;
    style?: StyleProp;
    /**
     * Called when the state turns to failed, and again if a retry clears the failure and the video
     * then fails anew.
     */
    onError?: () => void;
    /**
     * Read once on mounting; a later change starts nothing.
     */
    shouldPlayAtOnce?: boolean;
    /** Borrows the video from its message, if it was started there, and gives it back in the end. */
    shouldUseSharedVideoElement?: boolean;
    /** Opens the larger view, in which the video goes on from where it is. */
    onExpand?: () => void;
}

/** A video with its controls. */
export function VideoPlayer(props: VideoPlayerProps) {
    const {url, videoDuration = 0, style, onError, shouldPlayAtOnce = false, shouldUseSharedVideoElement = false, onExpand} = props;
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {setCurrentPlayer} = usePlaybackContext();
    const {currentPlaybackSpeed} = useVideoPopoverMenuContext();
    const frame = useRef<HTMLDivElement>(null);
    const canExpand = !!onExpand;
    const {video, stage} = useStagedVideo(url, {isBorrowed: shouldUseSharedVideoElement, isOffered: canExpand});
    // Works because Video replaces its state object on an event and otherwise returns the same
    // one. A getter that built a new object per call would make React render without end.
    const state = useSyncExternalStore(video.subscribe, video.getState);
    // A video that still works is left alone, since a retry loads it from the start and seeks
    // back.
    const {isOffline} = useNetwork({onReconnect: () => (state.hasFailed ? video.retry() : undefined)});
    const {isFullScreen, toggleFullScreen} = useFullScreen(frame);
    const {areControlsAwake, wakeControls} = useWakefulControls();
    // Stays 0 until the first layout, so the time and the volume slider are missing from the first
    // render.
    const [width, setWidth] = useState(0);
    const playButton = useRef<HTMLDivElement>(null);

    // The shared volume controls act on the current player, so this runs before playing and before
    // a change of volume.
    const takeOver = () => setCurrentPlayer(video, frame.current);
    // Passes the chosen speed with each start, so a speed picked while another video was current
    // counts here too. The promise is rejected when the browser refuses to play or a pause comes
    // in between; that is logged and not shown as a failure.
    const play = () => {
        takeOver();
        video.setStatusAsync({shouldPlay: true, rate: currentPlaybackSpeed}).catch((error: unknown) => {
            Log.hmmm('[VideoPlayer] The video does not start', {error});
        });
    };
    const togglePlay = () => (state.isPlaying ? void video.setStatusAsync({shouldPlay: false}) : play());
    // An effect event sees the latest `togglePlay`, although the listener below is attached just
    // once.
    const pressKey = useEffectEvent((event: KeyboardEvent) => {
        // Anything smaller that has the focus may want the key for itself
        if (event.key === ' ' && event.target instanceof Element && event.target.matches('body, [role="dialog"]')) {
            // Keeps the space bar from scrolling the page as well.
            event.preventDefault();
            togglePlay();
        }
    });
    useEffect(() => {
        // Players in messages don't listen, or one key press would toggle all of them together.
        if (canExpand) {
            return undefined;
        }
        const listener = (event: KeyboardEvent) => pressKey(event);
        document.addEventListener('keydown', listener);
        return () => document.removeEventListener('keydown', listener);
    }, [canExpand]);
    const start = useEffectEvent(() => {
        // A borrowed video that has already played keeps its position and stays playing or paused
        // as it was.
        if (video.hasPlayed) {
            return;
        }
        // With an element of its own, the larger view still goes on from where the message is
        const inMessage = canExpand ? undefined : Video.findOffered(url)?.getState();
        // Seeks before playing: if the message stands at 12 seconds and plays, this element goes
        // to 12 and plays from there. A paused message passes on its position alone.
        if (inMessage) {
            video.seek(inMessage.position);
        }
        if (shouldPlayAtOnce || inMessage?.isPlaying) {
            play();
        }
        if (shouldPlayAtOnce) {
            // The button that was pressed has gone, and this one stands for it
            playButton.current?.focus({preventScroll: true});
        }
    });
    useEffect(() => start(), []);
    const reportFailure = useEffectEvent(() => onError?.());
    // Depends on the failure alone. As `onError` is read through an effect event, a parent that
    // passes a new function on each render doesn't cause a second report.
    useEffect(() => {
        if (state.hasFailed) {
            reportFailure();
        }
    }, [state.hasFailed]);
    // The offer has to come before `onExpand`, so that the larger view finds this video under its
    // address when it opens.
    const expand = () => {
        // The same file may stand in two messages
        video.offer(url);
        onExpand?.();
    };

    // On failure the stage is hidden and not removed, so the video element keeps its place for a
    // retry. The length given by the caller fills in while the video reports 0: 0 and 30 give 30.
    return (
        <View
            ref={frame}
            testID={CONST.VIDEO_PLAYER_TEST_ID}
            onLayout={({nativeEvent: {layout}}) => setWidth(layout.width)}
            onPointerMove={wakeControls}
            onFocus={wakeControls}
            style={[
                styles.pRelative,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                styles.overflowHidden,
                {minWidth: CONST.VIDEO_PLAYER.MIN_WIDTH, minHeight: CONST.VIDEO_PLAYER.MIN_HEIGHT},
                !state.hasFailed && {backgroundColor: colors.black},
                style,
            ]}
        >
            <View ref={stage} onClick={togglePlay} style={[styles.w100, styles.h100, state.hasFailed && styles.dNone]} />
            {state.isWaiting && !isOffline && <Spinner size={40} color={colors.white} style={{position: 'absolute'}} />}
            {state.hasFailed && (isOffline ? <AttachmentOfflineIndicator /> : <VideoErrorIndicator />)}
            {!!onExpand && !isFullScreen && (
                <View style={[styles.pAbsolute, styles.borderRadiusNormal, {top: 8, right: 8, backgroundColor: colors.black}]}>
                    <IconButton small src={icons.expand} tooltipText={translate('videoPlayer.expand')} onPress={expand} />
                </View>
            )}
            {!state.hasFailed && (
                <VideoControls
                    {...state}
                    url={url}
                    player={video}
                    playButtonRef={playButton}
                    duration={state.duration || videoDuration}
                    onBeforeVolumeChange={takeOver}
                    isVisible={!state.isPlaying || areControlsAwake}
                    isFullScreen={isFullScreen}
                    width={width}
                    onTogglePlay={togglePlay}
                    onSeek={(seconds) => video.seek(seconds)}
                    onToggleFullScreen={toggleFullScreen}
                />
            )}
        </View>
    );
}
