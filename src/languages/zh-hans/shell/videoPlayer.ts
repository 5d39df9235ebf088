/*
 * Chinese labels for video controls, with mute and unmute as separate entries.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: '展开',
    fullscreen: '全屏',
    mute: '静音',
    normal: '正常',
    pause: '暂停',
    play: '播放',
    playbackSpeed: '播放速度',
    unmute: '取消静音',
} satisfies TranslationTable['videoPlayer'];
