/*
 * Dutch texts for closing an account: the warnings, the request to confirm by typing the default
 * contact method, and the question about the reason. Two of the texts end in a colon, so the
 * contact method has to be shown right after them.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Account sluiten',
    closeAccountPermanentlyDeleteData:
        'Weet je zeker dat je je account wilt verwijderen? Alle openstaande uitgaven worden definitief verwijderd.',
    closeAccountWarning: 'Het sluiten van je account kan niet ongedaan worden gemaakt.',
    defaultContact: 'Standaard contactmethode:',
    enterDefaultContact: 'Voer je standaard contactmethode in',
    enterDefaultContactToConfirm:
        'Voer je standaard contactmethode in om te bevestigen dat je je account wilt sluiten. Je standaard contactmethode is:',
    enterMessageHere: 'Typ hier je bericht',
    enterYourDefaultContactMethod: 'Voer je standaard contactmethode in om je account te sluiten.',
    // Tells a sole admin what to do before closing the account; the sentence has room for one
    // workspace name.
    onlyAdmin: ({workspaceName}) =>
        `Je bent de enige beheerder van ${workspaceName}. Maak daar een ander lid beheerder of verwijder de werkruimte voordat je je account sluit.`,
    reasonForLeavingPrompt: 'Jammer dat je gaat! Wil je ons vertellen waarom, zodat we het beter kunnen doen?',
} satisfies TranslationTable['closeAccountPage'];
