/*
 * Provides the Spanish texts for importing a spreadsheet, from choosing a file through mapping its
 * columns to the success or error message. Fixed texts are plain strings, while those that need a
 * name, a count or a link are functions. Most counted messages choose singular or plural on the
 * spot, but the member confirmation hands back both forms and leaves the choice to its caller.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';
import {counted} from './wording';

export const spreadsheet = {
    chooseSpreadsheet:
        '<muted-link>Elige la hoja de cálculo que quieres importar. Formatos admitidos: .csv, .txt, .xls y .xlsx.</muted-link>',
    // Variant of chooseSpreadsheet for multi-level tags: it links to an article about the formats
    // instead of listing file extensions.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Elige la hoja de cálculo que quieres importar. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Más información</a> sobre los formatos admitidos.</muted-link>`,
    column: ({name}) => `Columna ${name}`,
    downloadCSV: 'Descargar CSV',
    downloadFailed: 'Error en la descarga',
    dragAndDrop:
        '<muted-link>Arrastra y suelta aquí tu hoja de cálculo, o elige un archivo abajo. Formatos admitidos: .csv, .txt, .xls y .xlsx.</muted-link>',
    // Makes the same swap for the drag-and-drop text, with the same article link, so the two
    // should change together.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Arrastra y suelta aquí tu hoja de cálculo, o elige un archivo abajo. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Más información</a> sobre los formatos admitidos.</muted-link>`,
    emptyMappedField: ({fieldName}) => `¡Ups! El campo "${fieldName}" contiene uno o más valores vacíos. Revísalo e inténtalo de nuevo.`,
    // Concerns a required field with no column at all, whereas emptyMappedField concerns a mapped
    // column that has blank values.
    fieldNotMapped: ({fieldName}) => `¡Ups! No se ha asignado el campo obligatorio "${fieldName}". Revísalo e inténtalo de nuevo.`,
    fileContainsHeader: 'El archivo contiene encabezados de columna',
    import: 'Importar hoja de cálculo',
    // Only exactly 1 takes the singular; 0 falls to the plural and gives "Se han añadido 0
    // categorías."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? 'Se ha añadido 1 categoría.' : `Se han añadido ${categories} categorías.`,
    importDescription: 'Elige qué campos de tu hoja de cálculo quieres asignar con el desplegable que hay junto a cada columna importada.',
    importFailedDescription:
        'Comprueba que todos los campos estén bien completados e inténtalo de nuevo. Si el problema persiste, contacta con Valetor.',
    importFailedTitle: 'Error en la importación',
    // Returns an object with both plural forms, not a finished string. The singular is fixed text
    // because it never shows a number.
    importMemberConfirmation: () => ({
        one: 'Confirma los datos del nuevo miembro que se añadirá al espacio de trabajo con esta importación. Los miembros actuales no recibirán cambios de rol ni mensajes de invitación.',
        // Receives the count from whoever picks the form: 3 gives "los 3 nuevos miembros".
        other: (count) =>
            `Confirma los datos de los ${count} nuevos miembros que se añadirán al espacio de trabajo con esta importación. Los miembros actuales no recibirán cambios de rol ni mensajes de invitación.`,
    }),
    // Zero and undefined are both falsy, so either one means that nothing of that kind happened.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Must be tested first, since the branches below mention one count each and would drop the
        // other. With added 2 and updated 1 the result is "2 miembros añadidos, 1 miembro
        // actualizado."
        if (added && updated) {
            return `${counted(added, 'miembro añadido')}, ${counted(updated, 'miembro actualizado')}.`;
        }
        // Reaching this point with updated set means that added is zero or missing.
        if (updated) {
            return updated === 1 ? '1 miembro ha sido actualizado.' : `${updated} miembros han sido actualizados.`;
        }
        if (added) {
            return added === 1 ? 'Se ha agregado 1 miembro.' : `Se han agregado ${added} miembros.`;
        }
        // Left for an import that changed no one, so the user still gets a message.
        return 'No se han añadido ni actualizado miembros.';
    },
    importMultiLevelTagsSuccessfulDescription: 'Se han añadido las etiquetas multinivel.',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? 'Se ha añadido 1 tasa per diem.' : `Se han añadido ${rates} tasas per diem.`,
    importSpreadsheet: 'Importar hoja de cálculo',
    importSpreadsheetLibraryError:
        'No se pudo cargar el módulo de hojas de cálculo. Comprueba tu conexión a internet e inténtalo de nuevo.',
    importSuccessfulTitle: 'Importación completada',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? 'Se ha añadido 1 etiqueta.' : `Se han añadido ${tags} etiquetas.`),
    invalidFileMessage:
        'El archivo que subiste está vacío o contiene datos no válidos. Comprueba que tenga el formato correcto y la información necesaria antes de volver a subirlo.',
    // Quotes the rejected value as well as the field, so the user can look for it in the file.
    invalidMappedField: ({fieldName, value}) =>
        `¡Ups! El campo "${fieldName}" no admite el valor "${value}". Revísalo e inténtalo de nuevo.`,
    roles: {approveTo: 'Reenvía a', ignore: 'Ignorar', submitTo: 'Envía a'},
    // The reverse of fieldNotMapped: here one field was given to several columns.
    singleFieldMultipleColumns: ({fieldName}) =>
        `¡Ups! Has asignado el campo "${fieldName}" a varias columnas. Revísalo e inténtalo de nuevo.`,
    sizeNotMet: 'El archivo debe ocupar más de 0 bytes',
    upload: 'Subir una hoja de cálculo',
} satisfies TranslationTable['spreadsheet'];
