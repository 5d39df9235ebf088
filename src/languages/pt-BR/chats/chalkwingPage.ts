/*
 * Holds the Portuguese texts of a campaign page where someone identifies as a teacher or says they
 * know one, and introduces the school principal. Labels, entry errors and explanations are plain
 * strings; the one text that takes a value is the notice about the default contact method.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Insira um e-mail',
        enterPhoneEmail: 'Insira um e-mail ou telefone válido',
        enterValidEmail: 'Insira um e-mail válido',
        tryDifferentEmail: 'Por favor, tente outro e-mail',
    },
    getInTouch: 'Excelente! Informe os dados dessa pessoa para entrarmos em contato.',
    iAmATeacher: 'Sou professor(a)',
    iKnowATeacher: 'Conheço um(a) professor(a)',
    introSchoolPrincipal: 'Apresente o diretor da sua escola',
    joinTallivoCause:
        'Junte-se à TallivoCause para acabar com a injustiça no mundo. A campanha atual, "Chalkwing", apoia educadores de todos os lugares dividindo o custo de materiais escolares essenciais.',
    principalFirstName: 'Nome do diretor',
    principalLastName: 'Sobrenome do diretor',
    principalWorkEmail: 'E-mail de trabalho do diretor',
    // Returns HTML, because the contact methods step is a link. contactMethodsRoute becomes the
    // href unchanged, so the caller supplies a usable route and renders the result as markup.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Antes de continuar, defina o e-mail da escola como seu método de contato padrão. Você pode fazer isso em Configurações > Perfil > <a href="${contactMethodsRoute}">Métodos de contato</a>.`,
    schoolPrincipalVerifyExpense:
        'A TallivoCause divide o custo de materiais escolares essenciais para alunos de famílias de baixa renda. Pediremos ao seu diretor que confirme suas despesas.',
    updateEmail: 'Atualizar e-mail',
    updateYourEmail: 'Atualize seu endereço de e-mail',
} satisfies TranslationTable['chalkwingPage'];
