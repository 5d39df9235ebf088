/*
 * Italian texts for the product training tooltips, kept as one constant object. The satisfies
 * clause checks it against the matching section of TranslationTable at compile time while the
 * object keeps its own inferred type.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Tooltip bodies carry their own wrapper and strong tags, but tryItOut is bare text. The \n in
 * confirmation is a real line break, so keep it when rewording.
 */
export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Accedi ai tuoi <strong>account Sidekar</strong> qui</tooltip>',
    outstandingFilter: '<tooltip>Filtra le spese che <strong>richiedono approvazione</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Rinomina le ricerche salvate</strong> qui!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Invia questa ricevuta per <strong>completare il test drive!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>Ora <strong>invia la tua spesa</strong> e guarda\nla magia!</tooltip>',
        main: '<tooltip><strong>Scansiona la nostra ricevuta di prova</strong> per vedere come funziona!</tooltip>',
        manager: '<tooltip>Scegli il nostro <strong>responsabile di prova</strong> per provare!</tooltip>',
        tryItOut: 'Prova',
    },
    valetorLHNGBR: '<tooltip>Inizia <strong>qui!</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
