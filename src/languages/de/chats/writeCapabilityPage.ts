/*
 * Holds German labels for choosing who may post in a room: admins or all members.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Wer kann posten?',
    writeCapability: {
        admins: 'Nur Administratoren',
        all: 'Alle Mitglieder',
    },
} satisfies TranslationTable['writeCapabilityPage'];
