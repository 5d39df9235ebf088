/*
 * Polish texts for letting another member act on one's account and for switching between accounts.
 * Role names and descriptions sit in two lookup tables keyed by role, and the role and
 * roleDescription entries read from them. The other functions insert an email, a contact method or
 * a name into a sentence.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Must have the same keys as ROLE_DESCRIPTIONS; a role added to one table alone would show a name
 * without a description, or the reverse.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Pełny', submitter: 'Ograniczony'};

const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Zezwól innemu członkowi na podejmowanie wszystkich działań na Twoim koncie w Twoim imieniu. Obejmuje to czat, zgłoszenia, zatwierdzenia, płatności, aktualizacje ustawień i więcej.',
    submitter:
        'Zezwól innemu członkowi na podejmowanie większości działań na Twoim koncie w Twoim imieniu. Wyklucza zatwierdzenia, płatności, odrzucenia i wstrzymania.',
};

export const delegate = {
    accessLevel: 'Poziom dostępu',
    accessLevelDescription:
        'Wybierz poziom dostępu. Zarówno dostęp pełny, jak i ograniczony pozwala sidekarom przeglądać wszystkie rozmowy i wydatki.',
    addSidekar: 'Dodaj sidekara',
    changeAccessLevel: 'Zmień poziom dostępu',
    // Tells the user that unsent changes of another account are kept and go out after switching
    // back to it.
    changesSetAside: ({email}) =>
        `Niektóre zmiany na koncie ${email} nie zostały jeszcze wysłane. Wyślemy je, gdy znów się na nie przełączysz.`,
    confirmSidekar: 'Potwierdź poniżej swojego sidekara.',
    enterMagicCode: ({contactMethod}) =>
        `Proszę wprowadzić magiczny kod wysłany na ${contactMethod}, aby dodać sidekara. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    enterMagicCodeUpdate: ({contactMethod}) => `Proszę wprowadzić magiczny kod wysłany na ${contactMethod}, aby zaktualizować sidekara.`,
    genericError: 'Ups, coś poszło nie tak. Spróbuj ponownie.',
    makeSureItIsYou: 'Upewnijmy się, że to Ty',
    membersCanAccessYourAccount: 'Ci członkowie mają dostęp do Twojego konta:',
    noAccessMessage: 'Jako sidekar nie masz dostępu do\ntej strony. Przepraszamy!\n',
    notAllowed: 'Nie tak szybko...',
    // The text holds an HTML link whose target comes from CONST, so it has to be rendered as
    // markup. The owner's email follows the link directly, as the person the user is acting for.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `Jako <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">sidekar</a> ${accountOwnerEmail} nie masz uprawnień do wykonania tej akcji. Przepraszamy!`,
    onBehalfOfMessage: ({delegator}) => `w imieniu ${delegator}`,
    removeSidekar: 'Usuń sidekar',
    removeSidekarConfirmation: 'Czy na pewno chcesz usunąć tego sidekara?',
    // The default argument allows a call with no parameters at all. A missing role and one absent
    // from ROLE_NAMES both end as an empty string, while "all" gives "Pełny".
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    // Falls back to an empty string in the same cases as role, so the two stay in step.
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Dostęp do Sidekar',
    sidekarDelegatedAccess: 'Sidekar: Delegowany dostęp',
    sidekarDelegatedAccessDescription: 'Zezwól innym członkom na dostęp do swojego konta.',
    switchAccount: 'Przełącz konto:',
    youCanAccessTheseAccounts: 'Do tych kont masz dostęp przez przełącznik kont:',
} satisfies TranslationTable['delegate'];
