/*
 * Dutch texts for taking over ownership of a workspace, covering the prompt, success, a general
 * failure and a takeover blocked by an overdue card settlement.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'Eigenaar overdragen',
    errorDescription:
        '<muted-text><centered-text>Er is een probleem opgetreden bij het overdragen van het eigendom van deze werkruimte. Probeer het opnieuw of <valetor-link>neem contact op met Valetor</valetor-link> voor hulp.</centered-text></muted-text>',
    errorTitle: 'Oeps! Niet zo snel...',
    hasFailedSettlementsButtonText: 'Begrepen',
    // email names the person with the overdue settlement, who has to contact support before the
    // takeover can go on.
    hasFailedSettlementsText: ({email}) =>
        `Je kunt de facturering niet overnemen omdat ${email} een achterstallige Tallivo Card-verrekening heeft. Vraag deze persoon contact op te nemen met ${CONST.EMAIL.VALETOR} om dit op te lossen. Daarna kun je de facturering van deze werkruimte overnemen.`,
    hasFailedSettlementsTitle: 'Eigendom kan niet worden overgedragen',
    // workspaceName comes first in the sentence and owner second; the closing clause tells the
    // user that the old owner stays on as administrator.
    prompt: ({workspaceName, owner}) => `Je neemt ${workspaceName} over van ${owner}, die beheerder blijft.`,
    successDescription: 'Je bent nu de eigenaar van deze werkruimte.',
    successTitle: 'Woohoo! Alles klaar.',
} satisfies TranslationTable['workspace']['changeOwner'];
