/** By type name, then by field: what a record doesn't simply carry. */
export const resolvers = { Query: {}, Mutation: {} }
