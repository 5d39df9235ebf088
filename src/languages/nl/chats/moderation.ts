/*
 * Dutch texts for flagging a message: the reasons, each paired with a description, and the outcome
 * of each severity level. The three levels share an anonymous warning and a report for review, and
 * differ in what happens to the message: level one leaves it in place, level two hides it and
 * level three removes it. When wording changes, that order of severity has to remain clear to the
 * user.
 */
import type {TranslationTable} from '@src/languages/types';

export const moderation = {
    assault: 'Aanval',
    assaultDescription: 'Gerichte emotionele aanval met de bedoeling schade toe te brengen',
    bullying: 'Pesten',
    bullyingDescription: 'Iemand op de korrel nemen om gehoorzaamheid af te dwingen',
    chooseAReason: 'Kies hieronder een reden voor het markeren:',
    flagDescription: 'Alle gemarkeerde berichten gaan ter beoordeling naar een moderator.',
    flaggedContent: 'Dit bericht is gemarkeerd als in strijd met onze gedragsregels en de inhoud is verborgen.',
    harassment: 'Discriminatie',
    harassmentDescription: 'Racistisch, vrouwonvriendelijk of ander discriminerend gedrag',
    hideMessage: 'Bericht verbergen',
    inconsiderate: 'Respectloos',
    inconsiderateDescription: 'Beledigende of respectloze woorden, met twijfelachtige bedoelingen',
    intimidation: 'Intimidatie',
    intimidationDescription: 'Agressief de eigen zin doordrijven ondanks terechte bezwaren',
    levelOneResult: 'Stuurt een anonieme waarschuwing en meldt het bericht ter beoordeling.',
    levelThreeResult: 'Verwijdert het bericht uit het kanaal, stuurt een anonieme waarschuwing en meldt het bericht ter beoordeling.',
    levelTwoResult: 'Verbergt het bericht in het kanaal, stuurt een anonieme waarschuwing en meldt het bericht ter beoordeling.',
    revealMessage: 'Bericht tonen',
    spam: 'Spam',
    spamDescription: 'Ongevraagde reclame die niet ter zake doet',
} satisfies TranslationTable['moderation'];
