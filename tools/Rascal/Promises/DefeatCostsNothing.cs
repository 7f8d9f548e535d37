using Drellix.Game.Battle.Level;

namespace Drellix.Rascal.Promises;

/// <summary>Whoever loses a battle has what he had before, but for the cash of a revival and what the base refines meanwhile.</summary>
sealed class DefeatCostsNothing : APromise
{
    /// <summary>Frames from the defeat until it is written down. Then the player may spend again.</summary>
    const int Patience = 3;

    static readonly ResourceType[] _counted =
        [.. Past.Amounts.Except([ResourceType.Cash, ResourceType.RawFuel, ResourceType.RawCMetal, ResourceType.RawPMetal])];

    string? _wrong;

    public override void Begin(Career career)
    {
        var world = career.Device.World;
        Dictionary<ResourceType, int> before = [];
        long defeat = long.MaxValue;
        world.Scenes.Opened += scene =>
        {
            defeat = long.MaxValue;
            if (!SceneDirector.IsGamingScene(scene.Name)) return;
            before = Count(career.Device.Player);
            scene.Container.Signals.Subscribe<LevelStateChangedSignal>(signal =>
            {
                if (signal.State == LevelState.Defeat) defeat = world.Time.Frame;
            });
        };
        world.Loop.During(FramePhase.End, () =>
        {
            if (world.Time.Frame != defeat + Patience) return;
            var after = Count(career.Device.Player);
            foreach (var (type, amount) in before)
                if (after[type] < amount) _wrong ??= $"a defeat took {type}: {amount} before, {after[type]} after";
        });
    }

    public override string? Ask(Career career) => _wrong;

    static Dictionary<ResourceType, int> Count(UserRecordManager player) =>
        _counted.ToDictionary(static type => type, type => player.GetResourceWithType(type, 0));
}
