/*
 * Supplies the French wording for flagging a message and for the consequences of doing so. Each of
 * the six reasons pairs a short label with a description under the same key plus "Description".
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The results escalate: level one sends a warning and flags the message, level two also hides it,
 * and level three removes it from the channel instead. Keys are in alphabetical order, so
 * levelThreeResult comes before levelTwoResult; check the name, not the position, when editing.
 */
export const moderation = {
    assault: 'Agression',
    assaultDescription: "Attaque émotionnelle ciblée, dans l'intention de nuire",
    bullying: 'Brimades',
    bullyingDescription: "S'en prendre à une personne pour obtenir son obéissance",
    chooseAReason: 'Choisissez ci-dessous la raison du signalement :',
    flagDescription: 'Tous les messages signalés seront envoyés à un modérateur pour examen.',
    flaggedContent: 'Ce message a été signalé comme enfreignant nos règles communautaires et le contenu a été masqué.',
    harassment: 'Harcèlement',
    harassmentDescription: 'Comportement raciste, misogyne ou plus largement discriminatoire',
    hideMessage: 'Masquer le message',
    inconsiderate: 'Manque de respect',
    inconsiderateDescription: 'Propos insultants ou irrespectueux, aux intentions douteuses',
    intimidation: 'Intimidation',
    intimidationDescription: 'Imposer agressivement ses vues malgré des objections légitimes',
    levelOneResult: 'Un avertissement anonyme est envoyé et le message est signalé pour examen.',
    levelThreeResult: 'Le message est supprimé du canal, un avertissement anonyme est envoyé et le message est signalé pour examen.',
    levelTwoResult: 'Le message est masqué dans le canal, un avertissement anonyme est envoyé et le message est signalé pour examen.',
    revealMessage: 'Afficher le message',
    spam: 'Spam',
    spamDescription: 'Promotion non sollicitée et hors sujet',
} satisfies TranslationTable['moderation'];
