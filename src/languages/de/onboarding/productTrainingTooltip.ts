import type {TranslationTable} from '@src/languages/types';

export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Ihre <strong>Sidekar-Konten</strong> finden Sie hier</tooltip>',
    outstandingFilter: '<tooltip>Filtern Sie nach Ausgaben, die eine <strong>Genehmigung benötigen</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Benennen Sie Ihre gespeicherten Suchen</strong> hier um!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Senden Sie diesen Beleg, um <strong>die Probefahrt abzuschließen!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip><strong>Reichen Sie Ihre Ausgabe ein</strong> und sehen Sie, was passiert!</tooltip>',
        main: '<tooltip><strong>Möchten Sie sehen, wie Scan funktioniert?</strong> Probieren Sie einen Testbeleg aus!</tooltip>',
        manager: '<tooltip>Wählen Sie unseren <strong>Testmanager</strong>, um es auszuprobieren!</tooltip>',
        tryItOut: 'Probieren Sie es aus',
    },
    valetorLHNGBR: '<tooltip>Hier <strong>loslegen!</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
