import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Sie testen derzeit Tallivo',
        getStarted: 'Loslegen',
        readyForTheRealThing: 'Bereit, richtig loszulegen?',
    },
    employeeInviteMessage: ({name}) =>
        `# ${name} hat dich eingeladen, Tallivo auszuprobieren\nHey! Ich habe uns gerade eine Probefahrt mit Tallivo besorgt, dem *schnellsten Weg*, Ausgaben zu verwalten.\n\nHier ist ein *Testbeleg*, um dir zu zeigen, wie es funktioniert:`,
    modal: {
        confirmText: 'Testversion starten',
        description: 'Machen Sie eine kurze Produkttour, um sich schnell zurechtzufinden.',
        employee: {
            description:
                '<muted-text>Holen Sie auch Ihrem Team <strong>eine Probefahrt!</strong> Geben Sie einfach unten die E-Mail-Adresse Ihres Chefs ein und senden Sie ihm eine Testausgabe.</muted-text>',
            email: 'Geben Sie die E-Mail-Adresse Ihres Chefs ein',
            error: 'Dieses Mitglied besitzt bereits einen Arbeitsbereich. Bitte geben Sie zum Testen ein anderes Mitglied ein.',
        },
        helpText: 'Überspringen',
        title: 'Probieren Sie uns aus',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Machen Sie eine 2-minütige Probefahrt',
    },
} satisfies TranslationTable['testDrive'];
