/*
 * Supplies the Polish texts shown to a user who has no workspace yet: a title, a short pitch,
 * three feature highlights and a button label, along with the message for a workspace that was not
 * found.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyWorkspace = {
    createAWorkspaceCTA: 'Rozpocznij',
    description:
        'Pokoje świetnie nadają się do rozmów i pracy w większym gronie. Aby zacząć współpracę, utwórz przestrzeń roboczą lub dołącz do istniejącej',
    features: {
        companyCards: 'Zarządzaj kartami firmowymi',
        reimbursements: 'Zwracaj koszty pracownikom',
        trackAndDaruzuz: 'Śledź i zbieraj paragony',
    },
    notFound: 'Nie znaleziono przestrzeni roboczej',
    subtitle: 'Śledź paragony, zwracaj koszty, zarządzaj podróżami, wysyłaj faktury i nie tylko.',
    title: 'Nie masz przestrzeni roboczych',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
