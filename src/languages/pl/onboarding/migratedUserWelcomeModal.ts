/*
 * Provides the Polish wording of a welcome dialog for users arriving from the classic version:
 * title, subtitle, three feature lines and two button or help labels. All values are fixed
 * strings, and satisfies checks their keys against TranslationTable.
 */
import type {TranslationTable} from '@src/languages/types';

export const migratedUserWelcomeModal = {
    confirmText: 'Zaczynajmy!',
    features: {
        chat: 'Rozmawiaj przy każdym wydatku, aby szybko wyjaśniać wątpliwości',
        search: 'Lepsze wyszukiwanie w telefonie, przeglądarce i na komputerze',
        valetor: 'Wbudowany asystent Valetor AI, który pomaga automatyzować wydatki',
    },
    helpText: 'Wypróbuj 2-minutowe demo',
    subtitle: 'Znajdziesz tu wszystko, co lubisz w wersji klasycznej, oraz mnóstwo ulepszeń, które jeszcze bardziej ułatwią Ci życie:',
    title: 'Witamy w New Tallivo!',
} satisfies TranslationTable['migratedUserWelcomeModal'];
