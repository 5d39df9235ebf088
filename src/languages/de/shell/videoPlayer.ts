/*
 * German labels for the video controls, with paired texts for opposite states such as play and
 * pause or mute and unmute.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Vergrößern',
    fullscreen: 'Vollbildschirm',
    mute: 'Stumm schalten',
    normal: 'Normal',
    pause: 'Pause',
    play: 'Abspielen',
    playbackSpeed: 'Wiedergabegeschwindigkeit',
    unmute: 'Stummschaltung aufheben',
} satisfies TranslationTable['videoPlayer'];
