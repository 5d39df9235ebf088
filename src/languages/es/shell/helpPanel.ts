/*
 * Holds the Spanish help texts, grouped by area of the app. Each group pairs a title and a short
 * summary with one further tip under more, while showMore is a label shared by no single group. It
 * is plain data with no functions, so nothing here varies with the user or the chat.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies clause checks the object against the translation type yet keeps its own inferred
 * type, so a misspelled key fails type checking here and not where the text is read.
 */
export const helpPanel = {
    showMore: 'Mostrar más',
    inbox: {
        title: 'Bandeja de entrada',
        summary:
            'Todo lo que te dicen o te piden llega a la bandeja de entrada. Un punto verde indica que algo te espera; uno rojo, que algo salió mal.',
        more: 'Ancla un chat para mantenerlo arriba. En el modo #concentración, la bandeja de entrada solo muestra lo que no has leído o lo que te necesita.',
    },
    chats: {
        title: 'Chats',
        summary:
            'Escribe aquí a otras personas y crea gastos sin salir del chat: el botón + junto al campo ofrece lo que corresponde a este chat.',
        more: 'Pasa el cursor sobre un mensaje para reaccionar, responder en un hilo o editar lo que escribiste.',
    },
    reports: {
        title: 'Informes',
        summary:
            'Encuentra cualquier gasto, informe o chat. Los filtros acotan la lista, y puedes guardar las búsquedas que uses a menudo.',
        more: 'Selecciona varias filas para aprobarlas, pagarlas, moverlas o exportarlas a la vez.',
    },
    workspaces: {
        title: 'Espacios de trabajo',
        summary: 'Un espacio de trabajo reúne a las personas, las categorías y las reglas de una empresa o un equipo.',
        more: 'Abre uno para invitar a miembros, conectar tu contabilidad o decidir quién aprueba qué.',
    },
    account: {
        title: 'Cuenta',
        summary: 'Aquí están tu perfil, tus preferencias, tu seguridad y tu billetera.',
        more: 'Añade un segundo método de contacto para poder iniciar sesión aunque pierdas el primero.',
    },
} satisfies TranslationTable['helpPanel'];
