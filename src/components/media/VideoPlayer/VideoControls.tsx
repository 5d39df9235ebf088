/*
 * Draws the bar with play button, seek slider, time, volume, full screen and menu. It keeps no
 * playback state: position, volume and the rest come in as props, and presses go out through
 * callbacks or the volume context, to return as new props. What it does keep is the menu's anchor,
 * which also tells whether the menu is open. Less important parts drop out as the player gets
 * narrower.
 */
import {useRef, useState} from 'react';
import type {KeyboardEvent, Ref} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {colors, variables} from '@src/styles';
import type {AnchorPosition} from '@src/components/layers/Popover';
import {Text} from '@src/components/controls/Text';
import {useVideoPopoverMenuContext, useVolumeContext} from '../VideoPlayerContexts';
import type {VideoPlayerHandle} from '../VideoPlayerContexts';
import {View} from '@src/components/controls/View';
import {formatPlaybackTime} from './formatPlaybackTime';
import {IconButton} from './IconButton';
import {VideoPopoverMenu} from './VideoPopoverMenu';

interface VideoControlsProps {
    url: string;
    player: VideoPlayerHandle;
    /**
     * Lets VideoPlayer move the focus to the play button when a video starts at once.
     */
    playButtonRef: Ref<HTMLDivElement>;
    isPlaying: boolean;
    /**
     * Changes the opacity and nothing else: the hidden bar stays in place and can still take the
     * focus. An open menu keeps the bar visible regardless.
     */
    isVisible: boolean;
    isFullScreen: boolean;
    /**
     * From 0 to 1. A muted video reports 0, so 0 stands for muted here too.
     */
    volume: number;
    position: number;
    /**
     * May be 0 while the length is unknown. The slider then gets a maximum of 1, so that its range
     * isn't empty, and stands at 0.
     */
    duration: number;
    /**
     * The width of the whole player in pixels. The time needs more than HIDE_TIME_TEXT_WIDTH, the
     * volume slider more than twice that.
     */
    width: number;
    onTogglePlay: () => void;
    /** The one volume reaches only the current video, so this one has to become that. */
    onBeforeVolumeChange: () => void;
    onSeek: (seconds: number) => void;
    onToggleFullScreen: () => void;
}

/** What an arrow key skips, in seconds; in short videos a tenth. */
const KEY_STEP = 5;
/**
 * Keys that are missing here give undefined and keep what the browser does with them on a slider,
 * such as Home and End.
 */
const KEY_DIRECTIONS: Partial<Record<string, number>> = {ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1};

