/*
 * Supplies the French names and explanations of the two chat list modes. The default entry lists
 * all chats by recency, while gsd, labelled #focus, is limited to unread ones in alphabetical
 * order.
 */
import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Choisissez le mode #focus pour ne voir que les discussions non lues et épinglées, ou affichez tout, avec les discussions épinglées et les plus récentes en haut.',
    priorityMode: 'Mode priorité',
    priorityModes: {
        default: {
            description: 'Afficher toutes les discussions triées par les plus récentes',
            label: 'Plus récent',
        },
        gsd: {
            description: 'Afficher uniquement les non lus triés par ordre alphabétique',
            label: '#focus',
        },
    },
} satisfies TranslationTable['priorityModePage'];
