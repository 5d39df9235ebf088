/*
 * Japanese labels for the video player's controls, with `normal` naming the standard playback
 * setting.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: '拡大',
    fullscreen: '全画面',
    mute: 'ミュート',
    normal: '標準',
    pause: '一時停止',
    play: '再生',
    playbackSpeed: '再生速度',
    unmute: 'ミュートを解除',
} satisfies TranslationTable['videoPlayer'];
