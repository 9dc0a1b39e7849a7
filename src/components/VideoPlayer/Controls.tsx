/*
 * Decides from the player's state which controls stand over the picture. The player owns that
 * state, so a choice in a list goes to it and comes back as new state, and closing a list is a
 * call of show without an argument. The lists do not depend on isShowControl and can stand without
 * the bars.
 */
import {BottomBar} from './BottomBar';
import {EvaluationButton, LockButton} from './buttons';
import {DefinitionView} from './DefinitionView';
import type {Player} from './Player';
import {rateList, type PlayerState} from './playerState';
import {RateChooser} from './RateChooser';
import type {VideoPlayerProps} from './types';

export interface ControlsProps {
  player: Player;
  state: PlayerState;
  props: VideoPlayerProps;
}

/** What stands over the picture to be tapped: the bar below, the lists at the side, the lock. */
export function Controls({player, state, props}: ControlsProps) {
  const {isFullScreen, lockOrientation, isShowControl} = state;
  // showBottomControl matters only outside full screen, where false takes the bar away.
  const {definition = [], showBottomControl = true} = props;
  // The lock button below does not ask for hasBars, so in full screen it stays in reach while the
  // lock is on.
  const hasBars = isShowControl && !lockOrientation;
  return (
    <>
      {state.chooserate && (
        <RateChooser
          rateList={rateList}
          curRate={state.playRate}
          isFullScreen={isFullScreen}
          style={{width: 180}}
          onItemSelected={player.chooseRate}
          onCloseWindow={() => player.show()}
        />
      )}
      {hasBars && (isFullScreen || showBottomControl) && <BottomBar player={player} state={state} props={props} />}
      {isFullScreen && !lockOrientation && state.isDefinitionShow && (
        <DefinitionView
          definition={definition}
          selectedIndex={definition.findIndex(({src}) => src === state.videoUrl)}
          style={{width: 150}}
          onItemSelected={player.chooseDefinition}
          onCloseWindow={() => player.show()}
        />
      )}
      {isShowControl && isFullScreen && <LockButton player={player} state={state} width={props.videoWidth} />}
      {hasBars && isFullScreen && props.showEvaluation && <EvaluationButton onPress={props.onClickEvaluation} />}
    </>
  );
}
