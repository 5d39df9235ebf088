/*
 * Groups the invitation texts by how the user refers someone: sharing a link or code, starting a
 * chat, or submitting an expense. A group holds a body and a header, and all but referralFriend
 * add a button text.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The referralFriend and shareCode bodies are identical and need editing together. The startChat
 * and submitExpense button texts contain success and strong tags, unlike the plain shareCode one,
 * so they must be rendered as markup.
 */
export const referralProgram = {
    copyReferralLink: 'Copiar link de convite',
    referralFriend: {
        body: 'Quer que seus amigos usem o Tallivo também? Basta conversar, pagar ou dividir uma despesa com eles e nós cuidaremos do resto. Ou simplesmente compartilhe seu link de convite!',
        header: 'Indique um amigo',
    },
    shareCode: {
        body: 'Quer que seus amigos usem o Tallivo também? Basta conversar, pagar ou dividir uma despesa com eles e nós cuidaremos do resto. Ou simplesmente compartilhe seu link de convite!',
        buttonText: 'Indique um amigo',
        header: 'Indique um amigo',
    },
    startChat: {
        body: 'Quer que seus amigos usem o Tallivo também? Basta iniciar um chat com eles e nós cuidaremos do resto.',
        buttonText: 'Inicie um chat, <success><strong>indique um amigo</strong></success>.',
        header: 'Inicie um chat, indique um amigo',
    },
    submitExpense: {
        body: 'Quer que sua equipe use o Tallivo também? Basta enviar uma despesa para ela e nós cuidaremos do resto.',
        buttonText: 'Envie uma despesa, <success><strong>indique o Tallivo à sua equipe</strong></success>.',
        header: 'Envie uma despesa, indique o Tallivo à sua equipe',
    },
} satisfies TranslationTable['referralProgram'];
