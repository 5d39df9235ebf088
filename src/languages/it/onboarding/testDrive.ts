/*
 * Italian texts for the test drive: its banner, its modal with a variant for employees, a quick
 * action and an invitation message. Only the invitation is a function, since it needs the
 * inviter's name.
 */
import type {TranslationTable} from '@src/languages/types';

export const testDrive = {
    banner: {
        currentlyTestDrivingTallivo: 'Stai attualmente provando Tallivo',
        getStarted: 'Inizia',
        readyForTheRealThing: 'Vuoi fare sul serio?',
    },
    // Uses Markdown-style marks, unlike the HTML-style tags in modal.employee.description. The
    // first \n ends the # heading, so removing it would pull the greeting into the title; name
    // "Anna" gives a heading starting "# Anna ti ha invitato".
    employeeInviteMessage: ({name}) =>
        `# ${name} ti ha invitato a provare Tallivo\nCiao! Ho appena ottenuto per noi un *test drive* di Tallivo, il modo *più rapido* di gestire le spese.\n\nEcco una ricevuta di prova per mostrarti come funziona:`,
    modal: {
        confirmText: 'Inizia il test drive',
        description: 'Fai un breve tour del prodotto per ambientarti in fretta.',
        employee: {
            description:
                "<muted-text>Offri <strong>un test drive anche al tuo team!</strong> Inserisci qui sotto l'email del tuo responsabile e inviagli una spesa di prova.</muted-text>",
            email: "Inserisci l'email del tuo responsabile",
            error: 'Questo membro possiede uno spazio di lavoro: per la prova indicane un altro.',
        },
        helpText: 'Salta',
        title: 'Mettici alla prova con un test drive',
    },
    quickAction: {
        takeATwoMinuteTestDrive: 'Fai un test drive di 2 minuti',
    },
} satisfies TranslationTable['testDrive'];
