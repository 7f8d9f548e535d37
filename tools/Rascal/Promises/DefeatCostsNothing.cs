using Drellix.Game.Battle.Level;

namespace Drellix.Rascal.Promises;

/// <summary>Whoever loses a battle has what he had before, but for the cash of a revival.</summary>
sealed class DefeatCostsNothing : APromise
{
    string? _wrong;

    public override void Begin(Career career)
    {
        career.Device.World.Scenes.Opened += scene =>
        {
            if (!SceneDirector.IsGamingScene(scene.Name)) return;
            var before = Count(career.Device.Player);
            scene.Container.Signals.Subscribe<LevelStateChangedSignal>(signal =>
            {
                if (signal.State != LevelState.Defeat) return;
                var after = Count(career.Device.Player);
                foreach (var (type, amount) in before)
                    if (after[type] < amount) _wrong ??= $"a defeat took {type}: {amount} before, {after[type]} after";
            });
        };
    }

    public override string? Ask(Career career) => _wrong;

    static Dictionary<ResourceType, int> Count(UserRecordManager player) =>
        Past.Amounts.Where(static type => type != ResourceType.Cash).ToDictionary(static type => type, type => player.GetResourceWithType(type, 0));
}
