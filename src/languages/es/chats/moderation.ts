/*
 * Words the reporting of offensive messages in Spanish: the reasons, their explanations and the
 * outcomes. Each reason has a partner key ending in Description, so the two should be renamed
 * together. The three level results grow in severity. Each sends an anonymous warning and marks
 * the message for review, but level one leaves it in place, level two hides it and level three
 * removes it from the channel.
 */
import type {TranslationTable} from '@src/languages/types';

export const moderation = {
    assault: 'Agresión',
    assaultDescription: 'Ataque emocional dirigido a alguien con la intención de hacer daño',
    bullying: 'Bullying',
    bullyingDescription: 'Hostigar a una persona para someterla',
    chooseAReason: 'Elige abajo un motivo para reportarlo:',
    flagDescription: 'Todos los mensajes marcados se enviarán a un moderador para su revisión.',
    flaggedContent: 'Este mensaje ha sido marcado por violar las reglas de nuestra comunidad y el contenido se ha ocultado.',
    harassment: 'Acoso',
    harassmentDescription: 'Comportamiento racista, misógino o discriminatorio de otro tipo',
    hideMessage: 'Ocultar mensaje',
    inconsiderate: 'Desconsiderado',
    inconsiderateDescription: 'Expresiones insultantes o irrespetuosas, con intenciones dudosas',
    intimidation: 'Intimidación',
    intimidationDescription: 'Imponer un objetivo de forma agresiva pese a objeciones válidas',
    levelOneResult: 'Se envía una advertencia anónima y el mensaje se marca para su revisión.',
    levelThreeResult: 'El mensaje se elimina del canal, se envía una advertencia anónima y se marca para su revisión.',
    levelTwoResult: 'El mensaje se oculta en el canal, se envía una advertencia anónima y se marca para su revisión.',
    revealMessage: 'Mostrar mensaje',
    spam: 'Spam',
    spamDescription: 'Publicidad no solicitada',
} satisfies TranslationTable['moderation'];
