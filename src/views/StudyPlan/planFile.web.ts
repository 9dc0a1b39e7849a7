/** A page has no files: the address leads to the PDF in its memory. */
export async function downloadPlan(url: string, _name: string): Promise<string> {
  const answer = await fetch(url);
  if (answer.status !== 200) throw new Error('No plan');
  return URL.createObjectURL(await answer.blob());
}
