export {getBankInfoStepValues, getInputKeysForBankInfoStep} from './bankInfo';
export {
    canAddOwner,
    getNeededDocumentsStatusForBeneficialOwner,
    getOwnerDetailsAndOwnerFiles,
    getOwnerInputID,
    getShares,
    getValuesForBeneficialOwner,
} from './owners';
export {displayStringValue, getCorpayPicklistOptions} from './picklists';
export {getSignerDetailsAndSignerFiles} from './signer';
export {canEnableGlobalReimbursements, getNonUSDSteps, getNonUSDStepToContinue, requiresDocusignStep} from './steps';
export type {NonUSDStep} from './steps';
export {getFirstFiles, joinTexts, readFiles} from './values';
