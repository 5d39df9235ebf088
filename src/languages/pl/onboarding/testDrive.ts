/*
 * Holds the Polish wording of the product test drive: banner, dialog, quick action and the
 * invitation sent to a colleague. Only the invitation is built from a value; the rest is fixed
 * text.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Obecnie testujesz Tallivo',
        getStarted: 'Rozpocznij',
        readyForTheRealThing: 'Chcesz zacząć na serio?',
    },
    // The leading "# " makes the first line a heading, so the \n after it must stay or the
    // greeting would join the heading. The text ends with a colon because it introduces the test
    // receipt.
    employeeInviteMessage: ({name}) =>
        `# ${name} zaprosił Cię do wypróbowania Tallivo\nCześć! Mam dla nas *jazdę próbną* z Tallivo, *najszybszym sposobem* na rozliczanie wydatków.\n\nOto testowy paragon, który pokaże Ci, jak to działa:`,
    modal: {
        confirmText: 'Rozpocznij jazdę próbną',
        description: 'Obejrzyj krótką prezentację produktu, aby szybko się wdrożyć.',
        employee: {
            description:
                '<muted-text>Zaproś <strong>na jazdę próbną także swój zespół!</strong> Wprowadź poniżej e-mail przełożonego i wyślij mu testowy wydatek.</muted-text>',
            email: 'Wprowadź e-mail przełożonego',
            error: 'Ta osoba ma już własną przestrzeń roboczą. Podaj do testu kogoś innego.',
        },
        helpText: 'Pomiń',
        title: 'Wybierz się z nami na jazdę próbną',
    },
    quickAction: {
        takeATwoMinuteTestDrive: '2-minutowa jazda próbna',
    },
} satisfies TranslationTable['testDrive'];
