/** Whether a value can be the id of a record: ids from addresses may be anything. */
export const isRecordId = (id: unknown): id is number => Number.isSafeInteger(id) && Number(id) > 0;
