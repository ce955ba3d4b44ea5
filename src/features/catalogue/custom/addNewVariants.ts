import { mayHaveBeenDone } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { NewVariant, StoreProduct, StoreProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { addedVariants, hasSize } from './productBodies';
import type { VariantFormItem } from './productForm';

const TRIES = 3;

interface Server {
  add: (variants: NewVariant[]) => Promise<Answer<StoreProduct>>;
  look: () => Promise<Answer<StoreProduct>>;
}

export type Addition =
  | { kind: 'added'; product: StoreProduct }
  | { kind: 'refused' }
  /** They may be there: nobody may send them again without a look. */
  | { kind: 'unsure' };

/** Adds the variants without an id. The server takes a size as often as it is sent, so a repeat looks first. */
export async function addNewVariants(variants: VariantFormItem[], { add, look }: Server): Promise<Addition> {
  for (let attempt = 1; attempt <= TRIES; attempt += 1) {
    const answer = await add(addedVariants(variants));
    if (answer.ok) return { kind: 'added', product: answer.data };
    if (!mayHaveBeenDone(answer.failure)) continue;
    const found = await look();
    if (!found.ok) return { kind: 'unsure' };
    if (takenVariants(variants, found.data).size > 0) return { kind: 'added', product: found.data };
  }
  return { kind: 'refused' };
}

/** What the server has made of the new variants among those that were sent, by their keys in the form. */
export function takenVariants(sent: VariantFormItem[], product: StoreProduct) {
  const fresh = variantsOrSelf<StoreProductVariant>(product).filter(
    ({ id }) => !sent.some((each) => each.id === id),
  );
  const taken = new Map<number, StoreProductVariant>();
  for (const variant of sent) {
    const held = variant.id === undefined && fresh.find((each) => hasSize(each, variant));
    if (held) taken.set(variant.key, held);
  }
  return taken;
}

/** From now on the form changes these variants, and no longer adds them. */
export function withTakenIds(variants: VariantFormItem[], taken: Map<number, StoreProductVariant>) {
  return variants.map((variant) => {
    const held = taken.get(variant.key);
    return held ? { ...variant, id: held.id, inStock: held.inStock, deleted: false } : variant;
  });
}

/** The product with those of the variants that it doesn't list yet; itself when there are none. */
export function withVariants(product: StoreProduct, added: StoreProductVariant[]): StoreProduct {
  const listed = variantsOrSelf<StoreProductVariant>(product);
  const missing = added.filter(({ id }) => !listed.some((each) => each.id === id));
  return missing.length > 0 ? { ...product, variants: [...listed, ...missing] } : product;
}
