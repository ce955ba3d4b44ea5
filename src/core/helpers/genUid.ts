/** A unique id for records that exist only on this phone. */
export const genUid = () => `${Date.now()}.${Math.random()}`;
