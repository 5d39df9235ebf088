/*
 * Gives the Brazilian Portuguese text for the state in which a user has no workspace yet: a title,
 * a short pitch, a feature list and the call to action. Every entry is a fixed string, so nothing
 * here needs arguments or plural handling.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyWorkspace = {
    createAWorkspaceCTA: 'Começar',
    description:
        'As salas são ótimas para conversar e trabalhar com várias pessoas. Para começar a colaborar, crie um espaço de trabalho ou entre em um',
    features: {
        companyCards: 'Gerencie cartões corporativos',
        reimbursements: 'Reembolse funcionários',
        trackAndDaruzuz: 'Acompanhe e reúna recibos',
    },
    notFound: 'Nenhum espaço de trabalho encontrado',
    subtitle: 'Acompanhe recibos, reembolse despesas, gerencie viagens, envie faturas e muito mais.',
    title: 'Você não tem espaços de trabalho',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
