/*
 * Moves a student out of a closed class and tells the tab where he is now. With several targets
 * showWithClassId opens a chooser and startRemoveClass sends the choice; with one, moveTo sends it
 * at once and leaves a result to be shown. Either way the tab changes class after the server has
 * accepted the move, not before.
 */
import type {MigrationClassInfo} from '../../../services/classRecords';
import {migrationApi} from '../../../services/migrationApi';
import {harmless} from '../../../utils/harmless';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';

/** The class that has closed. */
interface ClosedClass {
  id: number;
  title?: string;
  picture?: string;
  stuNum?: number;
}
type Look = Partial<MigrationClassInfo>;

interface MigrationState {
  /** The student chooses among `data`. */
  isVisible: boolean;
  data: MigrationClassInfo[];
  /** -1: nothing chosen. */
  selectIndex: number;
  /** His move is under way. */
  showLoading: boolean;
  /** Where he has been taken. */
  result?: {oldClass: Look; newClass: Look};
}

interface Tab {
  changeClass: (joined: {id: number; title: string}, left: number) => void;
  openMenu: () => void;
}

/** Takes a student from a closed class to its successor. A move cannot be undone. */
export class ClassMigration extends Store<MigrationState> {
  /**
   * The class to be left, remembered from showWithClassId until startRemoveClass needs it.
   */
  private current?: ClosedClass;

  constructor(private readonly tab: Tab) {
    super({isVisible: false, data: [], selectIndex: -1, showLoading: false});
  }

  /** Several classes are open to him. */
  showWithClassId(current: ClosedClass, data: MigrationClassInfo[]): void {
    // A move is on its way: the sheet comes back as it was, and `current` stays the class that is
    // being left.
    if (this.state.showLoading) return this.set({isVisible: true});
    this.current = current;
    this.set({isVisible: true, data, selectIndex: -1});
  }

  choose = (selectIndex: number): void => this.set({selectIndex});

  /**
   * He is still in the closed class, so the menu opens for him to pick another.
   */
  dismiss = (): void => {
    this.set({isVisible: false});
    this.tab.openMenu();
  };

  /**
   * The default is read at the moment of the call. With selectIndex -1, data[-1] is undefined and
   * the call ends in the toast.
   */
  startRemoveClass = async (target = this.state.data[this.state.selectIndex]): Promise<void> => {
    if (!target || !this.current) return Toast.show({text: '迁移目标为空'});
    // Keeps a second tap from sending the move twice.
    if (this.state.showLoading) return;
    this.set({showLoading: true});
    try {
      await migrationApi.addMigrationCourse({classroomId: this.current.id, migrationId: target.classroomId});
    } catch (failure) {
      this.set({showLoading: false, isVisible: false});
      return Toast.showError(failure);
    }
    this.set({showLoading: false, isVisible: false, selectIndex: -1});
    this.join(target, this.current);
  };

  /** Only one is: he is taken there, and told afterwards. */
  async moveTo(current: ClosedClass, target: MigrationClassInfo): Promise<void> {
    try {
      await migrationApi.addMigrationCourse({classroomId: current.id, migrationId: target.classroomId});
    } catch (failure) {
      // Code 400 sends him to the menu to choose for himself; other failures end here without a
      // toast.
      if ((failure as {code?: number}).code === 400) this.tab.openMenu();
      return;
    }
    // Comes before the question below, so the tab need not wait for the wording of the message.
    this.join(target, current);
    const told = await migrationApi
      .returnMigration({classId: current.id, migrationId: target.classroomId})
      .then((moved) => ({oldClass: moved?.class ?? {}, newClass: moved?.migrationClass ?? {}}), harmless);
    // Without an answer the two records at hand fill the message.
    this.set({result: told ?? {oldClass: current, newClass: target}});
  }

  closeResult = (): void => this.set({result: undefined});

  private join({classroomId, title = ''}: MigrationClassInfo, left: ClosedClass): void {
    this.tab.changeClass({id: classroomId, title}, left.id);
  }
}
