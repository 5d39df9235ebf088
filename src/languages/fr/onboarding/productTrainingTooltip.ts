/*
 * Supplies the French wording of short product hints covering account switching, expense
 * filtering, saved searches and a test receipt scan. All values are constant strings, so a caller
 * reads them by key and passes nothing in.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The tooltip and strong tags belong to the strings and must stay paired when wording changes;
 * tryItOut alone carries no markup. Each \n is a real line break.
 */
export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Accédez ici à vos <strong>comptes Sidekar</strong></tooltip>',
    outstandingFilter: '<tooltip>Filtrez les dépenses\n<strong>à approuver</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Renommez vos recherches enregistrées</strong> ici !</tooltip>',
    scanTestDriveTooltip: "<tooltip>Envoyez ce reçu pour\n<strong>terminer l'essai !</strong></tooltip>",
    scanTestTooltip: {
        confirmation: '<tooltip>Maintenant, <strong>soumettez votre dépense</strong> et laissez\nla magie opérer !</tooltip>',
        main: '<tooltip><strong>Scannez notre reçu de test</strong> pour voir comment ça marche !</tooltip>',
        manager: '<tooltip>Choisissez notre <strong>responsable de test</strong> pour essayer !</tooltip>',
        tryItOut: 'Essayer',
    },
    valetorLHNGBR: '<tooltip>Commencer <strong>ici !</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
