import CONST from '@src/constants/CONST';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';

/** The cards of a workspace without a domain of its own carry one that is made from its ID. */
export const getDomainNameForPolicy = (policyID: string | undefined) => (policyID ? `tallivo-policy${policyID.toLowerCase()}.tlvo` : '');

export const getPolicyIDOfDomain = (domainName = '') => CONST.REGEX.TALLIVO_POLICY_DOMAIN_NAME.exec(domainName)?.[1]?.toUpperCase();

/** What people call a card's domain: the workspace's name, or a company's domain as it is. */
export const getDomainFeedLabel = (domainName = '') => getPolicy(getPolicyIDOfDomain(domainName))?.name ?? domainName;
