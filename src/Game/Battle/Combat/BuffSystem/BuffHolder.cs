/*
 * Keeps one Buff for each id and uses it again: AddBuff creates it the first time, and later calls
 * stack it or restart it, as ended buffs stay in the list. Each world step passes time on to the
 * buffs, while signals and direct calls end them. The loops read the count beforehand, because
 * effects may append buffs to the same list while it is walked.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Carries the buffs of one object of the battle and keeps their time, also while the object is hidden.</summary>
public class BuffHolder : Component, IBuffHolder
{
    /// <summary>The buffs that are being made right now, each by an effect of the one before.</summary>
    readonly List<Buff> _inTheMaking = [];

    /// <summary>
    /// Set by injection, which has to come before OnStarted and the first AddBuff.
    /// </summary>
    BuffCreator _buffCreator = null!;
    SignalBus _signalBus = null!;

    public virtual List<Buff> Buffs { get; } = [];

    public virtual bool IsActive { get; protected set; }

    public virtual bool IsPlayer { get; protected set; }

    [Inject]
    void OnInject(BuffCreator buffCreator, SignalBus signalBus) => (_buffCreator, _signalBus) = (buffCreator, signalBus);

    protected override void OnCreated() => World.Streams.EveryStep.Listen(this, _ => OnUpdate(GameTime.StepLength));

    protected override void OnStarted()
    {
        _signalBus.Subscribe<PlayerDieSignal>(EndWithPlayer);
        _signalBus.Subscribe<BeforeSwapPlayerSignal>(EndWithSwap);
    }

    public virtual void AddBuff(int buffId, IFactor? factorCastBuff, IBuffHolder target)
    {
        if (TryGetBuffById(buffId, out var known))
        {
            // A running buff takes the new cast as a stack; an ended one starts over with the new
            // caster and target.
            if (known.IsActive) known.TryAddStack(factorCastBuff);
            else known.ReActive(factorCastBuff, target);
            return;
        }
        // A buff enters Buffs only after its first ReActive, so the lookup above misses it while
        // its own effects run. Without this check, buff 1 casting 2 casting 1 would recurse
        // without end.
        if (Find(_inTheMaking, buffId) is not null)
        {
            string way = string.Join(", ", _inTheMaking.Select(static buff => buff.BuffRecord.ID));
            Log.Error($"Buff {buffId} casts itself, through {way}, while it is added to \"{Object.Path}\".");
            return;
        }
        if (_buffCreator.CreateBuff(buffId, factorCastBuff, target) is not { } buff) return;
        // Nested calls finish before this one goes on, so the last entry is this buff again when
        // it is removed.
        _inTheMaking.Add(buff);
        try
        {
            buff.ReActive(factorCastBuff, target);
        }
        finally
        {
            // A buff does not hear its own first arrival.
            _inTheMaking.RemoveAt(_inTheMaking.Count - 1);
            // Reached also when ReActive throws, so the buff is still found by its id and can be
            // ended.
            Buffs.Add(buff);
        }
    }

    public virtual void TriggerBuffs()
    {
        // Triggers whatever its row waits for; the extension method that takes an event type picks
        // by it.
        for (int i = 0, end = Buffs.Count; i < end; i++) Buffs[i].Trigger();
    }

    public virtual void EndBuffs()
    {
        for (int i = 0, end = Buffs.Count; i < end; i++) Buffs[i].End();
    }

    public virtual void ForceEndBuffs()
    {
        for (int i = 0, end = Buffs.Count; i < end; i++) Buffs[i].ForceEnd();
        // The first tick of one may have killed the holder.
        for (int i = _inTheMaking.Count - 1; i >= 0; i--) _inTheMaking[i].ForceEnd();
    }

    public void EndBuff(int buffId)
    {
        if (TryGetBuffById(buffId, out var buff) && buff.IsActive) buff.ForceEnd();
    }

    public void ReduceStackBuff(int buffId)
    {
        if (TryGetBuffById(buffId, out var buff)) buff.ForceReduceStack(null);
    }

    public virtual void OnUpdate(float deltaTime)
    {
        // The pace scales the time that a buff sees: at 2, one of 4 seconds is over after 2.
        for (int i = 0, end = Buffs.Count; i < end; i++) Buffs[i].OnUpdate(deltaTime * PaceOf(Buffs[i]));
    }

    /// <summary>
    /// True for an ended buff too; HasActiveBuff leaves those out.
    /// </summary>
    public virtual bool HasBuff(int id) => GetBuffById(id) is not null;

    public virtual bool HasActiveBuff(int id) => GetBuffById(id) is { IsActive: true };

    public virtual bool TryGetBuffById(int id, [NotNullWhen(true)] out Buff? buff) => (buff = GetBuffById(id)) is not null;

    public virtual Buff? GetBuffById(int id) => Find(Buffs, id);

    /// <summary>How fast a buff wears off here.</summary>
    protected virtual float PaceOf(Buff buff) => 1;

    static Buff? Find(List<Buff> buffs, int id)
    {
        foreach (var buff in buffs)
            if (buff.BuffRecord.ID == id) return buff;
        return null;
    }

    void EndWithPlayer()
    {
        for (int i = 0, end = Buffs.Count; i < end; i++)
            if (Buffs[i].BuffRecord.EndType == BuffEventType.OnPlayerDie) Buffs[i].ForceEnd();
    }

    void EndWithSwap()
    {
        // EndWhenSwap is a flag of its own, so a swap ends such a buff whatever its EndType is.
        for (int i = 0, end = Buffs.Count; i < end; i++)
            if (Buffs[i].BuffRecord.EndWhenSwap) Buffs[i].ForceEnd();
    }
}
