/*
 * Holds several strategies and passes each shot to one of them. Init, ChangeTarget and SetTarget
 * go to all, so that whichever is picked is ready, while Shoot goes to the one that Pick chooses.
 * Pick draws from a bag, rolls until it finds another than the last, or looks up the roll from
 * SetRandom. It records its choice in _previousIndex, which StopShoot and the next roll rely on.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Leaves to chance which of several strategies fires: by a roll from 0 to 99, which an aim strategy may have made, or by a bag from
/// which each is taken once. Asking whether it is shooting picks one too.
/// </summary>
public sealed class RandomWithinStrategies : AEnemyShootStrategy, IChecked
{
    public sealed class ChanceShootStrategy
    {
        [Setting("The lowest roll for it.")] public int Min { get; private set; }

        [Setting("The lowest roll above it.")] public int Max { get; private set; } = 100;

        [Setting] public AEnemyShootStrategy Strategy { get; private set; }
    }

    /// <summary>
    /// NoRoll is passed as the index to leave out; no entry has it, so none is left out.
    /// </summary>
    const int Rolls = 100, NoRoll = -1;

    [Setting] ChanceShootStrategy[] strategies = [];
    [Setting("Each once before one comes again.")] bool _nonDuplicateRandom;
    [Setting("None twice in a row.")] bool _nonDuplicatePrevious;

    readonly List<int> _cachedRandomIndexs = [];
    /// <summary>
    /// The index stays at -1 until the first pick, so StopShoot then has nothing to stop and the
    /// first roll excludes nothing.
    /// </summary>
    int _previousIndex = -1, _random;

    /// <summary>
    /// Pick would index into an empty array, hence the test of the length.
    /// </summary>
    public override bool IsShooting => strategies.Length > 0 && Pick().IsShooting;

    public IEnumerable<string> Check()
    {
        if (strategies.Length == 0) yield return "strategies is empty; it has one at least.";
        foreach (var entry in strategies)
            if (entry.Min >= entry.Max) yield return $"a strategy has rolls from {entry.Min} to below {entry.Max}; it would never fire.";
    }

    public override string? FindMiss(Transform rig, Transform barrel) =>
        strategies.Select(entry => entry.Strategy.FindMiss(rig, barrel)).FirstOrDefault(static miss => miss is not null);

    public override void Init(Transform barrel, Transform? target)
    {
        foreach (var entry in strategies) entry.Strategy.Init(barrel, target);
        FillBag();
    }

    public override void ChangeTarget(Transform? newTarget)
    {
        foreach (var entry in strategies) entry.Strategy.ChangeTarget(newTarget);
    }

    public override void SetTarget(Vector3 target)
    {
        foreach (var entry in strategies) entry.Strategy.SetTarget(target);
    }

    /// <param name="random">A roll from 0 to 99 for the next shot.</param>
    public void SetRandom(int random) => _random = random;

    public override void Shoot() => Pick().Shoot();

    public override void StopShoot()
    {
        if (_previousIndex >= 0) strategies[_previousIndex].Strategy.StopShoot();
    }

    AEnemyShootStrategy Pick()
    {
        // The bag wins if both flags are set. With neither, a roll that no entry covers falls to
        // the first entry.
        if (_nonDuplicateRandom) _previousIndex = TakeFromBag();
        else if (_nonDuplicatePrevious) _previousIndex = RollAnother();
        else _previousIndex = Math.Max(0, Find(_random, NoRoll));
        return strategies[_previousIndex].Strategy;
    }

    int TakeFromBag()
    {
        // Refills only when empty, so the last of one round may also be the first of the next.
        if (_cachedRandomIndexs.Count == 0) FillBag();
        int place = World.Random.Range(0, _cachedRandomIndexs.Count), index = _cachedRandomIndexs[place];
        _cachedRandomIndexs.RemoveAt(place);
        return index;
    }

    /// <summary>Where no other one can be rolled, the next in the list.</summary>
    int RollAnother()
    {
        for (int i = 0; i < Rolls; i++)
        {
            _random = World.Random.Range(0, Rolls);
            int found = Find(_random, _previousIndex);
            if (found >= 0) return found;
        }
        // Reached when 100 rolls found no other entry. With a single strategy this gives (0 + 1) %
        // 1 = 0, so the same one fires again.
        return (_previousIndex + 1) % strategies.Length;
    }

    /// <returns>Below 0 if there is none.</returns>
    int Find(int roll, int except)
    {
        for (int i = 0; i < strategies.Length; i++)
            if (i != except && strategies[i].Min <= roll && roll < strategies[i].Max) return i;
        return -1;
    }

    void FillBag()
    {
        _cachedRandomIndexs.Clear();
        for (int i = 0; i < strategies.Length; i++) _cachedRandomIndexs.Add(i);
    }
}