/** The line at the foot of a video. */
export function VideoControls(props: VideoControlsProps) {
    const {url, player, isPlaying, isVisible, isFullScreen, volume, position, duration, width} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {updateVolume, toggleMute} = useVolumeContext();
    const {setSource, videoPopoverMenuPlayerRef} = useVideoPopoverMenuContext();
    const menuButton = useRef<HTMLDivElement>(null);
    // Position and open state in one: undefined means closed, so the menu can't be open without an
    // anchor.
    const [menuAnchor, setMenuAnchor] = useState<AnchorPosition>();
    const time = `${formatPlaybackTime(position)} / ${formatPlaybackTime(duration)}`;
    const muteText = translate(volume === 0 ? 'videoPlayer.unmute' : 'videoPlayer.mute');

    // Hands this player and its address to the shared menu context before the menu opens, so that
    // the menu works on this video and not on one that used it earlier. The anchor is the button's
    // top right corner, measured at the press because the page may have scrolled.
    const openMenu = () => {
        const {right = 0, top = 0} = menuButton.current?.getBoundingClientRect() ?? {};
        videoPopoverMenuPlayerRef.current = player;
        setSource(url);
        setMenuAnchor({horizontal: right, vertical: top});
    };
    const seekByKey = (event: KeyboardEvent<HTMLInputElement>) => {
        const direction = KEY_DIRECTIONS[event.key];
        if (direction) {
            // Otherwise the browser would also move the slider by its own step and cause a second
            // seek through `onChange`.
            event.preventDefault();
            // A video of 30 seconds moves by 3, one of 200 by 5. With an unknown length the step
            // is 0.
            const step = Math.min(KEY_STEP, duration / 10);
            // Keeps the target within the video: from 28 of 30 seconds, a step of 3 to the right
            // ends at 30, not 31. A held key adds up because Video.seek publishes the new position
            // at once.
            props.onSeek(Math.min(Math.max(position + direction * step, 0), duration));
        }
    };
    return (
        <View
            style={[
                styles.pAbsolute,
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.ph2,
                {left: 8, right: 8, bottom: CONST.VIDEO_PLAYER.CONTROLS_POSITION.NORMAL, height: 44, color: colors.white},
                {backgroundColor: colors.productDark200, borderRadius: variables.componentBorderRadius},
                {opacity: isVisible || menuAnchor ? 1 : 0, transition: 'opacity 120ms'},
            ]}
        >
            <IconButton
                ref={props.playButtonRef}
                small
                src={isPlaying ? icons.pause : icons.play}
                tooltipText={translate(isPlaying ? 'videoPlayer.pause' : 'videoPlayer.play')}
                onPress={props.onTogglePlay}
            />
            <input
                type="range"
                aria-label={time}
                aria-valuetext={time}
                min={0}
                max={duration || 1}
                step="any"
                value={Math.min(position, duration)}
                onChange={({currentTarget}) => props.onSeek(Number(currentTarget.value))}
                onKeyDown={seekByKey}
                style={{flex: 1, minWidth: 40, accentColor: colors.white}}
            />
            {width > CONST.VIDEO_PLAYER.HIDE_TIME_TEXT_WIDTH && (
                <Text style={[styles.textMicro, {color: colors.white, fontVariantNumeric: 'tabular-nums', whiteSpace: 'nowrap'}]}>
                    {time}
                </Text>
            )}
            <View style={styles.pRelative}>
                <IconButton
                    small
                    src={icons.volume}
                    tooltipText={muteText}
                    onPress={() => {
                        // Has to come before the toggle, which would otherwise reach whichever
                        // video was current until now.
                        props.onBeforeVolumeChange();
                        toggleMute();
                    }}
                />
                {volume === 0 && (
                    <View
                        pointerEvents="none"
                        style={[
                            styles.pAbsolute,
                            {left: '50%', top: 7, bottom: 7, width: 2, backgroundColor: colors.white, transform: 'rotate(45deg)'},
                            {boxShadow: `2px 0 0 ${colors.productDark200}`},
                        ]}
                    />
                )}
            </View>
            {width > CONST.VIDEO_PLAYER.HIDE_TIME_TEXT_WIDTH * 2 && (
                <input
                    type="range"
                    aria-label={muteText}
                    min={0}
                    max={1}
                    step={0.05}
                    value={volume}
                    onChange={({currentTarget}) => {
                        // The same order as for muting: first this video becomes the current one,
                        // then the volume changes. The slider's value is a string, hence the
                        // conversion.
                        props.onBeforeVolumeChange();
                        updateVolume(Number(currentTarget.value));
                    }}
                    style={{width: 72, accentColor: colors.white}}
                />
            )}
            <IconButton
                small
                src={icons[isFullScreen ? 'full-screen-leave' : 'full-screen']}
                tooltipText={translate('videoPlayer.fullscreen')}
                onPress={props.onToggleFullScreen}
            />
            {/* The menu stands beside the page, which can't be seen from full screen */}
            {!isFullScreen && (
                <IconButton
                    ref={menuButton}
                    small
                    src={icons['three-dots-vertical']}
                    tooltipText={translate('common.more')}
                    aria-haspopup="menu"
                    aria-expanded={!!menuAnchor}
                    onPress={openMenu}
                />
            )}
            <VideoPopoverMenu
                isPopoverVisible={!!menuAnchor}
                hidePopover={() => setMenuAnchor(undefined)}
                anchorPosition={menuAnchor}
                anchorRef={menuButton}
            />
        </View>
    );
}
