/*
 * Holds the payments booked in a battle against the rewards found when its scene opened. Each
 * scene that opens first settles the battle before it, then notes what the new one promises and
 * listens for its victory. Note gathers the amounts from the four signals of Listen, and Compare
 * sets them against the promise some frames after a victory and again at the next scene. A
 * mismatch is kept in a field, which Ask only reads.
 */
using Drellix.Game.Battle.Level;

namespace Drellix.Rascal.Promises;

/// <summary>The first victory in a level, and each in a mission, pays what its window has shown: all of it, once. Any other battle pays none of it.</summary>
sealed class RewardsComeOnce : APromise
{
    /// <summary>Frames from the last blow until all is paid.</summary>
    const int Patience = 3;

    /// <summary>How the player's record names them.</summary>
    const string OfLevel = "level_reward", OfMission = "mission_level_";

    /// <summary>Things, and what comes in fractions, are told otherwise.</summary>
    static readonly ResourceType[] _whole =
        [.. Past.Amounts.Where(static type => type is < ResourceType.FuelResource or > ResourceType.RawPMetal and not ResourceType.FriendPoint)];

    /// <summary>
    /// Amounts booked since the last scene opened, in the order in which they came.
    /// </summary>
    readonly List<int> _paid = [];
    /// <summary>
    /// Null means that nothing is checked; an empty array means that no reward may come.
    /// </summary>
    int[]? _promised;
    /// <summary>
    /// Frame of the victory; long.MaxValue stands for none so far.
    /// </summary>
    long _victory;
    string? _wrong;

    public override void Begin(Career career)
    {
        var world = career.Device.World;
        world.Scenes.Opened += scene =>
        {
            // Must come before the resets below, as it still needs the old promise and payments.
            // It also catches what was paid twice or too late for the look after the victory.
            Compare();
            _paid.Clear();
            _victory = long.MaxValue;
            _promised = SceneDirector.IsGamingScene(scene.Name) ? FindRewards(career.Device) : null;
            if (_promised is not null)
                scene.Container.Signals.Subscribe<LevelStateChangedSignal>(signal =>
                {
                    if (signal.State == LevelState.Victory) _victory = world.Time.Frame;
                });
        };
        world.Loop.During(FramePhase.End, () =>
        {
            // A victory in frame 100 is compared at the end of frame 103.
            if (world.Time.Frame == _victory + Patience) Compare();
        });
        (_promised, _victory) = (null, long.MaxValue);
    }

    public override void Listen(SignalBus signals)
    {
        signals.Subscribe<CoinChangedSignal>(Note);
        signals.Subscribe<CashChangedSignal>(Note);
        signals.Subscribe<EnergyChangedSignal>(Note);
        signals.Subscribe<SpecialResourceChangedSignal>(Note);
    }

    public override string? Ask(Career career) => _wrong;

    /// <summary>None for battles without any.</summary>
    static int[]? FindRewards(Device device)
    {
        var (played, values) = (device.Get<GameClientTracker>(), device.Get<GameDataManager>());
        if (played.IsTrySomething || played.IsTutorialLevel) return null;
        if (played.IsInMission) return Count(values.GetMissionRewards(played.CurrentMission, played.CurrentLevelMission));
        bool wasWon = device.Player.GetStarsAtLevel(played.CurrentLevel, played.CurrentLevelDifficulty) > 0;
        // The stars are read as the scene opens, before this battle can add any. A level won
        // earlier promises an empty array, so that a second payment is noticed.
        return wasWon ? [] : Count(values.GetLevelRewards(played.CurrentLevel, played.CurrentLevelDifficulty));
    }

    /// <summary>
    /// Sorted, because payments may come in another order: amounts of 50, 0 and 20 in whole types
    /// become 20, 50.
    /// </summary>
    static int[] Count(ResourceRecord[] rewards) =>
        [.. rewards.Where(static reward => reward.Amount > 0 && Array.IndexOf(_whole, reward.Type) >= 0).Select(static reward => reward.Amount).Order()];

    void Note(AmountChangedSignal signal)
    {
        // A level's reason must match in full, a mission's only in its beginning. Changes without
        // a reason are passed over.
        if (signal.Details == OfLevel || signal.Details?.StartsWith(OfMission, StringComparison.Ordinal) == true) _paid.Add(signal.ValueChange);
    }

    void Compare()
    {
        if (_promised is null) return;
        int[] due = _victory == long.MaxValue ? [] : _promised;
        // With 20 and 50 due, payments of 50, 20 pass and 50, 20, 20 do not. Only the first
        // mismatch is kept.
        if (!due.SequenceEqual(_paid.Order())) _wrong ??= $"rewards of {string.Join(", ", due)} were due, {string.Join(", ", _paid)} came";
    }
}
