/*
 * Supplies the French text for locking an account after suspicious activity, including the
 * confirmation question and the unlock label. It spells out the consequences before the user
 * commits: card transactions are blocked, changes are prevented, and for domain administrators the
 * effect reaches their domains too.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Êtes-vous sûr de vouloir verrouiller votre compte Tallivo ?',
    compromisedDescription:
        "Vous remarquez quelque chose d'inhabituel ? Signalez-le pour verrouiller immédiatement votre compte, bloquer les transactions Tallivo Card et empêcher toute modification.",
    domainAdminsDescription:
        "Pour les administrateurs de domaine : cela suspend aussi l'activité de la carte Tallivo et les actions d'administration sur vos domaines.",
    lockAccount: 'Verrouiller le compte',
    onceLocked: 'Une fois verrouillé, votre compte sera restreint en attendant une demande de déverrouillage et un examen de sécurité.',
    reportSuspiciousActivity: 'Signaler une activité suspecte',
    unlockAccount: 'Déverrouiller le compte',
} satisfies TranslationTable['lockAccountPage'];
