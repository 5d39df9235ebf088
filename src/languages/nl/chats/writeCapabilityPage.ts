/*
 * Supplies the Dutch label and choices for who may post in a room.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Wie kan plaatsen',
    writeCapability: {
        admins: 'Alleen beheerders',
        all: 'Alle leden',
    },
} satisfies TranslationTable['writeCapabilityPage'];
