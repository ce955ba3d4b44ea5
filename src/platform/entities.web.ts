/** Uses the browser's parser instead of a table of entities. Only the entities themselves are parsed as HTML. */
export const decodeEntities = (text: string): string =>
  text.replace(/&#?\w+;?/g, (entity) => {
    const field = document.createElement('textarea');
    field.innerHTML = entity;
    return field.value;
  });
