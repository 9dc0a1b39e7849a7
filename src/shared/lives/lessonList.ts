interface Entry {
  type?: string | null;
  lessonType?: string | null;
}
interface Group<Lesson> {
  head: Lesson | null;
  rest: Lesson[];
}

/** Each heading with what follows it. What stands before the first one, or all where there is none, has no heading. */
function grouped<Lesson>(lessons: readonly Lesson[], isHead: (lesson: Lesson) => boolean): Group<Lesson>[] {
  const groups: Group<Lesson>[] = [];
  let last: Group<Lesson> | undefined;
  const begin = (head: Lesson | null) => groups.push((last = {head, rest: []}));
  if (!lessons[0] || !isHead(lessons[0])) begin(null);
  for (const lesson of lessons) {
    if (isHead(lesson)) begin(lesson);
    else last!.rest.push(lesson);
  }
  return groups;
}

/** A course's lessons by chapter. */
export const formatLessonList = <Lesson extends Entry>(lessons: readonly Lesson[]) =>
  grouped(lessons, ({type}) => type === 'chapter').map(({head, rest}) => ({chapter: head, list: rest}));

/** The same as sections of a list; every entry knows its place in the whole. */
export const formatLessonList2 = <Lesson extends Entry>(lessons: readonly Lesson[]) =>
  grouped(
    lessons.map((lesson, index) => ({...lesson, index})),
    ({type, lessonType}) => type === 'chapter' || lessonType === 'chapter',
  ).map(({head, rest}) => ({title: head, data: rest}));
