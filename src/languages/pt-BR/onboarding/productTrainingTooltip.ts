/*
 * Holds the Brazilian Portuguese text of the product training tooltips as one constant object,
 * checked against its slice of the translation table. Most entries carry their own markup, so
 * whatever displays them has to interpret tags rather than print the raw string.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keep the tooltip tags balanced when editing, and note that \n forces a line break at that point.
 * The button-like tryItOut is plain text without tags.
 */
export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Acesse suas <strong>contas Sidekar</strong> aqui</tooltip>',
    outstandingFilter: '<tooltip>Filtrar despesas\nque <strong>precisam de aprovação</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Renomeie suas buscas salvas</strong> aqui!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Envie este recibo para\n<strong>concluir o test drive!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>Agora <strong>envie sua despesa</strong> e veja a\nmágica acontecer!</tooltip>',
        main: '<tooltip><strong>Digitalize nosso recibo de teste</strong> para ver como funciona!</tooltip>',
        manager: '<tooltip>Escolha nosso <strong>gerente de teste</strong> para experimentar!</tooltip>',
        tryItOut: 'Experimentar',
    },
    valetorLHNGBR: '<tooltip>Comece <strong>aqui!</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
