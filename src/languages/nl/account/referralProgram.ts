/*
 * Dutch copy for inviting others: a label for copying the link, plus four variants of the
 * invitation, for a friend, a share code, a new chat and a submitted expense. The variants share a
 * header and a body, and three of them add a button text. The button texts of startChat and
 * submitExpense contain success and strong tags, so those two are markup and not plain text.
 */
import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: 'Kopieer uitnodigingslink',
    referralFriend: {
        body: 'Wil je dat je vrienden ook Tallivo gebruiken? Chat, betaal of deel een uitgave met hen en wij regelen de rest. Of deel gewoon je uitnodigingslink!',
        header: 'Verwijs een vriend',
    },
    shareCode: {
        body: 'Wil je dat je vrienden ook Tallivo gebruiken? Chat, betaal of deel een uitgave met hen en wij regelen de rest. Of deel gewoon je uitnodigingslink!',
        buttonText: 'Verwijs een vriend',
        header: 'Verwijs een vriend',
    },
    startChat: {
        body: 'Wil je dat je vrienden ook Tallivo gebruiken? Begin gewoon een chat met hen en wij doen de rest.',
        buttonText: 'Begin een chat, <success><strong>verwijs een vriend door</strong></success>.',
        header: 'Begin een chat, verwijs een vriend',
    },
    submitExpense: {
        body: 'Wil je dat je team ook Tallivo gebruikt? Dien gewoon een onkostendeclaratie bij hen in en wij doen de rest.',
        buttonText: 'Dien een uitgave in, <success><strong>beveel Tallivo aan bij je team</strong></success>.',
        header: 'Dien een uitgave in, beveel Tallivo aan bij uw team',
    },
} satisfies TranslationTable['referralProgram'];
