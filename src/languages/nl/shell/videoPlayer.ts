/*
 * Supplies the Dutch labels for video controls, with opposite actions such as mute and unmute
 * worded separately.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Vergroten',
    fullscreen: 'Volledig scherm',
    mute: 'Dempen',
    normal: 'Normaal',
    pause: 'Pauzeren',
    play: 'Afspelen',
    playbackSpeed: 'Afspeelsnelheid',
    unmute: 'Geluid aan',
} satisfies TranslationTable['videoPlayer'];
