/**
 * Labels the English video player controls, including both mute states.
 */
export const videoPlayer = {
    expand: 'Expand',
    fullscreen: 'Fullscreen',
    mute: 'Mute',
    normal: 'Normal',
    pause: 'Pause',
    play: 'Play',
    playbackSpeed: 'Playback speed',
    unmute: 'Unmute',
};
