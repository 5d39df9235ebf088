/*
 * German texts for inviting friends or a team, grouped by the way the invitation is made. Each
 * group has a header and a body, and all but referralFriend also have a buttonText. The button
 * texts of startChat and submitExpense contain success and strong tags, while that of shareCode is
 * plain, so whatever renders them has to cope with both. The bodies of referralFriend and
 * shareCode are identical and need the same edits to stay so.
 */
import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: 'Einladungslink kopieren',
    referralFriend: {
        body: 'Sollen Ihre Freunde Tallivo auch nutzen? Chatten Sie mit ihnen, bezahlen Sie sie oder teilen Sie eine Ausgabe, um den Rest kümmern wir uns. Oder teilen Sie einfach Ihren Einladungslink!',
        header: 'Einen Freund empfehlen',
    },
    shareCode: {
        body: 'Sollen Ihre Freunde Tallivo auch nutzen? Chatten Sie mit ihnen, bezahlen Sie sie oder teilen Sie eine Ausgabe, um den Rest kümmern wir uns. Oder teilen Sie einfach Ihren Einladungslink!',
        buttonText: 'Einen Freund empfehlen',
        header: 'Einen Freund empfehlen',
    },
    startChat: {
        body: 'Sollen Ihre Freunde Tallivo auch nutzen? Starten Sie einfach einen Chat mit ihnen, um den Rest kümmern wir uns.',
        buttonText: 'Beginnen Sie einen Chat, <success><strong>empfehlen Sie einen Freund</strong></success>.',
        header: 'Starte einen Chat, empfehle einen Freund weiter',
    },
    submitExpense: {
        body: 'Soll Ihr Team Tallivo auch nutzen? Reichen Sie einfach eine Ausgabe bei ihm ein, um den Rest kümmern wir uns.',
        buttonText: 'Reichen Sie eine Ausgabe ein, <success><strong>empfehlen Sie uns Ihrem Team</strong></success>.',
        header: 'Reichen Sie eine Ausgabe ein, empfehlen Sie uns Ihrem Team.',
    },
} satisfies TranslationTable['referralProgram'];
