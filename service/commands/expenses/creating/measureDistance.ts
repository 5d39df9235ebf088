import {pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {mileageRates} from '@src/constants/const/mileageRates';
import type {DistanceUnit, Route, Transaction, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {currencyOf, policyOf, priceOfDrive, roundIn, taxWithin} from '../../../books';
import {NO_ROUTE} from '../../../routes';
import type {World} from '../../../store/World';
import {errorNow} from '../../errors';

const {DEFAULT_RATE, FAKE_P2P_ID, MILES_TO_KILOMETERS, NAME_DISTANCE} = CONST.CUSTOM_UNITS;
const METERS: Record<DistanceUnit, number> = {km: 1000, mi: MILES_TO_KILOMETERS * 1000};

export interface Drive {
    /** The workspaces whose rates may apply. */
    policyIDs: string[];
    /** Without one, the rate between people applies. */
    rateID: string;
    currency: string;
    /** The unit of `distance`; the rate's unless it is said. */
    unit: string;
    distance: number;
    waypoints?: WaypointCollection;
    /** The way through them. */
    route0?: Route & {distance: number};
    /** Whoever typed the stops offline hears only now that no way leads through them. Until they are corrected the drive is worth nothing. */
    isLost?: boolean;
    /** As it was so far. It keeps its price when its rate has gone. */
    expense?: Transaction;
    /** Whether only the way of a filed drive is corrected: then the price of its time stays. */
    isFiled?: boolean;
}

/** The price that a drive has so far, and where it came from. */
function ownRateOf(expense: Transaction | undefined) {
    const price = expense && priceOfDrive(expense);
    return price && {...price, names: pick(expense.comment?.customUnit ?? {}, ['policyID', 'customUnitID', 'customUnitRateID'])};
}

function rateOf(world: World, {policyIDs, rateID, currency, expense, isFiled}: Drive) {
    if (!rateID || rateID === FAKE_P2P_ID) {
        const standard = mileageRates[currency] ?? refuse('No rate for this currency');
        const {defaultP2PRate, distanceUnit = standard.unit} = expense?.comment?.customUnit ?? {};
        const price = defaultP2PRate ? {rate: defaultP2PRate, unit: distanceUnit} : standard;
        return {...price, currency, names: {customUnitRateID: FAKE_P2P_ID, defaultP2PRate: price.rate}};
    }
    const units = policyIDs.flatMap((policyID) =>
        Object.values(policyOf(world, policyID)?.customUnits ?? {}).map((unit) => ({...unit, policyID})),
    );
    const owner = units.find(({name, rates}) => name === NAME_DISTANCE && rates[rateID]);
    const own = ownRateOf(expense);
    if (!owner) {
        return own ?? refuse('No such rate');
    }
    const {rate = 0, currency: rateCurrency = currency} = owner.rates[rateID] ?? {};
    const unit = owner.attributes?.unit ?? 'mi';
    const isOfHere = (own?.names.policyID ?? owner.policyID) === owner.policyID;
    return {
        rate: isFiled && own && isOfHere && own.unit === unit && own.currency === rateCurrency ? own.rate : rate,
        currency: rateCurrency,
        unit,
        names: {policyID: owner.policyID, customUnitID: owner.customUnitID, customUnitRateID: rateID},
    };
}

/** What a drive is worth by its rate and, where it has stops, its route, whatever the client has worked out. */
export function measureDistance(world: World, drive: Drive): Partial<Transaction> {
    const {rate, unit, currency, names} = rateOf(world, drive);
    const {waypoints, route0, isLost} = drive;
    const typed = drive.distance * METERS[drive.unit === 'mi' || drive.unit === 'km' ? drive.unit : unit];
    const meters = isLost ? 0 : (route0?.distance ?? typed);
    const isDistance = isLost || (meters > 0 && Number.isFinite(meters));
    const quantity = isDistance ? Math.round((meters / METERS[unit]) * 100) / 100 : refuse('Not a distance');
    const price = new Intl.NumberFormat('en', {
        style: 'currency',
        currency,
        currencyDisplay: 'narrowSymbol',
        minimumFractionDigits: 2,
        maximumFractionDigits: 4,
        useGrouping: false,
    });
    // The client tells a new rate from a new distance by the merchant, and knows plain blanks only
    const shownRate = price.format(rate / 100).replaceAll('\u00A0', ' ');
    return {
        amount: roundIn(currency, (Math.round(quantity * 100) * rate) / 100),
        currency,
        ...(route0 && {routes: {route0}}),
        ...(isLost && {errorFields: {route: errorNow(NO_ROUTE)}}),
        merchant: `${quantity.toFixed(2)} ${unit} ${CONST.DISTANCE_MERCHANT_SEPARATOR} ${shownRate} / ${unit}`,
        comment: {
            type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT,
            waypoints,
            customUnit: {name: NAME_DISTANCE, ...names, quantity, distanceUnit: unit},
        },
    };
}

/** The tax in the reclaimable part of a measured drive; nothing where the workspace does not have the tax code, or the rate any more. */
export function taxOfDrive(world: World, policyID: string | undefined, taxCode: string | undefined, drive: Partial<Transaction>) {
    const {customUnitID = '', customUnitRateID = ''} = drive.comment?.customUnit ?? {};
    const rate = policyOf(world, policyID)?.customUnits?.[customUnitID]?.rates[customUnitRateID];
    const claimable = Math.round((drive.amount ?? 0) * (rate?.attributes?.taxClaimablePercentage ?? 0));
    return rate && taxWithin(world, policyID, taxCode, claimable, drive.currency ?? CONST.CURRENCY.USD);
}

/**
 * A drive at the rate between people belongs to no workspace. In the one that it comes into it is worth what a drive there begins with.
 * Nothing for any other expense, and where there is no rate.
 */
export function priceInWorkspace(world: World, policyID: string | undefined, expense: Transaction): Partial<Transaction> | undefined {
    const {name, customUnitRateID, quantity, distanceUnit = ''} = expense.comment?.customUnit ?? {};
    const {customUnits, outputCurrency, tax, taxRates} = policyOf(world, policyID) ?? {};
    const unit = Object.values(customUnits ?? {}).find((known) => known.name === NAME_DISTANCE);
    const offered = Object.entries(unit?.rates ?? {}).filter(([, {enabled}]) => enabled !== false);
    const [rateID, rate] = offered.find(([, known]) => known.name === DEFAULT_RATE) ?? offered[0] ?? [];
    const [meters, isLost] = [expense.routes?.route0?.distance, !!expense.errorFields?.route];
    if (!policyID || !rateID || name !== NAME_DISTANCE || customUnitRateID !== FAKE_P2P_ID || !(quantity || isLost)) {
        return undefined;
    }
    const {amount, currency, merchant, comment} = measureDistance(world, {
        policyIDs: [policyID],
        rateID,
        currency: outputCurrency ?? currencyOf(expense),
        isLost,
        ...(meters ? {unit: 'km', distance: meters / 1000} : {unit: distanceUnit, distance: quantity ?? 0}),
    });
    const {taxRateExternalID: codeOfRate = ''} = rate?.attributes ?? {};
    const usualCode = codeOfRate && !taxRates?.taxes[codeOfRate]?.isDisabled ? codeOfRate : taxRates?.defaultExternalID;
    const taxCode = (tax?.trackingEnabled && unit?.attributes?.taxEnabled && usualCode) || '';
    const taxAmount = taxOfDrive(world, policyID, taxCode, {amount, currency, comment});
    return {amount, currency, merchant, taxCode, taxAmount, comment: {customUnit: {defaultP2PRate: null, ...comment?.customUnit}}};
}
