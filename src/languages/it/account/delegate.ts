/*
 * Gives the Italian texts for letting other members act in an account and for switching between
 * accounts. Role names and descriptions are looked up in two private maps, and the exported
 * functions turn a missing result into an empty string. The other functions insert an email, a
 * contact method or a name into a sentence.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup typed as string or undefined, so the code below has to handle a role
 * without an entry.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Completo', submitter: 'Limitato'};

/**
 * Keep the keys equal to those of ROLE_NAMES: a role added to one map only would show a name with
 * no description, or the reverse.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Consenti a un altro membro di eseguire tutte le azioni nel tuo account, per tuo conto. Include chat, invii, approvazioni, pagamenti, aggiornamenti delle impostazioni e altro.',
    submitter:
        'Consenti a un altro membro di eseguire la maggior parte delle azioni nel tuo account, per tuo conto. Esclude approvazioni, pagamenti, rifiuti e sospensioni.',
};

export const delegate = {
    accessLevel: 'Livello di accesso',
    accessLevelDescription:
        "Scegli un livello di accesso qui sotto. Sia l'accesso Completo sia quello Limitato consentono ai sidekar di vedere tutte le conversazioni e le spese.",
    addSidekar: 'Aggiungi sidekar',
    changeAccessLevel: 'Cambia livello di accesso',
    // The email is that of the account with unsent changes, not the one in use now.
    changesSetAside: ({email}) =>
        `Alcune modifiche nell'account di ${email} non sono ancora state inviate. Verranno inviate quando tornerai a quell'account.`,
    confirmSidekar: 'Conferma il tuo sidekar qui sotto.',
    // Used when adding a sidekar; the update text below is separate and gives no waiting time.
    enterMagicCode: ({contactMethod}) =>
        `Inserisci il codice magico inviato a ${contactMethod} per aggiungere un sidekar. Dovrebbe arrivare tra un minuto o due.`,
    enterMagicCodeUpdate: ({contactMethod}) => `Inserisci il codice magico inviato a ${contactMethod} per aggiornare il tuo sidekar.`,
    genericError: 'Ops, qualcosa è andato storto. Riprova.',
    makeSureItIsYou: 'Verifichiamo che sia tu',
    membersCanAccessYourAccount: 'Questi membri possono accedere al tuo account:',
    noAccessMessage: 'Come sidekar, non hai accesso a\nquesta pagina. Ci dispiace!\n',
    notAllowed: 'Non così in fretta...',
    // Returns markup with an anchor whose target is read from CONST.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `Come <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">sidekar</a> di ${accountOwnerEmail}, non hai il permesso di eseguire questa azione. Mi dispiace!`,
    onBehalfOfMessage: ({delegator}) => `per conto di ${delegator}`,
    removeSidekar: 'Rimuovi sidekar',
    removeSidekarConfirmation: 'Sei sicuro di voler rimuovere questo sidekar?',
    // The default {} allows a call with no argument; role is then undefined and ?? yields ''. For
    // example, 'all' gives 'Completo', and a role without an entry gives ''.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    // Same fallback as role, so 'submitter' gives its description and a missing role gives ''.
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Accesso Sidekar',
    sidekarDelegatedAccess: 'Sidekar: Accesso delegato',
    sidekarDelegatedAccessDescription: 'Consenti ad altri membri di accedere al tuo account.',
    switchAccount: 'Cambia account:',
    youCanAccessTheseAccounts: 'Puoi accedere a questi account dal selettore di account:',
} satisfies TranslationTable['delegate'];
