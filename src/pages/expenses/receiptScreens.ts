/*
 * Maps screen names to functions that load their pages through dynamic imports, so a page's module
 * is requested only when its loader is called.
 */
import SCREENS from '@src/constants/SCREENS';

const {MONEY_REQUEST} = SCREENS;
/**
 * Shared by two screens below, which therefore open the same module.
 */
const loadDistanceStep = () => import('./distance/IOURequestStepDistance');

/** The steps that take receipts and distances. */
export const receiptPages = {
    [MONEY_REQUEST.STEP_SCAN]: () => import('./scan/IOURequestStepScan'),
    [MONEY_REQUEST.RECEIPT_VIEW]: () => import('./scan/ReceiptViewPage'),
    [MONEY_REQUEST.STEP_DISTANCE]: loadDistanceStep,
    [MONEY_REQUEST.STEP_DISTANCE_MAP]: loadDistanceStep,
    [MONEY_REQUEST.STEP_DISTANCE_MANUAL]: () => import('./distance/IOURequestStepDistanceManual'),
    [MONEY_REQUEST.STEP_WAYPOINT]: () => import('./distance/IOURequestStepWaypoint'),
};
