/**
 * Cuts a list into one page and tells where that page lies among the others.
 */
interface PageArgs {
  page?: number | null;
  limit?: number | null;
}

/** One page of `items` as a connection. */
export function connectionOf<Item, Edge>(
  items: readonly Item[],
  args: PageArgs,
  toEdge: (item: Item) => Edge,
) {
  // The lower bound of 1 keeps the division finite. With 25 items, limit 10 and page 3, `slice(20,
  // 30)` yields the last 5.
  const limit = Math.max(1, args.limit ?? 10);
  const currentPage = Math.max(1, args.page ?? 1);
  const totalPage = Math.ceil(items.length / limit);
  return {
    edges: items.slice((currentPage - 1) * limit, currentPage * limit).map((item) => toEdge(item)),
    pageInfo: {
      currentPage,
      hasNextPage: currentPage < totalPage,
      hasPreviousPage: currentPage > 1,
      limit,
      totalPage,
      total: items.length,
    },
  };
}
