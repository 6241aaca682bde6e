export { CallTrackings } from './CallTracking';
export { LeadDetails } from './Details';
export { LeadsFilterScreen } from './Filter';
export { ListingSpecificLeads } from './Specific/ListingSpecificLeads';
export { UserSpecificLeads } from './Specific/UserSpecificLeads';
export { LeadsScreen } from './Tab';
