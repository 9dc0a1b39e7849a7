export const ALL = -1;

/** What a class must learn, and what it may. */
export const lessonKinds = [
  {name: '全部', value: ALL},
  {name: '必学课', value: 1},
  {name: '选学课', value: 0},
];
