/*
 * Supplies the French invitations to refer others to Tallivo, grouped by where the offer arises: a
 * general referral, sharing a code, starting a chat or submitting an expense. The general and
 * code-sharing groups repeat the same body and header, so they should be edited together. In the
 * chat and expense groups, buttonText repeats the header with success and strong tags, so it needs
 * markup rendering while the header is plain.
 */
import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: "Copier le lien d'invitation",
    referralFriend: {
        body: "Vous voulez que vos amis utilisent aussi Tallivo ? Discutez avec eux, payez-les ou partagez une dépense, et nous nous occupons du reste. Ou partagez simplement votre lien d'invitation !",
        header: 'Recommander un ami',
    },
    shareCode: {
        body: "Vous voulez que vos amis utilisent aussi Tallivo ? Discutez avec eux, payez-les ou partagez une dépense, et nous nous occupons du reste. Ou partagez simplement votre lien d'invitation !",
        buttonText: 'Recommander un ami',
        header: 'Recommander un ami',
    },
    startChat: {
        body: 'Vous voulez que vos amis utilisent aussi Tallivo ? Démarrez une discussion avec eux, et nous nous occupons du reste.',
        buttonText: 'Commencez un chat, <success><strong>recommandez un ami</strong></success>.',
        header: 'Commencez un chat, recommandez un ami',
    },
    submitExpense: {
        body: 'Vous voulez que votre équipe utilise aussi Tallivo ? Soumettez-lui une dépense, et nous nous occupons du reste.',
        buttonText: 'Soumettez une dépense, <success><strong>recommandez Tallivo à votre équipe</strong></success>.',
        header: 'Soumettez une dépense, recommandez Tallivo à votre équipe',
    },
} satisfies TranslationTable['referralProgram'];
