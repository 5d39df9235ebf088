import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState, useSyncExternalStore} from 'react';
import CONST from '@src/constants/CONST';
import {useFullScreenContext} from '@src/hooks/layout/FullScreenContext';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {colors} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {AttachmentOfflineIndicator} from '../AttachmentOfflineIndicator';
import {useEscapeKey} from '@src/components/layers/Modal/useEscapeKey';
import {Spinner} from '@src/components/feedback/Spinner';
import {usePlaybackContext, useVideoPopoverMenuContext} from '../VideoPlayerContexts';
import {View} from '@src/components/controls/View';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {Video} from './Video';
import {VideoControls} from './VideoControls';
import {VideoErrorIndicator} from './VideoErrorIndicator';
import {IconButton} from './IconButton';

export interface VideoPlayerProps {
    url: string;
    /** Seconds, for as long as the video has not said so itself. */
    videoDuration?: number;
    style?: StyleProp;
    onError?: () => void;
    shouldPlayAtOnce?: boolean;
    /** Borrows the video from its message, if it was started there, and gives it back in the end. */
    shouldUseSharedVideoElement?: boolean;
    /** Opens the larger view, in which the video goes on from where it is. */
    onExpand?: () => void;
}

/** The controls stay this long after the mouse has come to rest. */
const CONTROLS_DELAY = 2500;

/** A video with its controls. */
export function VideoPlayer(props: VideoPlayerProps) {
    const {url, videoDuration = 0, style, onError, shouldPlayAtOnce = false, shouldUseSharedVideoElement = false, onExpand} = props;
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {isFullScreenRef, lockWindowDimensions, unlockWindowDimensions} = useFullScreenContext();
    const {setCurrentPlayer, releasePlayer} = usePlaybackContext();
    const {currentPlaybackSpeed} = useVideoPopoverMenuContext();
    const frame = useRef<HTMLDivElement>(null);
    const stage = useRef<HTMLDivElement>(null);
    const [video] = useState(() => (shouldUseSharedVideoElement && Video.findOffered(url)) || new Video());
    const state = useSyncExternalStore(video.subscribe, video.getState);
    const {isOffline} = useNetwork({onReconnect: () => (state.hasFailed ? video.retry() : undefined)});
    const [isFullScreen, setIsFullScreen] = useState(false);
    const [areControlsAwake, setAreControlsAwake] = useState(true);
    const [width, setWidth] = useState(0);
    const sleepTimer = useRef<number>(undefined);
    const playButton = useRef<HTMLDivElement>(null);
    const canExpand = !!onExpand;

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
        if (!canExpand) {
            return undefined;
        }
        video.offer(url);
        return () => video.withdraw(url);
    }, [video, url, canExpand]);
    useEffect(() => {
        const element = frame.current;
        let isNowFull = false;
        const handleChange = () => {
            isNowFull = document.fullscreenElement === element;
            isFullScreenRef.current = isNowFull;
            setIsFullScreen(isNowFull);
            if (!isNowFull) {
                unlockWindowDimensions();
            }
        };
        element?.addEventListener('fullscreenchange', handleChange);
        return () => {
            element?.removeEventListener('fullscreenchange', handleChange);
            window.clearTimeout(sleepTimer.current);
            // Whoever goes away in full screen doesn't hear of its end
            if (isNowFull) {
                isFullScreenRef.current = false;
                unlockWindowDimensions();
            }
        };
    }, [isFullScreenRef, unlockWindowDimensions]);

    const wakeControls = () => {
        window.clearTimeout(sleepTimer.current);
        setAreControlsAwake(true);
        sleepTimer.current = window.setTimeout(() => setAreControlsAwake(false), CONTROLS_DELAY);
    };
    const takeOver = () => setCurrentPlayer(video, frame.current);
    const play = () => {
        takeOver();
        video.setStatusAsync({shouldPlay: true, rate: currentPlaybackSpeed}).catch((error: unknown) => {
            Log.hmmm('[VideoPlayer] The video does not start', {error});
        });
    };
    const togglePlay = () => (state.isPlaying ? void video.setStatusAsync({shouldPlay: false}) : play());
    // The desktop gives the key to the page before it ends full screen, and the view underneath would close
    useEscapeKey(isFullScreen, () => void document.exitFullscreen());
    const pressKey = useEffectEvent((event: KeyboardEvent) => {
        // Anything smaller that has the focus may want the key for itself
        if (event.key === ' ' && event.target instanceof Element && event.target.matches('body, [role="dialog"]')) {
            event.preventDefault();
            togglePlay();
        }
    });
    useEffect(() => {
        if (canExpand) {
            return undefined;
        }
        const listener = (event: KeyboardEvent) => pressKey(event);
        document.addEventListener('keydown', listener);
        return () => document.removeEventListener('keydown', listener);
    }, [canExpand]);
    const start = useEffectEvent(() => {
        if (video.hasPlayed) {
            return;
        }
        // With an element of its own, the larger view still goes on from where the message is
        const inMessage = canExpand ? undefined : Video.findOffered(url)?.getState();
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
    useEffect(() => {
        if (state.hasFailed) {
            reportFailure();
        }
    }, [state.hasFailed]);
    const expand = () => {
        // The same file may stand in two messages
        video.offer(url);
        onExpand?.();
    };
    const toggleFullScreen = () => {
        if (isFullScreen) {
            void document.exitFullscreen();
            return;
        }
        lockWindowDimensions({windowWidth: window.innerWidth, windowHeight: window.innerHeight});
        frame.current?.requestFullscreen().catch((error: unknown) => {
            unlockWindowDimensions();
            Log.hmmm('[VideoPlayer] No full screen', {error});
        });
    };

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
