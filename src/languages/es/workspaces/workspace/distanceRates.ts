/*
 * Spanish texts for managing distance rates and their tax and unit settings. Actions that can
 * cover several rates are functions returning an object with a one form and an other form. Those
 * functions do not choose between the forms; the code that reads the object does, based on its own
 * count.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Agregar tasa',
    // Both forms are complete questions without a number, so the count affects only which one is
    // picked, not the text itself.
    areYouSureDelete: () => ({
        one: '¿Estás seguro de que quieres eliminar esta tasa?',
        other: '¿Estás seguro de que quieres eliminar estas tasas?',
    }),
    centrallyManage:
        'Gestiona centralizadamente las tasas, elige si contabilizar en millas o kilómetros, y define una categoría por defecto',
    deleteDistanceRate: 'Eliminar tasa de distancia',
    deleteRates: () => ({one: 'Eliminar tasa', other: 'Eliminar tasas'}),
    disableRates: () => ({one: 'Desactivar tasa', other: 'Desactivar tasas'}),
    distance: 'Distancia',
    enableRate: 'Activar tasa',
    // The one form repeats the text of enableRate, so reword the two together.
    enableRates: () => ({one: 'Activar tasa', other: 'Activar tasas'}),
    errors: {
        existingRateName: 'Ya existe una tasa de distancia con este nombre',
        rateNameRequired: 'El nombre de la tasa es obligatorio',
    },
    findRate: 'Encontrar tasa',
    oopsNotSoFast: '¡Ups! No tan rápido...',
    rate: 'Tasa',
    status: 'Estado',
    taxFeatureNotEnabledMessage:
        '<muted-text>Los impuestos deben estar activados en el espacio de trabajo para poder utilizar esta función. Dirígete a <a href="#">Más características</a> para hacer ese cambio.</muted-text>',
    trackTax: 'Hacer seguimiento de impuestos',
    unit: 'Unidad',
    workspaceNeeds: 'Un espacio de trabajo necesita al menos una tasa de distancia activa.',
} satisfies TranslationTable['workspace']['distanceRates'];
