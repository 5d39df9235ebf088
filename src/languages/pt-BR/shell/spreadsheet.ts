/*
 * Supplies the Brazilian Portuguese text for importing a spreadsheet, from choosing a file through
 * mapping its columns to reporting the result. Some prompts carry markup tags and must be rendered
 * as rich text. Results depend on counts, so singular and plural sentences are written out in full
 * because the verb changes along with the noun.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const spreadsheet = {
    chooseSpreadsheet:
        '<muted-link>Selecione um arquivo de planilha para importar. Formatos suportados: .csv, .txt, .xls e .xlsx.</muted-link>',
    // The multi-level tag prompts link to an article instead of listing file extensions; the link
    // is read from the constants on each call.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Selecione um arquivo de planilha para importar. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Saiba mais</a> sobre os formatos de arquivo suportados.</muted-link>`,
    column: ({name}) => `Coluna ${name}`,
    downloadCSV: 'Baixar CSV',
    downloadFailed: 'Falha no download',
    dragAndDrop:
        '<muted-link>Arraste e solte sua planilha aqui ou escolha um arquivo abaixo. Formatos suportados: .csv, .txt, .xls e .xlsx.</muted-link>',
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Arraste e solte sua planilha aqui ou escolha um arquivo abaixo. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Saiba mais</a> sobre os formatos de arquivo suportados.</muted-link>`,
    // For a field that is mapped but has blank cells, unlike the next message, where a required
    // field has no column at all.
    emptyMappedField: ({fieldName}) =>
        `Ops! O campo ("${fieldName}") contém um ou mais valores vazios. Por favor, revise e tente novamente.`,
    fieldNotMapped: ({fieldName}) => `Ops! Um campo obrigatório ("${fieldName}") não foi mapeado. Por favor, revise e tente novamente.`,
    fileContainsHeader: 'O arquivo contém cabeçalhos de coluna',
    import: 'Importar planilha',
    // Only exactly 1 is singular, so 0 reads "0 categorias foram adicionadas."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? '1 categoria foi adicionada.' : `${categories} categorias foram adicionadas.`,
    importDescription: 'Escolha quais campos da planilha mapear clicando no menu ao lado de cada coluna importada abaixo.',
    importFailedDescription:
        'Por favor, confira se todos os campos estão preenchidos corretamente e tente novamente. Se o problema persistir, entre em contato com o Valetor.',
    importFailedTitle: 'Importação falhou',
    // Returns the singular and plural forms instead of a finished sentence; the plural one is a
    // function that still needs the count. Both promise that existing members get no role updates
    // or invitations, so the text must change if the import starts doing either.
    importMemberConfirmation: () => ({
        one: 'Confirme os detalhes abaixo para um novo membro do espaço de trabalho que será adicionado como parte deste envio. Os membros existentes não receberão atualizações de função nem mensagens de convite.',
        other: (count) =>
            `Confirme os detalhes abaixo para os ${count} novos membros do espaço de trabalho que serão adicionados como parte deste envio. Os membros existentes não receberão atualizações de função nem mensagens de convite.`,
    }),
    // Reports additions and updates separately, treating a zero count as nothing to mention.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // The combined case has to come first; otherwise the branch for updates would return early
        // and leave out the additions. With 2 added and 1 updated, the result is "2 membros
        // adicionados, 1 membro atualizado."
        if (added && updated) {
            return `${added} ${added > 1 ? 'membros adicionados' : 'membro adicionado'}, ${updated} ${updated > 1 ? 'membros atualizados' : 'membro atualizado'}.`;
        }
        if (updated) {
            return updated > 1 ? `${updated} membros foram atualizados.` : '1 membro foi atualizado.';
        }
        if (added) {
            return added > 1 ? `${added} membros foram adicionados.` : '1 membro foi adicionado.';
        }
        // Reached when both counts are zero, so an import that changed nothing still gets a
        // message.
        return 'Nenhum membro foi adicionado ou atualizado.';
    },
    importMultiLevelTagsSuccessfulDescription: 'Tags de múltiplos níveis foram adicionadas.',
    // The singular and plural differ in two nouns and the verb, which is why the whole sentence is
    // chosen at once.
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 taxa de diária foi adicionada.' : `${rates} taxas de diárias foram adicionadas.`,
    importSpreadsheet: 'Importar planilha',
    importSpreadsheetLibraryError: 'Falha ao carregar o módulo de planilhas. Verifique sua conexão com a internet e tente novamente.',
    importSuccessfulTitle: 'Importação bem-sucedida',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 tag foi adicionada.' : `${tags} tags foram adicionadas.`),
    invalidFileMessage:
        'O arquivo enviado está vazio ou contém dados inválidos. Por favor, confira se ele está formatado corretamente e tem as informações necessárias antes de enviá-lo novamente.',
    // Quotes both field and value so the user can find the offending cell: "Data" and "abc" give
    // 'O campo ("Data") não aceita "abc".'
    invalidMappedField: ({fieldName, value}) => `Ops! O campo ("${fieldName}") não aceita "${value}". Por favor, revise e tente novamente.`,
    roles: {approveTo: 'Encaminha para', ignore: 'Ignorar', submitTo: 'Envia para'},
    // The reverse of an unmapped field: one field was assigned to several columns.
    singleFieldMultipleColumns: ({fieldName}) =>
        `Ops! Você mapeou um único campo ("${fieldName}") para várias colunas. Por favor, revise e tente novamente.`,
    sizeNotMet: 'O arquivo deve ter mais de 0 bytes',
    upload: 'Carregar uma planilha',
} satisfies TranslationTable['spreadsheet'];
