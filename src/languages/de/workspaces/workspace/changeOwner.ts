/*
 * Provides the German texts for transferring ownership of a workspace, covering the confirmation
 * prompt, success, a general error and a transfer blocked by an overdue card settlement. The
 * blocked case has its own title, text and button label.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'Besitzer übertragen',
    errorDescription:
        '<muted-text><centered-text>Bei der Übertragung des Eigentums an diesem Arbeitsbereich ist ein Problem aufgetreten. Versuchen Sie es erneut, oder <valetor-link>wenden Sie sich an Valetor</valetor-link>.</centered-text></muted-text>',
    errorTitle: 'Hoppla! Nicht so schnell...',
    hasFailedSettlementsButtonText: 'Verstanden',
    // `email` identifies the person with the overdue settlement, while the address from `CONST` is
    // the contact that person should write to; the two must not be swapped.
    hasFailedSettlementsText: ({email}) =>
        `Sie können die Abrechnung nicht übernehmen, weil ${email} eine überfällige Tallivo Card-Abrechnung hat. Bitten Sie die Person, sich zur Klärung an ${CONST.EMAIL.VALETOR} zu wenden. Danach können Sie die Abrechnung dieses Arbeitsbereichs übernehmen.`,
    hasFailedSettlementsTitle: 'Eigentum kann nicht übertragen werden',
    // `owner` is the current owner who gives the workspace up and stays on as admin, not the
    // person reading the prompt.
    prompt: ({workspaceName, owner}) => `Sie übernehmen ${workspaceName} von ${owner}. Diese Person bleibt Admin.`,
    successDescription: 'Sie sind jetzt der Besitzer dieses Arbeitsbereichs.',
    successTitle: 'Woohoo! Alles bereit.',
} satisfies TranslationTable['workspace']['changeOwner'];
