export const appManifest = { name: 'kirovoPartner', displayName: 'kirovoPartner' };
