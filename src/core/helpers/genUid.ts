/** An id for what exists only on this phone. */
export const genUid = () => `${Date.now()}.${Math.random()}`;
