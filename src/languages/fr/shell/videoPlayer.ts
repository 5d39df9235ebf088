/*
 * French labels for video controls, with a separate word for each side of a pair: play and pause,
 * mute and unmute.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Agrandir',
    fullscreen: 'Plein écran',
    mute: 'Couper le son',
    normal: 'Normale',
    pause: 'Pause',
    play: 'Lire',
    playbackSpeed: 'Vitesse de lecture',
    unmute: 'Rétablir le son',
} satisfies TranslationTable['videoPlayer'];
