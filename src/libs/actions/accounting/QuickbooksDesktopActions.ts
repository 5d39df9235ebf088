/*
 * Binds the QuickBooks Desktop entries of the settings table to the actions that change them, with
 * no logic of its own. A result of `setterOf` takes a policy ID and one value, and carries its
 * entry as `setting`. Sending, the immediate local change and the error on refusal are handled in
 * `./settings`.
 */
import {QBD_SETTINGS, QUICKBOOKS_JOINT_SETTINGS} from '@src/constants/connectionSettings';
import {jointSetterOf, setterOf} from './settings';

export const updateQuickbooksDesktopEnableNewCategories = setterOf(QBD_SETTINGS.enableNewCategories);
export const updateQuickbooksDesktopSyncClasses = setterOf(QBD_SETTINGS.classes);
export const updateQuickbooksDesktopSyncCustomers = setterOf(QBD_SETTINGS.customers);
export const updateQuickbooksDesktopSyncItems = setterOf(QBD_SETTINGS.importItems);
export const updateQuickbooksDesktopExport = setterOf(QBD_SETTINGS.exporter);
export const updateQuickbooksDesktopExportDate = setterOf(QBD_SETTINGS.exportDate);
export const updateQuickbooksDesktopReimbursableExpensesAccount = setterOf(QBD_SETTINGS.reimbursableAccount);
export const updateQuickbooksDesktopNonReimbursableExpensesAccount = setterOf(QBD_SETTINGS.nonReimbursableAccount);
export const updateQuickbooksDesktopNonReimbursableBillDefaultVendor = setterOf(QBD_SETTINGS.defaultVendor);
export const updateQuickbooksDesktopMarkChecksToBePrinted = setterOf(QBD_SETTINGS.markChecksToBePrinted);
export const updateQuickbooksDesktopAutoSync = setterOf(QBD_SETTINGS.autoSync);
export const updateQuickbooksDesktopAccountingMethod = setterOf(QBD_SETTINGS.accountingMethod);
export const updateQuickbooksDesktopShouldAutoCreateVendor = setterOf(QBD_SETTINGS.shouldAutoCreateVendor);
/**
 * One command carries the settings of a joint entry, so they are accepted or refused together. The
 * caller passes an object with a value for each parameter name; a missing value is sent as an
 * empty string.
 */
export const updateQuickbooksDesktopExpensesExportDestination = jointSetterOf(QUICKBOOKS_JOINT_SETTINGS.reimbursable);
export const updateQuickbooksCompanyCardExpenseAccount = jointSetterOf(QUICKBOOKS_JOINT_SETTINGS.nonReimbursable);
