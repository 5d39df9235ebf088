/*
 * Gives the Spanish wording of the product tour tooltips as one plain object, checked at compile
 * time against its section of the shared translation table; the import is type-only and leaves
 * nothing behind at run time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Tags and line breaks belong to the values, so keep them paired when rewording; tryItOut is plain
 * text.
 */
export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Accede a tus <strong>cuentas Sidekar</strong> aquí</tooltip>',
    outstandingFilter: '<tooltip>Filtra los gastos\nque <strong>necesitan aprobación</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Renombra tus búsquedas guardadas</strong> aquí</tooltip>',
    scanTestDriveTooltip: '<tooltip>¡Envía este recibo para\n<strong>completar la prueba</strong>!</tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>Ahora, <strong>envía tu gasto y</strong>\n¡observa cómo ocurre la magia!</tooltip>',
        main: '<tooltip>¡<strong>Escanea nuestro recibo de prueba</strong> para ver cómo funciona!</tooltip>',
        manager: '<tooltip>¡Elige a <strong>nuestro gerente</strong> de prueba para probarlo!</tooltip>',
        tryItOut: 'Prueba esto',
    },
    valetorLHNGBR: '<tooltip>¡Comienza <strong>aquí</strong>!</tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
