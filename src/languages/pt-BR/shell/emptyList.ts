/*
 * Brazilian Portuguese text for an empty people search, pointing to the field above.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: 'Digite acima um nome, e-mail ou telefone para encontrar ou convidar alguém.',
        title: 'Ninguém por aqui ainda',
    },
} satisfies TranslationTable['emptyList'];
