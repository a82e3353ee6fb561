type Answer = { status: boolean; data: unknown };

/** Several reads as one record, which is there only if all of them are. */
export async function together<Reads extends Record<string, Promise<Answer>>>(reads: Reads) {
  const answers = await Promise.all(Object.values(reads));
  const data = Object.fromEntries(Object.keys(reads).map((name, place) => [name, answers[place]!.data]));
  return {
    status: answers.every(({ status }) => status),
    data: data as { [Name in keyof Reads]: (Awaited<Reads[Name]> & { status: true })['data'] },
  };
}
