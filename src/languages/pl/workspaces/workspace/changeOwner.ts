/*
 * Holds the Polish texts for taking over ownership of a workspace: the prompt, the success and
 * error screens, and the case where an outstanding card settlement blocks the transfer. The
 * functions fill in people and workspace names, and the contact address is read from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'Przenieś właściciela',
    errorDescription:
        '<muted-text><centered-text>Wystąpił problem podczas przenoszenia własności tej przestrzeni roboczej. Spróbuj ponownie lub <valetor-link>skontaktuj się z Valetor</valetor-link>, aby uzyskać pomoc.</centered-text></muted-text>',
    errorTitle: 'Ups! Nie tak szybko...',
    hasFailedSettlementsButtonText: 'Zrozumiałem.',
    // Here email identifies the person whose settlement is outstanding, while the address to write
    // to comes from CONST; swapping the two would send the user to the wrong party.
    hasFailedSettlementsText: ({email}) =>
        `Nie możesz przejąć własności, ponieważ ${email} ma zaległe rozliczenie karty Tallivo. Poproś tę osobę, aby napisała na ${CONST.EMAIL.VALETOR} i wyjaśniła sprawę. Potem przejęcie tej przestrzeni roboczej będzie możliwe.`,
    hasFailedSettlementsTitle: 'Nie można przenieść własności',
    // The owner passed in is the current one, who stays on as an administrator, not the person
    // reading the prompt.
    prompt: ({workspaceName, owner}) =>
        `Przejmiesz przestrzeń ${workspaceName}. Dotychczasowy właściciel, ${owner}, pozostanie administratorem.`,
    successDescription: 'Jesteś teraz właścicielem tej przestrzeni roboczej.',
    successTitle: 'Hurra! Wszystko gotowe.',
} satisfies TranslationTable['workspace']['changeOwner'];
