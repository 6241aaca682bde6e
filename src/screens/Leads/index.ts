export { CallTrackings } from './CallTracking';
export { LeadDetails } from './Details';
export { LeadsFilterScreen } from './Filter';
export { ListingSpecificLeads, UserSpecificLeads } from './Specific/specificLeads';
export { LeadsScreen } from './Tab';
