/*
 * Listens to the level states of each battle scene that opens, and keeps for Ask the first signal
 * that follows a victory or defeat.
 */
using Drellix.Game.Battle.Level;

namespace Drellix.Rascal.Promises;

/// <summary>A battle that is won or lost stays so.</summary>
sealed class BattleEndsOnce : APromise
{
    string? _wrong;

    public override void Begin(Career career) => career.Device.World.Scenes.Opened += scene =>
    {
        if (!SceneDirector.IsGamingScene(scene.Name)) return;
        LevelState? end = null;
        scene.Container.Signals.Subscribe<LevelStateChangedSignal>(signal =>
        {
            // Even the same state told again counts: a second Victory gives "Victory became
            // Victory".
            if (end is not null) _wrong ??= $"{end} became {signal.State}";
            else if (signal.State is LevelState.Victory or LevelState.Defeat) end = signal.State;
        });
    };

    public override string? Ask(Career career) => _wrong;
}
