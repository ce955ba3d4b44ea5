/** The variants of a product. A product without variants counts as its own only variant. */
export function variantsOrSelf<Variant extends { id: number }>({
  variants,
  ...itself
}: NoInfer<Variant> & { variants?: Variant[] | null }): Variant[] {
  return variants?.length ? variants : [itself as unknown as Variant];
}
