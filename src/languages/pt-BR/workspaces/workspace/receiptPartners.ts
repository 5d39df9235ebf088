/*
 * Supplies the Brazilian Portuguese texts for linking a workspace to Uber for Business, from the
 * first connection through member invitations to disconnecting. Every value is a fixed string
 * except one function, which picks its sentence by whether an organization name is known. The
 * satisfies clause at the end checks the object against the shared translation shape, so a missing
 * or misspelled key fails type checking. The type import is erased at build time, which leaves the
 * module with no runtime dependency.
 */
import type {TranslationTable} from '@src/languages/types';

export const receiptPartners = {
    connect: 'Conecte-se agora',
    uber: {
        all: 'Todos',
        allSet: 'Tudo pronto',
        autoInvite: 'Convidar novos membros do espaço de trabalho para o Uber for Business',
        autoRemove: 'Desativar no Uber for Business os membros removidos do espaço de trabalho',
        bannerDescription:
            'Conecte o Uber for Business para automatizar as despesas de viagens e entregas de refeições em toda a sua organização.',
        bannerTitle: 'Tallivo + Uber para empresas',
        centralBillingAccount: 'Conta de cobrança central',
        centralBillingDescription: 'Escolha para onde importar todos os recibos da Uber.',
        confirm: 'Confirmar',
        confirmInvite: 'Confirmar convite',
        disconnectPrompt: 'Tem certeza de que deseja desconectar? Os recibos deixarão de ser importados.',
        emptyContent: {
            subtitle: 'Oba! Procuramos por toda parte e não encontramos nenhum convite pendente.',
            title: 'Nenhum convite pendente',
        },
        invitationFailure: 'Falha ao convidar o membro para o Uber for Business',
        linked: 'Vinculado',
        manageInvites: 'Gerenciar convites',
        outstanding: 'Pendentes',
        readyToRoll: 'Tudo pronto para rodar',
        sendInvites: 'Convidar membros',
        sendInvitesDescription:
            'Estes membros do espaço de trabalho ainda não têm conta no Uber for Business. Desmarque quem você não quer convidar agora.',
        status: {
            LINKED: 'Vinculado',
            LINKED_PENDING_APPROVAL: 'Pendente',
            SUSPENDED: 'Suspenso',
            invite: 'Convidar',
            resend: 'Reenviar',
        },
        // The default object lets this be called with no argument without the destructuring
        // throwing. A missing or empty name is falsy and selects the general sentence, while
        // 'Acme' gives 'Conectado a Acme'.
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Conectado a ${organizationName}`
                : 'Automatize as despesas de viagens e entregas de refeições em toda a sua organização.',
        takeBusinessRideMessage: 'Faça uma corrida a trabalho e seus recibos da Uber serão importados para o Tallivo. Boa viagem!',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
