/*
 * Polish labels for video controls; mute and unmute, like play and pause, are opposite actions
 * with separate texts.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Rozwiń',
    fullscreen: 'Pełny ekran',
    mute: 'Wycisz',
    normal: 'Normalna',
    pause: 'Pauza',
    play: 'Odtwórz',
    playbackSpeed: 'Prędkość odtwarzania',
    unmute: 'Włącz dźwięk',
} satisfies TranslationTable['videoPlayer'];
