/*
 * Sets up a small battle in which tests can add buffs, let time pass and read what happened. The
 * constructor opens the scene, fills the container, builds a squad and an enemy object and runs
 * one step. After that a test registers effect and condition records with Add, puts buffs on a
 * holder with the Add that takes just an id, moves time with Run and reads Trace, Hits or the
 * stats. TracedEffect and DeadlyEffect are effects for such rows, and HitList stands in for the
 * enemy's combat. Dispose ends the game beneath it all.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.BuffSystem.Conditions;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;
using Drellix.Game.Tests.PlayerData;
using BuffType = Drellix.Game.Battle.Combat.BuffSystem.BuffType;

namespace Drellix.Game.Tests.Battle.Combat.BuffSystem;

/// <summary>
/// The squad of a new player, and an enemy that only counts its hits, with buffs of the test's own tables. Those with the
/// effect 1 write what they are told.
/// </summary>
sealed class BuffRun : IDisposable
{
    const int Traced = 1;

    readonly PlayerRun _game = new();
    /// <summary>
    /// The same list is bound in the container and given to each TracedEffect, so effects of
    /// different buffs write into one sequence and their order can be compared.
    /// </summary>
    readonly List<string> _trace = [];
    readonly BuffBlueprints _buffs = [];
    readonly BuffEffectBlueprints _effects = [];
    readonly BuffConditionBlueprints _conditions = [];

    /// <param name="buffs">None: those of the game.</param>
    public BuffRun(params BuffRecord[] buffs)
    {
        // Effects are found by class name, and the names come from two assemblies: the game's own,
        // and this one for TracedEffect and DeadlyEffect.
        World.UseContent(ContentIndex.Of(), new ClassRegistry(typeof(Buff).Assembly, typeof(BuffRun).Assembly));
        World.Scenes.Open("Battle");
        foreach (var buff in buffs) _buffs.Add(buff.ID, buff);
        // Inject is set because the constructor of TracedEffect asks for the bound list besides
        // the record and the cast.
        Add(Traced, new BuffEffectRecord { EffectScript = nameof(TracedEffect), Inject = true });
        // Row uses condition 0 unless told otherwise, so a buff without a condition of its own is
        // let through.
        Add(0, new BuffConditionRecord { ConditionScript = nameof(AlwaysSatisfy) });

        var project = World.Project;
        project.Install(new PlayerInstaller());
        project.Install(new AbilityInstaller());
        project.Bind<IModeTarget, EmptyTarget>();
        project.Bind<IProcessorInstaller, CampaignProcessorInstaller>();
        project.Install(new LevelEssentialInstaller());
        project.Install(new EnemyInstaller());
        project.Install(new ActionInstaller());
        project.BindInstance<IDamageFilter>(new NonDamageFilter());
        project.BindInstance(_trace);
        // Without rows the container builds the creator from the game's tables, and records
        // registered through Add do not reach it. With rows the creator gets the collections of
        // this run, which tests go on filling afterwards.
        if (buffs.Length == 0) project.Bind<BuffCreator>();
        else project.BindInstance(new BuffCreator(project, _buffs, _effects, _conditions, Signals));
        // Stats that the new player already has in slot 0 are kept, and blank ones are made just
        // for an empty slot.
        Squad.Totals[0] ??= new TotalStats(0, WMGunType.Kinetic, []);
        var squad = new SceneObject("Squad");
        Holder = squad.Add<BuffHolder>();
        squad.Add<PlayerAbility>();
        project.BindInstance(squad.Add<PlayerCombat>());
        var enemy = new SceneObject("Enemy");
        Enemy = enemy.Add<BuffHolder>();
        // The hit list sits on the same object as the enemy's buff holder, so damage dealt to that
        // holder is recorded there.
        Hits = enemy.Add<HitList>();
        // This step is over before a test begins, so it does not count towards the times passed to
        // Run.
        World.Loop.Steps(1);
    }

    public World World => _game.World;

    public SignalBus Signals => World.Project.Signals;

    public UserRecordManager Player => _game.Player;

    public SquadStats Squad => World.Project.Resolve<SquadStats>();

    public BuffHolder Holder { get; }

    public BuffHolder Enemy { get; }

    public HitList Hits { get; }

    /// <summary>What the effects were told since the last look.</summary>
    public string Trace
    {
        // Reading empties the list, so a second read gives "". Tests use this to drop messages
        // they don't care about, and must read once per assertion.
        get
        {
            string text = string.Join(" ", _trace);
            _trace.Clear();
            return text;
        }
    }

    /// <summary>
    /// Left at its defaults a row makes a buff of one stack that starts when added, triggers at
    /// once, lasts 1 s and carries the traced effect. An empty effects array differs from null: it
    /// gives a buff without effects, while null gives the traced one.
    /// </summary>
    public static BuffRecord Row(int id, BuffStackType stacks = BuffStackType.StackOverwrite, float most = 1,
        BuffEventType trigger = BuffEventType.Immediately, int[]? triggerValues = null,
        BuffEventType end = BuffEventType.None, int[]? endValues = null, float duration = 1, float tick = 0,
        float cooldown = 0, int[]? effects = null, int addCondition = 0,
        BuffActiveType active = BuffActiveType.OnAdd, bool isShown = false, bool endsWithSwap = false) => new()
        {
            ID = id,
            BuffType = BuffType.StatsChange,
            StackType = stacks,
            MaxStackCount = most,
            ActiveType = active,
            AddConditionID = addCondition,
            TriggerType = trigger,
            TriggerValues = triggerValues ?? [],
            EndType = end,
            EndValues = endValues ?? [],
            Duration = duration,
            TickTime = tick,
            Cooldown = cooldown,
            Effects = effects ?? [Traced],
            DisplayBuffHUD = isShown,
            EndWhenSwap = endsWithSwap,
        };

    public void Add(int id, BuffEffectRecord effect) => _effects.Add(id, effect);

    public void Add(int id, BuffConditionRecord condition) => _conditions.Add(id, condition);

    /// <summary>
    /// Without a holder the buff goes to the squad. The result is null in spite of the "!" when no
    /// buff was made, as for a row with an unknown effect, so callers that expect a refusal must
    /// not use it.
    /// </summary>
    public Buff Add(int id, BuffHolder? holder = null)
    {
        holder ??= Holder;
        holder.AddBuff(id, null, holder);
        return holder.GetBuffById(id)!;
    }

    /// <summary>The errors so far; any other fails the test at its end.</summary>
    public string[] TakeErrors()
    {
        // The texts are copied before the log is cleared. Clearing drops lines of all levels, not
        // just the errors.
        string[] errors = [.. World.Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text)];
        World.Log.Clear();
        return errors;
    }

    /// <summary>
    /// Rounding keeps a quotient such as 48.9999 from losing a step, which a plain cast would cut
    /// to 48. A time shorter than half a step runs nothing.
    /// </summary>
    public void Run(float seconds) => World.Loop.Steps((int)MathF.Round(seconds / GameTime.StepLength));

    public void Dispose() => _game.Dispose();
}

/// <summary>
/// Writes one word for each call it gets. A buff that names effect 1 twice writes each word twice,
/// which shows how far a round of calls came before it was broken off.
/// </summary>
sealed class TracedEffect(BuffEffectRecord record, BuffCast cast, List<string> trace) : ABuffEffect(record, cast)
{
    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => trace.Add("add");

    public override void OnAddStack(IFactor? otherCaster) => trace.Add("+1");

    public override void OnLostStack(IFactor? cancelFactor) => trace.Add("-1");

    public override void OnTickTime(float tickTime) => trace.Add("tick");

    protected override void OnTrigger() => trace.Add("trigger");

    protected override void OnEnd() => trace.Add("end");
}

/// <summary>Ends all buffs of the holder at one moment, as its death does.</summary>
sealed class DeadlyEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    /// <summary>
    /// Constants, since they are used in test attributes as well as in IntValue1 of the record.
    /// </summary>
    public const int AtAdd = 0, AtTick = 1, AtTrigger = 2;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => EndAt(AtAdd);

    public override void OnTickTime(float tickTime) => EndAt(AtTick);

    protected override void OnTrigger() => EndAt(AtTrigger);

    /// <summary>
    /// Each callback passes its own moment, and the one that equals IntValue1 ends the buffs while
    /// the holder is still busy with them. Target has to be set before OnAdd is called, because the
    /// override here does not set it.
    /// </summary>
    void EndAt(int moment)
    {
        if (Record.IntValue1 == moment) Target!.ForceEndBuffs();
    }
}

/// <summary>Cannot be destroyed.</summary>
sealed class HitList : Component, ICombat
{
    public List<DamageInfo> Hits { get; } = [];

    public void TakeHeal(HealInfo heal)
    {
    }

    public void TakeDamage(DamageInfo damage) => Hits.Add(damage);

    /// <summary>
    /// Kept in the same list as plain hits, with a flat damage of 0 and the percentage in second
    /// place.
    /// </summary>
    public void TakeDamageByHealthPercent(float healthPercent, KilledBy killedBy, WMGunType damageClass) =>
        Hits.Add(new DamageInfo(0, healthPercent, damageClass, killedBy));

    /// <summary>
    /// Damage that comes this way leaves no entry in Hits.
    /// </summary>
    public void TakeAffectDamage(DamageInfo damage)
    {
    }

    public void TakeAffect(Type affect)
    {
    }

    public bool IsDestroyed() => false;
}
