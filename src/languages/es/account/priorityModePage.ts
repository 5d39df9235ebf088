/*
 * Provides the Spanish texts for the two chat list modes. The explainer repeats the
 * "#concentración" label of the gsd mode, so both must change together, as must the title in
 * focusModeUpdateModal.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Elige #concentración si deseas enfocarte sólo en los chats no leídos y en los anclados, o mostrarlo todo con los chats más recientes y los anclados en la parte superior.',
    priorityMode: 'Modo prioridad',
    priorityModes: {
        default: {
            description: 'Mostrar todos los chats, los más recientes primero',
            label: 'Más recientes',
        },
        gsd: {
            description: 'Mostrar solo los no leídos, en orden alfabético',
            label: '#concentración',
        },
    },
} satisfies TranslationTable['priorityModePage'];
