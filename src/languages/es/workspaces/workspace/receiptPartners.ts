/*
 * Holds the Spanish texts for linking a workspace to Uber for Business: the connection banner,
 * inviting members and the state of each invitation. All of them are fixed strings except the
 * subtitle, which changes once an organization name is known.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The keys under `status` mix uppercase state codes with the lowercase actions `invite` and
 * `resend`, so their case matters in a lookup. LINKED_PENDING_APPROVAL reads "Pendiente", the same
 * word as `outstanding`, which means the displayed text can't be used to tell states apart.
 */
export const receiptPartners = {
    connect: 'Conéctate ahora',
    uber: {
        all: 'Todos',
        allSet: 'Todo listo',
        autoInvite: 'Invitar a los nuevos miembros del espacio de trabajo a Uber para Empresas',
        autoRemove: 'Desactivar en Uber para Empresas a los miembros eliminados del espacio de trabajo',
        bannerDescription: 'Conecte Uber for Business para automatizar los gastos de viajes y entrega de comidas en toda su organización.',
        bannerTitle: 'Tallivo + Uber para empresas',
        centralBillingAccount: 'Cuenta de facturación central',
        centralBillingDescription: 'Elija dónde importar todos los recibos de Uber.',
        confirm: 'Confirmar',
        confirmInvite: 'Confirmar invitación',
        disconnectPrompt: '¿Estás seguro de que quieres desconectar la integración? Los recibos dejarán de importarse.',
        emptyContent: {
            subtitle: '¡Hurra! Hemos buscado por todas partes y no hay ninguna invitación pendiente.',
            title: 'No hay invitaciones pendientes',
        },
        invitationFailure: 'No se pudo invitar al miembro a Uber for Business',
        linked: 'Vinculado',
        manageInvites: 'Gestionar invitaciones',
        outstanding: 'Pendiente',
        readyToRoll: 'Ya puedes ponerte en marcha',
        sendInvites: 'Invitar miembros',
        sendInvitesDescription:
            'Estos miembros del espacio de trabajo aún no tienen una cuenta de Uber for Business. Deselecciona cualquier miembro que no desees invitar en este momento.',
        status: {
            LINKED: 'Vinculado',
            LINKED_PENDING_APPROVAL: 'Pendiente',
            SUSPENDED: 'Suspendido',
            invite: 'Invitar',
            resend: 'Reenviar',
        },
        // The `{}` default lets this be called with no argument at all. An undefined or empty name
        // is falsy and gives the general sentence about automating expenses, while "Acme" gives
        // "Conectado a Acme".
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Conectado a ${organizationName}`
                : 'Automatice los gastos de viajes y entrega de comidas en toda su organización.',
        takeBusinessRideMessage: 'Haz un viaje de trabajo y tus recibos de Uber se importarán a Tallivo. ¡En marcha!',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
