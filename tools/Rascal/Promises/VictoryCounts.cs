using Drellix.Game.Battle.Level;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Promises;

/// <summary>A level that was won stays won, whatever happens between the last blow and home, also when the program is killed.</summary>
sealed class VictoryCounts : APromise
{
    /// <summary>It is written down in the first of them. Before, a killed program knows nothing of it.</summary>
    const int FramesToWrite = 2;

    readonly HashSet<(int Level, LevelDifficulty Difficulty)> _won = [];
    readonly HashSet<int> _accounts = [];
    (int Level, LevelDifficulty Difficulty, long Frame)? _fresh;
    int _choices;

    public override void Begin(Career career)
    {
        _fresh = null;
        var (device, world) = (career.Device, career.Device.World);
        if (device.Loss == Loss.Anything) _won.Clear();
        bool wasUnreadable = false;
        int account = 0;
        world.Scenes.Opened += scene =>
        {
            if (!SceneDirector.IsGamingScene(scene.Name)) return;
            var played = career.Device.Get<GameClientTracker>();
            if (played.IsInMission || played.IsTrySomething || played.IsTutorialLevel) return;
            scene.Container.Signals.Subscribe<LevelStateChangedSignal>(signal =>
            {
                if (signal.State == LevelState.Victory) _fresh = (played.CurrentLevel, played.CurrentLevelDifficulty, world.Time.Frame);
            });
        };
        world.Loop.During(FramePhase.End, () =>
        {
            bool isUnreadable = IsUnreadable(device);
            // He has begun anew, or his server has brought back whom he was before that.
            int number = device.Player.GetUserCode();
            if ((wasUnreadable && !isUnreadable) || (account != number && (account > 0 || _accounts.Contains(number)))) _won.Clear();
            if (number > 0) _accounts.Add(number);
            (wasUnreadable, account) = (isUnreadable, number);
            if (_fresh is not { } victory || world.Time.Frame < victory.Frame + FramesToWrite) return;
            _won.Add((victory.Level, victory.Difficulty));
            _fresh = null;
        });
    }

    public override string? Ask(Career career)
    {
        if (career.Device.IsLoading || IsUnreadable(career.Device)) return null;
        // Of two copies of himself he has given up one.
        if (_choices != career.Deeds.Choices) _won.Clear();
        _choices = career.Deeds.Choices;
        foreach (var (level, difficulty) in _won)
            if (career.Device.Player.GetStarsAtLevel(level, difficulty) == 0) return $"the victory in level {level} ({difficulty}) is gone";
        return null;
    }

    /// <summary>Until the player begins anew, his past may come back.</summary>
    static bool IsUnreadable(Device device) => device.Get<ILocalDataServices>().Fault != SavedStateFault.None;
}
