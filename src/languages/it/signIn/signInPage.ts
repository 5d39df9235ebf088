/*
 * Holds the Italian sign-in texts for several outcomes: a code sent to a login, a login with no
 * account, suspended email or phone, a login that belongs to another account, and company single
 * sign-on. Titles are separate from the messages, and the messages that name a login are
 * functions.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    codeSentTo: ({login}) => `Inserisci il codice magico che abbiamo inviato a ${login}. Dovrebbe arrivare tra un minuto o due.`,
    emailSuspendedTitle: 'Le nostre email non ti arrivano',
    newCodeSent: 'Ti abbiamo inviato un nuovo codice.',
    // Worded for a login without an account: the code is promised for after sign-up, whereas
    // codeSentTo says it has already gone out.
    newHere: ({login}) => `Non esiste ancora un account per ${login}. Iscriviti e ti invieremo un codice magico.`,
    newHereTitle: 'Piacere di conoscerti',
    orSignInWith: 'oppure accedi con',
    phoneSuspendedTitle: 'I nostri messaggi non ti arrivano',
    phoneValidatedTitle: 'Il tuo numero funziona di nuovo',
    secondaryLoginTitle: 'Questo login appartiene a un altro account',
    singleSignOn: 'Accedi con il single sign-on',
    singleSignOnRequired: ({login}) => `L'azienda di ${login} fa accedere i propri collaboratori da una pagina dedicata.`,
    singleSignOnTitle: 'Accedi tramite la tua azienda',
    startHere: 'Che sia la prima volta o un ritorno, si comincia dalla tua email o dal tuo numero di telefono.',
    title: 'Che bello vederti',
    titleCodeByEmail: 'Controlla la posta',
    titleCodeByPhone: 'Controlla i messaggi',
} satisfies TranslationTable['signInPage'];
