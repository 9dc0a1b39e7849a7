/*
 * Keeps the folding and the choice of chapters in one store, loading the sections of a chapter
 * when it is first unfolded or chosen. Chapters and sections are chosen in separate lists, so both
 * have to be changed together. A load can take a while and the student may go on meanwhile, so the
 * state is read again after each wait instead of being carried across it.
 */
import type {ChapterEntry, SectionEntry} from '../../../services/tikuRecords';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';

interface State {
  unfolded: number[];
  /** By chapter, once they were needed. */
  sections: Record<number, SectionEntry[]>;
  checkedChapters: number[];
  /** What will be cleared: each id once, in the order chosen. */
  checkedSections: number[];
}

const idsOf = (sections: SectionEntry[]) => sections.map(({id}) => id);
/**
 * Keeps the first place of an id that comes twice: [11, 12] with [12, 13] gives [11, 12, 13].
 */
const joined = (ids: number[], more: number[]) => [...new Set([...ids, ...more])];
const without = (ids: number[], fewer: number[]) => ids.filter((id) => !fewer.includes(id));
/** A chapter is whole without its hidden and its empty sections. */
const counts = ({isHidden, totalQuestion}: SectionEntry) => !isHidden && totalQuestion > 0;

/** Which chapters of a list are unfolded, and which of their sections the student has chosen to clear. */
export class ChapterCards extends Store<State> {
  constructor(private readonly load: (chapterID: number) => Promise<SectionEntry[]>) {
    super({unfolded: [], sections: {}, checkedChapters: [], checkedSections: []});
  }

  readonly toggle = async ({id, totalQuestion}: ChapterEntry): Promise<void> => {
    if (this.state.unfolded.includes(id)) return this.fold(id);
    if (totalQuestion === 0) return;
    // Unfolded before the load, so the row answers at once; a failure folds it again.
    this.unfold(id);
    await this.sectionsOf(id).catch((failure) => {
      Toast.showError(failure);
      this.fold(id);
    });
  };

  readonly checkChapter = async (id: number, isChecked: boolean): Promise<void> => {
    const {checkedChapters, checkedSections, sections} = this.state;
    const known = sections[id];
    if (!isChecked) {
      // Sections still on the way are unknown here and can't be taken out; the check after the
      // load keeps them from being added.
      this.set({checkedChapters: without(checkedChapters, [id]), checkedSections: without(checkedSections, idsOf(known ?? []))});
      return;
    }
    this.set({checkedChapters: joined(checkedChapters, [id])});
    try {
      const all = await this.sectionsOf(id);
      // The chapter may have been given up during the load; without this its sections would be
      // chosen after all.
      if (!this.state.checkedChapters.includes(id)) return;
      this.set({checkedSections: joined(this.state.checkedSections, idsOf(all))});
      // Only a chapter whose sections were not yet loaded unfolds; one that the student has folded
      // since stays folded.
      if (!known) this.unfold(id);
    } catch (failure) {
      Toast.showError(failure);
      this.set({checkedChapters: without(this.state.checkedChapters, [id])});
    }
  };

  readonly checkSection = (chapterID: number, id: number, isChecked: boolean): void => {
    const {sections, checkedChapters} = this.state;
    const checkedSections = (isChecked ? joined : without)(this.state.checkedSections, [id]);
    const others = (sections[chapterID] ?? []).filter(counts);
    // With 11 and 12 counting, choosing 11 alone leaves the chapter open and adding 12 makes it
    // whole. Giving up any section opens it, even one that doesn't count.
    const isWhole = isChecked && idsOf(others).every((section) => checkedSections.includes(section));
    this.set({checkedSections, checkedChapters: (isWhole ? joined : without)(checkedChapters, [chapterID])});
  };

  private fold(id: number) {
    this.set({unfolded: without(this.state.unfolded, [id])});
  }

  private unfold(id: number) {
    this.set({unfolded: joined(this.state.unfolded, [id])});
  }

  private async sectionsOf(id: number): Promise<SectionEntry[]> {
    const known = this.state.sections[id];
    // An empty list is not taken as known, so it is asked for again.
    if (known?.length) return known;
    const sections = await this.load(id);
    // Spreads the state as it is after the wait, so sections of other chapters that arrived
    // meanwhile are kept. A failed load throws before this and stores nothing.
    this.set({sections: {...this.state.sections, [id]: sections}});
    return sections;
  }
}
