/*
 * Supplies Brazilian Portuguese help for the main areas of the app. Each area has the same three
 * parts: a title, a short summary and a further tip, with a separate label for showing more. The
 * texts describe concrete behaviour, such as what the green and red dots mean, what focus mode
 * hides and where the button for creating expenses sits. They therefore have to be revised
 * whenever that behaviour changes, as nothing in the types would reveal a stale explanation.
 */
import type {TranslationTable} from '@src/languages/types';

export const helpPanel = {
    showMore: 'Mostrar mais',
    inbox: {
        title: 'Caixa de Entrada',
        summary:
            'Tudo o que dizem ou pedem a você chega à Caixa de Entrada. Um ponto verde indica que algo espera por você; um vermelho, que algo deu errado.',
        more: 'Fixe um chat para mantê-lo no topo. No modo foco, a Caixa de Entrada mostra só o que não foi lido ou precisa de você.',
    },
    chats: {
        title: 'Chats',
        summary:
            'Converse com as pessoas e crie despesas sem sair do chat: o botão de mais, ao lado do campo, mostra as opções deste chat.',
        more: 'Passe o mouse sobre uma mensagem para reagir, responder em um tópico ou editar o que você escreveu.',
    },
    reports: {
        title: 'Relatórios',
        summary: 'Encontre qualquer despesa, relatório ou chat. Os filtros refinam a lista, e você pode salvar as buscas que mais usa.',
        more: 'Selecione várias linhas para aprovar, pagar, mover ou exportar de uma vez.',
    },
    workspaces: {
        title: 'Espaços de trabalho',
        summary: 'Um espaço de trabalho reúne as pessoas, categorias e regras de uma empresa ou equipe.',
        more: 'Abra um deles para convidar membros, conectar sua contabilidade ou definir quem aprova o quê.',
    },
    account: {
        title: 'Conta',
        summary: 'Aqui ficam seu perfil, suas preferências, a segurança e a carteira.',
        more: 'Adicione um segundo método de contato para conseguir entrar mesmo se perder o primeiro.',
    },
} satisfies TranslationTable['helpPanel'];
