/*
 * Provides the Spanish texts for inviting others through a link, a chat or an expense. Each group
 * pairs a header with a body, and all but referralFriend add a button text. In startChat and
 * submitExpense the button repeats the header's wording with success and strong tags around the
 * key phrase, so the two need editing together. The referralFriend and shareCode bodies are
 * identical.
 */
import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: 'Copiar enlace de invitación',
    referralFriend: {
        body: '¿Quieres que tus amigos también usen Tallivo? Chatea, paga o divide un gasto con ellos y nosotros nos encargamos del resto. ¡O comparte tu enlace de invitación!',
        header: 'Recomienda a un amigo',
    },
    shareCode: {
        body: '¿Quieres que tus amigos también usen Tallivo? Chatea, paga o divide un gasto con ellos y nosotros nos encargamos del resto. ¡O comparte tu enlace de invitación!',
        buttonText: 'Recomienda a un amigo',
        header: 'Recomienda a un amigo',
    },
    startChat: {
        body: '¿Quieres que tus amigos también usen Tallivo? Inicia un chat con ellos y nosotros nos encargamos del resto.',
        buttonText: 'Inicia un chat y <success><strong>recomienda a un amigo</strong></success>',
        header: 'Inicia un chat y recomienda a un amigo',
    },
    submitExpense: {
        body: '¿Quieres que tu equipo también use Tallivo? Envíale un gasto y nosotros nos encargamos del resto.',
        buttonText: 'Presenta un gasto y <success><strong>recomienda Tallivo a tu equipo</strong></success>',
        header: 'Presenta un gasto y recomienda Tallivo a tu equipo',
    },
} satisfies TranslationTable['referralProgram'];
