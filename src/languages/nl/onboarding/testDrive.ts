/*
 * Provides the Dutch texts for a trial run of the product: a banner, a start dialog, a quick
 * action and an invitation to a colleague. The invitation is built per sender, while the rest are
 * fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Je maakt nu een proefrit met Tallivo',
        getStarted: 'Aan de slag',
        readyForTheRealThing: 'Klaar voor het echte werk?',
    },
    // Builds a Markdown message: the leading # turns the first line into a heading, \n ends that
    // heading and \n\n starts a new paragraph. The closing colon leads into a test receipt that is
    // expected to follow the text.
    employeeInviteMessage: ({name}) =>
        `# ${name} heeft je uitgenodigd om Tallivo uit te proberen\nHey! Ik heb voor ons een proefrit geregeld met Tallivo, de snelste manier om onkosten te beheren.\n\nHier is een *testbon* om je te laten zien hoe het werkt:`,
    modal: {
        confirmText: 'Proefrit starten',
        description: 'Doe een korte producttour om snel op weg te zijn.',
        employee: {
            description:
                '<muted-text>Geef je team <strong>ook een proefrit!</strong> Vul hieronder het e-mailadres van je baas in en stuur hen een testuitgave.</muted-text>',
            email: 'Voer het e-mailadres van uw baas in',
            error: 'Dat lid heeft al een werkruimte. Voer alstublieft een ander lid in om te testen.',
        },
        helpText: 'Overslaan',
        title: 'Maak een proefrit met ons',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Neem een proefrit van 2 minuten',
    },
} satisfies TranslationTable['testDrive'];
