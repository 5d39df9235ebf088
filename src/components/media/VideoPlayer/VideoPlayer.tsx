import {useEffect, useEffectEvent, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useFullScreenContext} from '@src/hooks/layout/FullScreenContext';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Log from '@src/libs/diagnostics/Log';
import {colors} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {AttachmentOfflineIndicator} from '../AttachmentOfflineIndicator';
import {Spinner} from '@src/components/feedback/Spinner';
import {usePlaybackContext, useVideoPopoverMenuContext} from '../VideoPlayerContexts';
import type {VideoPlayerHandle} from '../VideoPlayerContexts';
import {View} from '@src/components/controls/View';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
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
    /** Opens the larger view, in which the video goes on from where it is. */
    onExpand?: () => void;
}

/** Where a video stood when it left its message for the larger view. */
const handovers = new Map<string, {position: number; isPlaying: boolean}>();

/** The controls stay this long after the mouse has come to rest. */
const CONTROLS_DELAY = 2500;

function createPlayer(): VideoPlayerHandle & {attach: (element: HTMLVideoElement | null) => void} {
    let element: HTMLVideoElement | null = null;
    return {
        attach: (video) => {
            element = video;
        },
        setStatusAsync: async ({volume, isMuted, rate, shouldPlay}) => {
            if (!element) {
                return;
            }
            element.volume = volume ?? element.volume;
            element.muted = isMuted ?? element.muted;
            element.playbackRate = rate ?? element.playbackRate;
            if (shouldPlay) {
                await element.play();
            } else if (shouldPlay === false) {
                element.pause();
            }
        },
    };
}

/** A video with its controls. */
export function VideoPlayer({url, videoDuration = 0, style, onError, shouldPlayAtOnce = false, onExpand}: VideoPlayerProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const {isFullScreenRef, lockWindowDimensions, unlockWindowDimensions} = useFullScreenContext();
    const {setCurrentPlayer, releasePlayer} = usePlaybackContext();
    const {currentPlaybackSpeed} = useVideoPopoverMenuContext();
    const frame = useRef<HTMLDivElement>(null);
    const video = useRef<HTMLVideoElement>(null);
    const [player] = useState(createPlayer);
    const [state, setState] = useState({
        isPlaying: false,
        isWaiting: false,
        hasFailed: false,
        position: 0,
        duration: videoDuration,
        volume: 0,
    });
    const [isFullScreen, setIsFullScreen] = useState(false);
    const [areControlsAwake, setAreControlsAwake] = useState(true);
    const [width, setWidth] = useState(0);
    const sleepTimer = useRef<number>(undefined);
    const update = (changes: Partial<typeof state>) => setState((before) => ({...before, ...changes}));

    useEffect(() => {
        player.attach(video.current);
        return () => {
            player.attach(null);
            releasePlayer(player);
        };
    }, [player, releasePlayer]);
    useEffect(() => {
        const element = frame.current;
        const handleChange = () => {
            const isNowFull = document.fullscreenElement === element;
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
        };
    }, [isFullScreenRef, unlockWindowDimensions]);

    const wakeControls = () => {
        window.clearTimeout(sleepTimer.current);
        setAreControlsAwake(true);
        sleepTimer.current = window.setTimeout(() => setAreControlsAwake(false), CONTROLS_DELAY);
    };
    const togglePlay = () => {
        if (state.isPlaying) {
            video.current?.pause();
            return;
        }
        setCurrentPlayer(player, frame.current);
        player.setStatusAsync({shouldPlay: true, rate: currentPlaybackSpeed}).catch((error: unknown) => {
            Log.hmmm('[VideoPlayer] The video does not start', {error});
        });
    };
    const readDuration = ({duration}: HTMLVideoElement) => update({duration: Number.isFinite(duration) ? duration : videoDuration});
    const fail = () => {
        update({hasFailed: true, isWaiting: false, isPlaying: false});
        onError?.();
    };
    // The element loads as soon as it is made, which may be long before it is on the page and its events are heard
    const start = useEffectEvent((element: HTMLVideoElement) => {
        const handover = handovers.get(url);
        handovers.delete(url);
        if (element.error) {
            fail();
            return;
        }
        readDuration(element);
        if (handover) {
            element.currentTime = handover.position;
        }
        if (shouldPlayAtOnce || handover?.isPlaying) {
            togglePlay();
        }
    });
    useEffect(() => {
        if (video.current) {
            start(video.current);
        }
    }, []);
    const expand = () => {
        handovers.set(url, {position: video.current?.currentTime ?? 0, isPlaying: state.isPlaying});
        video.current?.pause();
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
            {/* People record what they send; there is no file of captions to go with it. */}
            <video
                ref={video}
                src={url}
                muted
                playsInline
                preload="metadata"
                onClick={togglePlay}
                onPlay={() => update({isPlaying: true, hasFailed: false})}
                onPlaying={() => update({isWaiting: false})}
                onPause={() => update({isPlaying: false})}
                onWaiting={() => update({isWaiting: true})}
                onTimeUpdate={({currentTarget}) => update({position: currentTarget.currentTime})}
                onLoadedMetadata={({currentTarget}) => readDuration(currentTarget)}
                onVolumeChange={({currentTarget: {muted, volume}}) => update({volume: muted ? 0 : volume})}
                onError={fail}
                style={{width: '100%', height: '100%', objectFit: 'contain', display: state.hasFailed ? 'none' : undefined}}
            />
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
                    player={player}
                    isVisible={!state.isPlaying || areControlsAwake}
                    isFullScreen={isFullScreen}
                    width={width}
                    onTogglePlay={togglePlay}
                    onSeek={(seconds) => {
                        if (video.current) {
                            video.current.currentTime = seconds;
                        }
                    }}
                    onToggleFullScreen={toggleFullScreen}
                />
            )}
        </View>
    );
}
