/*
 * Dutch texts for choosing how chats are listed. The default mode shows them all, most recent
 * first; gsd, labelled “#focus”, shows unread ones in alphabetical order.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Kies of je met #focus alleen ongelezen en vastgezette chats wilt zien, of alles, met de meest recente en vastgezette chats bovenaan.',
    priorityMode: 'Prioriteitsmodus',
    priorityModes: {
        default: {
            description: 'Toon alle chats gesorteerd op meest recent',
            label: 'Meest recent',
        },
        gsd: {
            description: 'Alleen ongelezen chats tonen, op alfabet gesorteerd',
            label: '#focus',
        },
    },
} satisfies TranslationTable['priorityModePage'];
