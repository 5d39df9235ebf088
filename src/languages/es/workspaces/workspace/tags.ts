/*
 * Holds the Spanish wording for managing a workspace's tags: adding, editing, importing, switching
 * levels and the errors along the way. Fixed sentences are plain strings, while texts that depend
 * on runtime values are arrow functions that build the sentence on each call. Several of those
 * functions return HTML with links, so their result has to be rendered as markup. The closing
 * satisfies check compares keys and parameters with the shared translation type, which also gives
 * the untyped destructured arguments their types.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Texts split into prompt1, prompt2 and so on are fragments of one message and must be joined in
 * numeric order. The later fragments begin with a space, so plain concatenation gives "¿Estás
 * seguro? Las etiquetas existentes se sobrescribirán, pero puedes descargar una copia de seguridad
 * primero." Dropping a leading space would glue two words together.
 */
export const tags = {
    addTag: 'Añadir etiqueta',
    approverDescription: 'Aprobador',
    cannotDeleteOrDisableAllTags: {
        description: 'Debe quedar al menos una etiqueta activa porque tu espacio de trabajo requiere etiquetas.',
        title: 'No se pueden eliminar ni desactivar todas las etiquetas',
    },
    cannotMakeAllTagsOptional: {
        description: 'Debe quedar al menos una etiqueta obligatoria porque la configuración de tu espacio de trabajo requiere etiquetas.',
        title: 'No todas las etiquetas pueden ser opcionales',
    },
    cannotMakeTagListRequired: {
        description: 'Solo puedes hacer obligatoria una lista de etiquetas si tu espacio de trabajo tiene varios niveles de etiquetas.',
        title: 'La lista de etiquetas no puede ser obligatoria',
    },
    configureMultiLevelTags: 'Configura etiquetas multinivel',
    customTagName: 'Nombre de etiqueta personalizado',
    deleteFailureMessage: 'Se ha producido un error al intentar eliminar la etiqueta. Por favor, inténtalo más tarde.',
    deleteTag: 'Eliminar etiqueta',
    deleteTagConfirmation: '¿Estás seguro de que quieres eliminar esta etiqueta?',
    deleteTags: 'Eliminar etiquetas',
    deleteTagsConfirmation: '¿Estás seguro de que quieres eliminar estas etiquetas?',
    // Mixes two link sources: the help address is a shared constant, while the spreadsheet link
    // comes from the caller and goes into the href unchanged.
    dependentMultiLevelTagsSubtitle: ({importSpreadsheetLink}) =>
        `<muted-text>Estás usando <a href="${CONST.IMPORT_TAGS_TALLIVO_URL_DEPENDENT_TAGS}">etiquetas dependientes</a>. Puedes <a href="${importSpreadsheetLink}">reimportar una hoja de cálculo</a> para actualizar tus etiquetas.</muted-text>`,
    disableTag: 'Desactivar etiqueta',
    disableTags: 'Desactivar etiquetas',
    editTag: 'Editar etiqueta',
    editTags: 'Editar etiquetas',
    emptyTags: {
        subtitle: 'Añade una etiqueta para hacer un seguimiento de proyectos, ubicaciones, departamentos y más.',
        // Takes no arguments yet is still a function, so callers must call it to get the text. The
        // plain subtitle above is a separate, link-free wording and has to be edited along with
        // this one.
        subtitleHTML: () =>
            `<muted-text><centered-text>Añade etiquetas para hacer un seguimiento de proyectos, ubicaciones, departamentos y más. <a href="${CONST.IMPORT_TAGS_TALLIVO_URL}">Obtén más información</a> sobre el formato de los archivos de etiquetas para importar.</centered-text></muted-text>`,
        // Replaces the usual invitation to add tags when they come from an accounting connection,
        // and sends the user to the accounting page to make changes.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Tus etiquetas se están importando actualmente desde una conexión de contabilidad. Dirígete a <a href="${accountingPageURL}">contabilidad</a> para hacer cualquier cambio.</centered-text></muted-text>`,
        title: 'No has creado ninguna etiqueta',
    },
    enableTag: 'Activar etiqueta',
    enableTags: 'Activar etiquetas',
    existingTagError: 'Ya existe una etiqueta con este nombre',
    findTag: 'Encontrar etiquetas',
    genericFailureMessage: 'Se ha producido un error al actualizar la etiqueta. Por favor, inténtelo nuevamente.',
    glCode: 'Código de Libro Mayor',
    importMultiLevelTags: {
        firstRowTitle: 'La primera fila es el título de cada lista de etiquetas',
        glAdjacentColumn: 'Hay un código GL en la columna contigua',
        independentTags: 'Son etiquetas independientes',
    },
    importMultiLevelTagsSupportingText: 'Esta es una vista previa de tus etiquetas. Si todo está bien, haz clic abajo para importarlas.',
    importTags: 'Importar etiquetas',
    importTagsSupportingText: 'Clasifica tus gastos con un tipo de etiqueta o con varios.',
    // The connection name becomes part of the link text, so "Xero" reads "configuración de Xero".
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Las etiquetas de abajo se importan desde la <a href="${settingsLink}">configuración de ${connectionName}</a>.`,
    // The asterisks are part of the returned string and mark the emphasised words, so with 4
    // columns the text contains "*4 columnas*". Whatever displays it has to interpret them.
    importedTagsMessage: ({columnCounts}) =>
        `Hemos encontrado *${columnCounts} columnas* en su hoja de cálculo. Seleccione *Nombre* junto a la columna que contiene los nombres de las etiquetas. También puede seleccionar *Activada* junto a la columna que establece el estado de la etiqueta.`,
    invalidTagNameError: 'El nombre de la etiqueta no puede ser 0. Por favor, elige un valor diferente.',
    notRequireTags: 'No requerir etiquetas',
    overrideMultiTagWarning: {
        prompt1: '¿Estás seguro?',
        prompt2: ' Las etiquetas existentes se sobrescribirán, pero puedes',
        prompt3: ' descargar una copia de seguridad',
        prompt4: ' primero.',
        title: 'Importar etiquetas',
    },
    requireTag: 'Requerir etiqueta',
    requireTags: 'Requerir etiquetas',
    requiresTag: 'Los miembros deben etiquetar todos los gastos',
    subtitle: 'Las etiquetas permiten clasificar los costes con más detalle.',
    switchSingleToMultiLevelTagWarning: {
        prompt1: 'Cambiar el nivel de etiquetas eliminará todas las etiquetas actuales.',
        prompt2: ' Te recomendamos primero',
        prompt3: ' descargar una copia de seguridad',
        prompt4: ' exportando tus etiquetas.',
        prompt5: ' Aprende más',
        prompt6: ' sobre los niveles de etiquetas.',
        title: 'Cambiar niveles de etiquetas',
    },
    // Returns a set of plural forms instead of a sentence, and the choice between them happens
    // outside. The singular is fixed text, while the other form is a function that needs the
    // number: 3 gives "3 etiquetas".
    tagCount: () => ({one: '1 etiqueta', other: (count) => `${count} etiquetas`}),
    tagLevel: {
        multiLevel: 'Etiquetas multinivel',
        singleLevel: 'Nivel único de etiquetas',
    },
    tagName: 'Nombre de etiqueta',
    tagRequiredError: 'El nombre de la etiqueta es obligatorio',
    tagRules: 'Reglas de etiquetas',
    trackBillable: 'Permitir marcar gastos como facturables',
    updateGLCodeFailureMessage: 'Se ha producido un error al actualizar el Código de Libro Mayor. Por favor, inténtelo nuevamente.',
} satisfies TranslationTable['workspace']['tags'];
