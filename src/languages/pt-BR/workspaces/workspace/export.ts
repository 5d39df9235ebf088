/*
 * Holds the Brazilian Portuguese heading and explanation shown when draft or pending expense
 * reports cannot yet be exported to accounting.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    notReadyDescription:
        'Relatórios de despesas em rascunho ou pendentes não podem ser exportados para o sistema contábil. Por favor, aprove ou pague essas despesas antes de exportá-las.',
    notReadyHeading: 'Ainda não é possível exportar',
} satisfies TranslationTable['workspace']['export'];
