/*
 * Brazilian Portuguese text for the survey shown to a user who is switching to Tallivo Classic. It
 * covers the reason, a follow-up question, an offer of a call with a product manager, and the
 * closing thanks. Separate strings handle the offline case, where the switch cannot go ahead. All
 * of it is fixed wording apart from the quick tip, which inserts an address from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The keys dontUnderstand, featureNotAvailable and preferClassic occur in both reasons and
 * prompts: the first gives the answer to pick, the second the question that follows it, so the two
 * groups must keep the same keys. bookACallTextTop ends in a colon and leads into the benefits.
 */
export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Conversando diretamente em despesas e relatórios',
        everythingMobile: 'Capacidade de fazer tudo no celular',
        travelExpense: 'Viagem e despesas na velocidade do chat',
    },
    bookACall: 'Agendar uma chamada',
    bookACallTextBottom:
        'Adoraríamos conversar com você para entender o motivo. Agende uma chamada com um dos nossos gerentes de produto sênior para falar das suas necessidades.',
    bookACallTextTop: 'Ao mudar para o Tallivo Classic, você perderá:',
    bookACallTitle: 'Quer falar com um gerente de produto?',
    goToTallivoClassic: 'Mudar para o Tallivo Classic',
    header: 'Antes de ir',
    offline:
        'Parece que você está offline. Infelizmente, o Tallivo Classic não funciona offline, mas o New Tallivo funciona. Se preferir o Tallivo Classic, tente novamente quando tiver conexão com a internet.',
    offlineTitle: 'Parece que não dá para sair agora...',
    prompts: {
        dontUnderstand: 'O que você está tentando fazer?',
        featureNotAvailable: 'Que recurso você precisa que não está disponível no Novo Tallivo?',
        preferClassic: 'Por que você prefere o Tallivo Classic?',
    },
    quickTip: 'Dica rápida...',
    // A function although it takes no argument, so callers must call it to get the text. The
    // address is read from CONST at that moment.
    quickTipSubTitle: () =>
        `Você pode acessar o Tallivo Classic diretamente em ${CONST.TALLIVO_URL}. Salve nos favoritos para ter um atalho!`,
    reasonPage: {
        subtitle: 'Antes de ir, conte por que você quer mudar para o Tallivo Classic.',
        title: 'Conte por que você está saindo',
    },
    reasons: {
        dontUnderstand: 'Não entendo como usar o New Tallivo.',
        featureNotAvailable: 'Preciso de um recurso que está disponível apenas no Tallivo Classic.',
        preferClassic: 'Eu entendo como usar o New Tallivo, mas eu prefiro o Tallivo Classic.',
    },
    responsePlaceholder: 'Sua resposta',
    takeMeToTallivoClassic: 'Ir para o Tallivo Classic',
    thankYou: 'Agradecemos sua opinião!',
    thankYouSubtitle: 'Suas respostas nos ajudam a criar um produto melhor para o seu dia a dia. Muito obrigado!',
} satisfies TranslationTable['exitSurvey'];
