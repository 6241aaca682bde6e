/** One place to import the tables from that most features need. */
export * from '#/core/addresses';
export * from '#/core/styles';
export * from '#/core/site';
export * from '#/core/vocabulary/products';
export * from '#/core/vocabulary/productIcons';
