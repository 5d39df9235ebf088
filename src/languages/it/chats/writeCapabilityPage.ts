/*
 * Supplies the Italian label and choices for who may write in a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Chi può scrivere',
    writeCapability: {
        admins: 'Solo gli amministratori',
        all: 'Tutti i membri',
    },
} satisfies TranslationTable['writeCapabilityPage'];
