/*
 * Brazilian Portuguese text for a general failure; the help sentence ends before the contact it
 * introduces.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: 'Feche e reabra o aplicativo ou entre em contato com',
    },
    cannotBeShown: 'Não é possível exibir isto.',
    refresh: 'Atualizar',
    title: 'Ops, algo deu errado!',
} satisfies TranslationTable['genericErrorPage'];
