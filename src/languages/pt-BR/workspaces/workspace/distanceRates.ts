/*
 * Supplies the Brazilian Portuguese text for managing a workspace's distance rates, from adding
 * and finding them to the prompts and errors shown along the way. Wording that must agree with the
 * number of rates comes from functions that return a singular and a plural form together. The
 * satisfies clause checks the object against the shared table type while keeping its own inferred
 * type.
 */
import type {TranslationTable} from '@src/languages/types';

export const distanceRates = {
    addRate: 'Adicionar taxa',
    // Takes no count, so the reader of the result must choose between one and other. Neither form
    // prints a number, which is why plain strings are enough here.
    areYouSureDelete: () => ({
        one: 'Tem certeza de que deseja excluir esta taxa?',
        other: 'Tem certeza de que deseja excluir essas taxas?',
    }),
    centrallyManage: 'Gerencie as taxas em um só lugar, registre em milhas ou quilômetros e defina uma categoria padrão.',
    deleteDistanceRate: 'Excluir taxa de distância',
    deleteRates: () => ({one: 'Excluir taxa', other: 'Excluir taxas'}),
    disableRates: () => ({one: 'Desativar taxa', other: 'Desativar taxas'}),
    distance: 'Distância',
    enableRate: 'Habilitar taxa',
    enableRates: () => ({one: 'Habilitar taxa', other: 'Habilitar taxas'}),
    errors: {
        existingRateName: 'Já existe uma taxa de distância com este nome',
        rateNameRequired: 'O nome da taxa é obrigatório',
    },
    findRate: 'Buscar taxa',
    oopsNotSoFast: 'Ops! Não tão rápido...',
    rate: 'Taxa',
    status: 'Status',
    taxFeatureNotEnabledMessage:
        '<muted-text>Para usar este recurso, os impostos devem estar ativados no espaço de trabalho. Acesse <a href="#">Mais recursos</a> para ativá-los.</muted-text>',
    trackTax: 'Controlar imposto',
    unit: 'Unidade',
    workspaceNeeds: 'Um espaço de trabalho precisa de pelo menos uma taxa de distância ativada.',
} satisfies TranslationTable['workspace']['distanceRates'];
