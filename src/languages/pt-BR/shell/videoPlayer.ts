/*
 * Brazilian Portuguese labels for video controls; muting and unmuting have separate texts, as do
 * playing and pausing.
 */
import type {TranslationTable} from '@src/languages/types';

export const videoPlayer = {
    expand: 'Expandir',
    fullscreen: 'Tela cheia',
    mute: 'Silenciar',
    normal: 'Normal',
    pause: 'Pausar',
    play: 'Reproduzir',
    playbackSpeed: 'Velocidade de reprodução',
    unmute: 'Ativar som',
} satisfies TranslationTable['videoPlayer'];
