/*
 * Checks the Spanish wording where it depends on the input: verb endings, articles, plurals and
 * fallbacks. Each row pairs a finished text with the expected one, and a single test body compares
 * them.
 */
import {expect, it} from 'vitest';

import {es} from '.';

/**
 * Only the sections with such branching are taken from the full table.
 */
const {iou, nextStep, smsDeliveryFailurePage, spreadsheet, statusPage, travel, workspace} = es;
/**
 * Fixes the old value at "x", so the rows that use it differ only in the article or noun chosen
 * for valueName.
 */
const removed = (valueName: string) => iou.removedTheRequest({valueName, oldValueToDisplay: 'x'});

// The texts are built while this table is evaluated, before the first test runs, so a function
// that throws here stops the whole file rather than one row.
it.each([
    [nextStep.message.waitingToPay({actorType: 'currentUser'}), 'Esperando a que <strong>tú</strong> pagues los gastos.'],
    [nextStep.message.waitingToPay({actorType: 'otherUser', actor: 'Ana'}), 'Esperando a que <strong>Ana</strong> pague los gastos.'],
    [
        nextStep.message.waitingForAutomaticSubmit({actorType: 'otherUser', actor: 'Ana', eta: '3 de mayo', etaType: 'dateTime'}),
        'Esperando a que los gastos de <strong>Ana</strong> se envíen automáticamente el 3 de mayo.',
    ],
    [removed('tasa de impuesto'), 'la tasa de impuesto (antes x)'],
    [removed('importe del impuesto'), 'el importe del impuesto (antes x)'],
    [removed('Región'), 'el campo Región (antes x)'],
    [spreadsheet.importMembersSuccessfulDescription({added: 2, updated: 1}), '2 miembros añadidos, 1 miembro actualizado.'],
    [
        smsDeliveryFailurePage.validationFailed({timeData: {days: 2, hours: 0, minutes: 1}}),
        '¡Un momento! Debes esperar 2 días y 1 minuto antes de intentar validar tu número nuevamente.',
    ],
    [statusPage.untilTime({time: '1:30'}), 'Hasta la 1:30'],
    [statusPage.untilTime({time: '01:30 PM'}), 'Hasta la 01:30 PM'],
    [statusPage.untilTime({time: '23:30'}), 'Hasta las 23:30'],
    [statusPage.untilTime({time: '3 may 1:30'}), 'Hasta el día 3 may 1:30'],
    [travel.updates.defaultUpdate({type: 'flight'}), 'Tu reserva de vuelo fue actualizada.'],
    [workspace.accounting.syncError({connectionName: 'xero'}), 'No se puede conectar a Xero'],
    [workspace.accounting.syncError({connectionName: 'intacct'}), 'No se ha podido conectar a la integración'],
])('words "%s"', (text, expected) => {
    // Exact comparison, so a stray space or a missing full stop fails too.
    expect(text).toBe(expected);
});
