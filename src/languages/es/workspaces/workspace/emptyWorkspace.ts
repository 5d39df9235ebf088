/*
 * Spanish wording shown when there is no workspace yet: a title, an invitation to create or join
 * one, and a nested group of short feature descriptions. All entries are fixed strings, so no
 * caller data is needed.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyWorkspace = {
    createAWorkspaceCTA: 'Comenzar',
    description:
        'Las salas son un gran lugar para discutir y trabajar con varias personas. Para comenzar a colaborar, cree o únase a un espacio de trabajo',
    features: {
        companyCards: 'Gestiona tarjetas de empresa',
        reimbursements: 'Reembolsa a tus empleados',
        trackAndDaruzuz: 'Organiza recibos',
    },
    notFound: 'No se encontró ningún espacio de trabajo',
    subtitle: 'Organiza recibos, reembolsa gastos, gestiona viajes, envía facturas y más.',
    title: 'No tienes espacios de trabajo',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
