/*
 * Polish texts for closing an account: the warning that it is permanent, the request to confirm by
 * entering the default contact method, and the message shown when closing is blocked.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Zamknij konto',
    closeAccountPermanentlyDeleteData: 'Czy na pewno chcesz usunąć swoje konto? Wszystkie nierozliczone wydatki zostaną trwale usunięte.',
    closeAccountWarning: 'Zamknięcia konta nie można cofnąć.',
    defaultContact: 'Domyślna metoda kontaktu:',
    enterDefaultContact: 'Wprowadź domyślną metodę kontaktu',
    enterDefaultContactToConfirm:
        'Aby potwierdzić zamknięcie konta, wprowadź swoją domyślną metodę kontaktu. Twoja domyślna metoda kontaktu to:',
    enterMessageHere: 'Wpisz wiadomość',
    enterYourDefaultContactMethod: 'Aby zamknąć konto, wprowadź swoją domyślną metodę kontaktu.',
    // Covers a sole administrator, who must first hand over the role or delete the workspace; the
    // workspace name is inserted unchanged.
    onlyAdmin: ({workspaceName}) =>
        `Jesteś jedynym administratorem przestrzeni ${workspaceName}. Zanim zamkniesz konto, nadaj tę rolę innemu członkowi albo usuń tę przestrzeń roboczą.`,
    reasonForLeavingPrompt: 'Szkoda, że odchodzisz! Powiesz nam dlaczego, abyśmy mogli się poprawić?',
} satisfies TranslationTable['closeAccountPage'];
