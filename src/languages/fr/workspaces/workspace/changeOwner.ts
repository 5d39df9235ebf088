/*
 * Supplies the French texts shown while a workspace passes to a new owner, including the message
 * for a transfer refused because of an unpaid card settlement.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Parameter types such as that of email come from the satisfies clause at the end, so the
 * functions need no annotations of their own.
 */
export const changeOwner = {
    changeOwnerPageTitle: 'Transférer le propriétaire',
    errorDescription:
        "<muted-text><centered-text>Un problème est survenu lors du transfert de propriété de cet espace de travail. Veuillez réessayer ou <valetor-link>contacter Valetor</valetor-link> pour obtenir de l'aide.</centered-text></muted-text>",
    errorTitle: 'Oups ! Pas si vite...',
    hasFailedSettlementsButtonText: 'Compris',
    // The email is that of the person whose settlement is overdue, while the CONST address is the
    // one that person has to contact, so the two must not be swapped.
    hasFailedSettlementsText: ({email}) =>
        `Vous ne pouvez pas reprendre la facturation, car ${email} a un règlement de carte Tallivo en retard. Veuillez lui demander de contacter ${CONST.EMAIL.VALETOR} pour résoudre le problème. Vous pourrez ensuite reprendre la facturation de cet espace de travail.`,
    hasFailedSettlementsTitle: 'Impossible de transférer la propriété',
    // The owner value is the previous owner, who stays on as administrator; the reader is the one
    // taking over workspaceName.
    prompt: ({workspaceName, owner}) => `Vous reprendrez ${workspaceName} à la place de ${owner}, qui restera administrateur.`,
    successDescription: 'Vous êtes maintenant le propriétaire de cet espace de travail.',
    successTitle: 'Youpi ! Tout est prêt.',
} satisfies TranslationTable['workspace']['changeOwner'];
