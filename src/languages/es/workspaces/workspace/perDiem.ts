/*
 * Holds the Spanish texts about per diem rates as one object that is checked against its section
 * of the translation table type. Fixed wording is stored as strings, while texts that need plural
 * forms, a destination or a link are functions that build their result when called.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const perDiem = {
    amount: 'Cantidad',
    // Takes no count and returns both forms, so the choice is made outside this object: 1 rate
    // calls for `one`, 3 rates call for `other`. Both keys have to stay, even if a wording
    // happened to be the same for each.
    areYouSureDelete: () => ({
        one: '¿Estás seguro de que quieres eliminar esta tasa?',
        other: '¿Estás seguro de que quieres eliminar estas tasas?',
    }),
    deletePerDiemRate: 'Eliminar tasa per diem',
    deleteRates: () => ({one: 'Eliminar tasa', other: 'Eliminar tasas'}),
    // The destination is inserted as given, so "Madrid" ends the sentence with "per diem de
    // Madrid." It must already be in its display form.
    editCurrencySubtitle: ({destination}) => `Actualizar esta moneda la modificará para todas las subtasas per diem de ${destination}.`,
    editDestinationSubtitle: ({destination}) => `Actualizar este destino lo modificará para todas las subtasas per diem de ${destination}.`,
    editPerDiemRate: 'Editar tasa per diem',
    editPerDiemRates: 'Editar tasas per diem',
    emptyList: {
        subtitle:
            'Establece dietas per diem para controlar el gasto diario de los empleados. Importa las tarifas desde una hoja de cálculo para comenzar.',
        title: 'Per diem',
    },
    findPerDiemRate: 'Encontrar tasa per diem',
    importPerDiemRates: 'Importar tasas per diem',
    // Reads the link from CONST at call time, not while the module loads. The result is markup, so
    // the tags have to stay paired when the wording changes.
    subtitle: () =>
        `<muted-text>Establece las tasas per diem para controlar los gastos diarios de los empleados. <a href="${CONST.DEEP_DIVE_PER_DIEM}">Más información</a>.</muted-text>`,
} satisfies TranslationTable['workspace']['perDiem'];
