/*
 * Describes the two chat list modes: default shows all chats by most recent, while gsd shows
 * unread ones alphabetically. The gsd label "#foco" also appears in the explainer text and in the
 * focus mode modal title, so the names should stay aligned.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Escolha entre o modo #foco, só com chats não lidos e fixados, ou ver tudo, com os chats mais recentes e fixados no topo.',
    priorityMode: 'Modo de prioridade',
    priorityModes: {
        default: {
            description: 'Mostrar todos os chats ordenados por mais recentes',
            label: 'Mais recente',
        },
        gsd: {
            description: 'Mostrar apenas não lidos ordenados alfabeticamente',
            label: '#foco',
        },
    },
} satisfies TranslationTable['priorityModePage'];
