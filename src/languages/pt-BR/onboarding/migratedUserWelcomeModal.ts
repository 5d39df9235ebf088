/*
 * Portuguese texts for a welcome modal aimed at users coming from the classic version: a title,
 * subtitle, feature list, confirm button and a link label for a short demo.
 */
import type {TranslationTable} from '@src/languages/types';

export const migratedUserWelcomeModal = {
    confirmText: 'Vamos lá!',
    features: {
        chat: 'Converse em qualquer despesa para tirar dúvidas rapidamente',
        search: 'Busca mais poderosa no celular, na web e no desktop',
        valetor: 'IA do Valetor integrada para automatizar suas despesas',
    },
    helpText: 'Ver demonstração de 2 min',
    subtitle: 'Tem tudo o que você adora na versão clássica, com muitas melhorias para facilitar ainda mais a sua vida:',
    title: 'Boas-vindas ao New Tallivo!',
} satisfies TranslationTable['migratedUserWelcomeModal'];
