/*
 * Supplies the Dutch tooltip texts of the product tour as one constant object. The closing
 * satisfies clause checks its keys against the productTrainingTooltip part of TranslationTable at
 * compile time, while the constant keeps its own inferred type.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Tooltip bodies carry their own tooltip and strong tags, so keep these balanced when rewording.
 * The \n escapes put a line break inside the sentence, and tryItOut is a bare label without tags.
 */
export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Hier vind je je <strong>Sidekar-accounts</strong></tooltip>',
    outstandingFilter: '<tooltip>Filter op onkosten\ndie <strong>goedkeuring nodig hebben</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Hernoem uw opgeslagen zoekopdrachten</strong> hier!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Verstuur deze bon om\n<strong>de proefrit te voltooien!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip><strong>Dien nu je uitgave in</strong> en kijk\nwat er gebeurt!</tooltip>',
        main: '<tooltip><strong>Scan onze testbon</strong> om te zien hoe het werkt!</tooltip>',
        manager: '<tooltip>Kies onze <strong>testmanager</strong> om het te proberen!</tooltip>',
        tryItOut: 'Probeer het',
    },
    valetorLHNGBR: '<tooltip>Begin <strong>hier!</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
