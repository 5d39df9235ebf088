/*
 * Supplies the Brazilian Portuguese text for inviting and removing workspace members, including
 * sentence fragments with no subject, such as "convidou 3 membros".
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const invite = {
    from: 'de',
    genericFailureMessage: 'Ocorreu um erro ao convidar o membro para o espaço de trabalho. Por favor, tente novamente.',
    invitePeople: 'Convidar novos membros',
    // The room part is added only when room is truthy: Ana with no room gives "convidou Ana", and
    // with Geral gives "convidou Ana para Geral".
    invited: ({members, room}) => `convidou ${members}${room ? ` para ${room}` : ''}`,
    // Only other needs the count, since the singular already spells out the number 1.
    invitedMembers: () => ({one: 'convidou 1 membro', other: (count) => `convidou ${count} membros`}),
    member: 'Convidar membro',
    members: 'Convidar membros',
    // Being a function delays reading the sample phone number until the message is requested.
    pleaseEnterValidLogin: () =>
        `Por favor, certifique-se de que o e-mail ou número de telefone é válido (por exemplo, ${CONST.EXAMPLE_PHONE_NUMBER}).`,
    // Follows the same optional-room pattern as invited, but with the preposition "de".
    removed: ({members, room}) => `removeu ${members}${room ? ` de ${room}` : ''}`,
    removedMembers: () => ({one: 'removeu 1 membro', other: (count) => `removeu ${count} membros`}),
    to: 'para',
    user: 'usuário',
    users: 'usuários',
} satisfies TranslationTable['workspace']['invite'];
