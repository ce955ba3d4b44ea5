/** A browser knows the entities already, and is spared their table. Nothing but an entity is ever parsed. */
export const decodeEntities = (text: string): string =>
  text.replace(/&#?\w+;?/g, (entity) => {
    const field = document.createElement('textarea');
    field.innerHTML = entity;
    return field.value;
  });
