/** The daily practice's series of papers, by exam category; other categories have none. */
export const dailyPracticeExamIds: Readonly<Record<number, number | undefined>> = {2: 5617, 3: 216, 4: 7652, 5: 8832, 6: 8190};
