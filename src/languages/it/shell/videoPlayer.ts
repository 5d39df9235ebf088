/*
 * Gives the Italian labels for video controls; opposite actions, such as mute and unmute, have
 * separate strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Espandi',
    fullscreen: 'Schermo intero',
    mute: 'Disattiva audio',
    normal: 'Normale',
    pause: 'Pausa',
    play: 'Riproduci',
    playbackSpeed: 'Velocità di riproduzione',
    unmute: 'Riattiva audio',
} satisfies TranslationTable['videoPlayer'];
