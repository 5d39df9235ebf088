/*
 * Contains the Polish hints shown while users learn the product. Except for the short tryItOut
 * label, each string is wrapped in a tooltip tag and uses strong tags for the words to stress.
 * Keep the tags paired when rewording; a \n inside a string is a deliberate line break.
 */
import type {TranslationTable} from '@src/languages/types';

export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Uzyskaj dostęp do <strong>kont Sidekar</strong> tutaj</tooltip>',
    outstandingFilter: '<tooltip>Filtruj wydatki,\nktóre <strong>wymagają zatwierdzenia</strong></tooltip>',
    saveSearchTooltip: '<tooltip>Tutaj <strong>zmienisz nazwy zapisanych wyszukiwań</strong>!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Wyślij ten paragon, aby\n<strong>ukończyć test!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>Teraz <strong>prześlij wydatek</strong> i zobacz,\njak dzieje się magia!</tooltip>',
        main: '<tooltip><strong>Zeskanuj nasz testowy paragon</strong> i zobacz, jak to działa!</tooltip>',
        manager: '<tooltip>Wybierz naszego <strong>testowego menedżera</strong>, aby to wypróbować!</tooltip>',
        tryItOut: 'Wypróbuj',
    },
    valetorLHNGBR: '<tooltip>Rozpocznij <strong>tutaj!</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
