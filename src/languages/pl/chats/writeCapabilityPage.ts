/*
 * Supplies the Polish label and the two choices for who may write in a room.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Kto może pisać',
    writeCapability: {
        admins: 'Tylko administratorzy',
        all: 'Wszyscy członkowie',
    },
} satisfies TranslationTable['writeCapabilityPage'];
