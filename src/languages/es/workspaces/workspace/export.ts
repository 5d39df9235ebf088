/*
 * Spanish notice that draft or pending expense reports must be approved or paid before accounting
 * export.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    notReadyDescription:
        'Los borradores o informes de gastos pendientes no se pueden exportar al sistema de contabilidad. Por favor, apruebe o pague estos gastos antes de exportarlos.',
    notReadyHeading: 'No está listo para exportar',
} satisfies TranslationTable['workspace']['export'];
