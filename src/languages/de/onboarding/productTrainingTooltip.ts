import type {TranslationTable} from '@src/languages/types';

export const productTrainingTooltip = {
    accountSwitcher: '<tooltip>Zugriff auf Ihre <strong>Sidekar-Konten</strong> hier</tooltip>',
    outstandingFilter: '<tooltip>Filter für Ausgaben, die <strong>Genehmigung erforderlich</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Benennen Sie Ihre gespeicherten Suchen um</strong> hier!</tooltip>',
    scanTestDriveTooltip: '<tooltip>Diesen Beleg senden an <strong>Beenden Sie die Probefahrt!</strong></tooltip>',
    scanTestTooltip: {
        confirmation: '<tooltip>Jetzt, <strong>Reichen Sie Ihre Ausgaben ein</strong> und sieh zu, wie die Magie geschieht!</tooltip>',
        main: '<tooltip><strong>Möchten Sie sehen, wie Scan funktioniert?</strong> Probieren Sie einen Testbeleg aus!</tooltip>',
        manager: '<tooltip>Wählen Sie unsere <strong>Testmanager</strong>, um es auszuprobieren!</tooltip>',
        tryItOut: 'Probieren Sie es aus',
    },
    valetorLHNGBR: '<tooltip>Loslegen <strong>hier!</strong></tooltip>',
} satisfies TranslationTable['productTrainingTooltip'];
