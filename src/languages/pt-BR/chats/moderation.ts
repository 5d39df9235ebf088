/*
 * Holds the Portuguese texts for flagging a message: the reasons to choose from, what happens
 * afterwards, and the labels that hide or reveal the content. Reasons come in pairs, a short name
 * and a matching Description key, so a new reason needs both.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The level results grow stricter: level one warns, level two also hides the message, and level
 * three removes it from the channel. At all three levels the warning is anonymous and the message
 * goes to review.
 */
export const moderation = {
    assault: 'Agressão',
    assaultDescription: 'Ataque emocional direcionado, com intenção de ferir',
    bullying: 'Bullying',
    bullyingDescription: 'Perseguir uma pessoa para obter obediência',
    chooseAReason: 'Escolha abaixo o motivo da sinalização:',
    flagDescription: 'Todas as mensagens sinalizadas serão enviadas a um moderador para revisão.',
    flaggedContent: 'Esta mensagem foi sinalizada por violar as regras da comunidade, e o conteúdo foi ocultado.',
    harassment: 'Assédio',
    harassmentDescription: 'Comportamento racista, misógino ou discriminatório de outra forma',
    hideMessage: 'Ocultar mensagem',
    inconsiderate: 'Falta de respeito',
    inconsiderateDescription: 'Linguagem ofensiva ou desrespeitosa, com intenções duvidosas',
    intimidation: 'Intimidação',
    intimidationDescription: 'Impor uma ideia de forma agressiva, apesar de objeções válidas',
    levelOneResult: 'Envia um aviso anônimo, e a mensagem vai para revisão.',
    levelThreeResult: 'A mensagem é removida do canal, com aviso anônimo, e vai para revisão.',
    levelTwoResult: 'A mensagem é ocultada do canal, com aviso anônimo, e vai para revisão.',
    revealMessage: 'Mostrar mensagem',
    spam: 'Spam',
    spamDescription: 'Divulgação não solicitada e fora do assunto',
} satisfies TranslationTable['moderation'];
