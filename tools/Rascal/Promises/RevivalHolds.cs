using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Squad;

namespace Drellix.Rascal.Promises;

/// <summary>No level is lost while a vehicle is there, least of all one whose return was paid for. Nobody pays for one that comes after the end.</summary>
sealed class RevivalHolds : APromise
{
    string? _wrong;

    public override void Begin(Career career)
    {
        career.Device.World.Scenes.Opened += scene =>
        {
            var played = career.Device.Get<GameClientTracker>();
            // Missions have other ways to lose.
            if (!SceneDirector.IsGamingScene(scene.Name) || played.IsInMission || played.IsTrySomething) return;
            bool isLost = false, isBack = false;
            var signals = scene.Container.Signals;
            signals.Subscribe<PlayerNoMoreSignal>(() => isLost = true);
            signals.Subscribe<PlayerReviveSignal>(() =>
            {
                (isLost, isBack) = (false, true);
                if (LevelManager.Instance.IsOver) _wrong ??= "a vehicle was brought back after the end";
            });
            signals.Subscribe<LevelStateChangedSignal>(signal =>
            {
                if (signal.State == LevelState.Defeat && !isLost)
                    _wrong ??= $"a defeat with a vehicle on the field{(isBack ? ", which was brought back" : "")}";
            });
        };
    }

    public override string? Ask(Career career) => _wrong;
}
