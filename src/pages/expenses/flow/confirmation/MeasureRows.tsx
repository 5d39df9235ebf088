/*
 * Draws the confirmation rows that are particular to a distance expense or a per diem expense.
 * Both components take the whole step, read the expense and its policy from it, and work out what
 * they show on each render without keeping anything of their own. Pressing a row leads to the step
 * that edits its value, through the opener that getStepOpener builds from the same step.
 */
import {parseISO} from 'date-fns';
import {icons} from '@src/assets/icons';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getPerDiemDestination} from '@src/libs/expenses/flow';
import {getDistanceInMeters, isManualDistanceRequest} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {formatDate} from '@src/libs/formats/formatDate';
import type {Step} from '../useStep';
import {getStepOpener} from './getStepOpener';

const SHORT_TIME = 'MMM d, h:mm a';

export function DistanceRows({step}: {step: Step}) {
    const {expense, policy, params} = step;
    const {translate} = useLocalize();
    const consult = useRule();
    const {open} = getStepOpener(step);
    const {unit, rate, currency} = DistanceRequestUtils.getRate({transaction: expense, policy});
    // The distance is read with the unit that the rate was found in, and the same unit goes on to
    // both display calls, so the two rows cannot disagree about it.
    const meters = consult(() => getDistanceInMeters(expense, unit));
    const distanceStep = isManualDistanceRequest(expense) ? ROUTES.MONEY_REQUEST_STEP_DISTANCE_MANUAL : ROUTES.MONEY_REQUEST_STEP_DISTANCE;
    // Only the first participant counts. Without a workspace chat there, the rate is still shown
    // but its row cannot be pressed.
    const hasRates = !!expense.participants?.[0]?.isPolicyExpenseChat;
    return (
        <>
            <SettingRow
                label={translate('common.distance')}
                value={consult(() => DistanceRequestUtils.getDistanceForDisplay(meters > 0, meters, unit, translate))}
                onPress={params.action === CONST.IOU.ACTION.CREATE ? open(distanceStep) : undefined}
            />
            <SettingRow
                label={translate('common.rate')}
                value={consult(() => DistanceRequestUtils.getRateForDisplay(unit, rate, currency, translate))}
                onPress={hasRates ? open(ROUTES.MONEY_REQUEST_STEP_DISTANCE_RATE) : undefined}
            />
        </>
    );
}

export function PerDiemRows({step}: {step: Step}) {
    const {expense, policy} = step;
    const {translate} = useLocalize();
    const consult = useRule();
    const {open} = getStepOpener(step);
    // The defaults let an expense without a custom unit draw no subrate lines and still offer the
    // row that adds the first one.
    const {subRates = [], attributes} = expense.comment?.customUnit ?? {};
    const dates = attributes?.dates;
    // Without dates this stays undefined and the time row has no value. With them both ends take
    // the same short form, as in "Mar 3, 9:00 AM – Mar 5, 6:30 PM".
    const period = dates && consult(() => [dates.start, dates.end].map((time) => formatDate(parseISO(time), SHORT_TIME))).join(' – ');
    // The position goes after the values that the opener supplies itself. Lines count from 0, so
    // with two subrates the rows open 0 and 1, and the row for adding opens 2, the first position
    // not yet taken.
    const openLine = (position: number) =>
        open({getRoute: (...values) => ROUTES.MONEY_REQUEST_STEP_SUBRATE_EDIT.getRoute(...values, position)});
    return (
        <>
            <SettingRow
                label={translate('iou.destination')}
                value={getPerDiemDestination(policy, expense)?.name}
                onPress={open(ROUTES.MONEY_REQUEST_STEP_DESTINATION_EDIT)}
            />
            <SettingRow label={translate('iou.time')} value={period} onPress={open(ROUTES.MONEY_REQUEST_STEP_TIME_EDIT)} />
            {[...subRates.entries()].map(([position, {name, quantity, rate}]) => (
                <SettingRow
                    key={position}
                    label={translate('common.subrate')}
                    value={`${quantity} × ${name}`}
                    rightLabel={consult(() => convertToDisplayString(Math.round(rate * quantity), expense.currency))}
                    onPress={openLine(position)}
                />
            ))}
            <MenuItem icon={icons.plus} title={translate('iou.addSubrate')} onPress={openLine(subRates.length)} />
        </>
    );
}
