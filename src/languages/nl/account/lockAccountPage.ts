/*
 * Dutch texts for locking an account that may be compromised. They spell out the effects before
 * the member confirms: card transactions are blocked, the account can't be changed, and for domain
 * admins the domain's card activity pauses too.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Weet u zeker dat u uw Tallivo-account wilt vergrendelen?',
    compromisedDescription:
        'Klopt er iets niet met uw account? Als u dit meldt, wordt uw account direct vergrendeld, worden nieuwe Tallivo Card-transacties geblokkeerd en kan er niets meer aan het account worden gewijzigd.',
    domainAdminsDescription: 'Voor domeinbeheerders: dit pauzeert ook alle Tallivo Card-activiteit en beheeracties in uw domein(en).',
    lockAccount: 'Account vergrendelen',
    onceLocked: 'Na vergrendeling blijft uw account beperkt tot er een verzoek tot ontgrendeling en een beveiligingscontrole zijn geweest',
    reportSuspiciousActivity: 'Verdachte activiteit melden',
    unlockAccount: 'Account ontgrendelen',
} satisfies TranslationTable['lockAccountPage'];
