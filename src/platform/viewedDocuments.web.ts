/** A browser shows a document from memory. */
export const removeViewedDocuments = async () => {};
