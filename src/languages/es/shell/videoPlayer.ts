/*
 * Spanish labels for the controls of a video player, such as playback, sound, size and speed.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Ampliar',
    fullscreen: 'Pantalla completa',
    mute: 'Silenciar',
    normal: 'Normal',
    pause: 'Pausar',
    play: 'Reproducir',
    playbackSpeed: 'Velocidad',
    unmute: 'Activar sonido',
} satisfies TranslationTable['videoPlayer'];
