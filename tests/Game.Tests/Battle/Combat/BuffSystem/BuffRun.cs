using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;
using BuffType = Drellix.Game.Battle.Combat.BuffSystem.BuffType;

namespace Drellix.Game.Tests.Battle.Combat.BuffSystem;

/// <summary>A holder with buffs of the test's own tables. Buffs with the effect 1 write what they are told.</summary>
sealed class BuffRun : IDisposable
{
    const int Traced = 1;

    readonly List<string> _trace = [];

    public BuffRun(params BuffRecord[] buffs)
    {
        World.UseContent(ContentIndex.Of(), new ClassRegistry(typeof(World).Assembly, typeof(Buff).Assembly, typeof(BuffRun).Assembly));
        World.Scenes.Open("Battle");
        foreach (var buff in buffs) Buffs.Add(buff.ID, buff);
        Effects.Add(Traced, new BuffEffectRecord { ID = Traced, EffectScript = nameof(TracedEffect), StringValue = "", Inject = true });
        Conditions.Add(0, new BuffConditionRecord { ConditionScript = "AlwaysSatisfy" });

        var project = World.Project;
        foreach (object table in new object[] { Buffs, Effects, Conditions, _trace }) project.BindInstance(table);
        project.Bind<BuffCreator>();
        project.Signals.Declare<PlayerDieSignal>();
        project.Signals.Declare<BeforeSwapPlayerSignal>();
        project.Signals.Declare<ActiveBuffSignal>(optional: true);
        project.Signals.Declare<BuffCountDownSignal>(optional: true);
        Holder = new SceneObject("Holder").Add<BuffHolder>();
        World.Loop.Steps(1);
    }

    public World World { get; } = new();

    public BuffBlueprints Buffs { get; } = [];

    public BuffEffectBlueprints Effects { get; } = [];

    public BuffConditionBlueprints Conditions { get; } = [];

    public BuffHolder Holder { get; }

    /// <summary>What the effects were told since the last look.</summary>
    public string Trace
    {
        get
        {
            string text = string.Join(" ", _trace);
            _trace.Clear();
            return text;
        }
    }

    public static BuffRecord Row(int id, BuffStackType stacks = BuffStackType.StackOverwrite, float most = 1, BuffEventType trigger = BuffEventType.Immediately, int[]? triggerValues = null,
        BuffEventType end = BuffEventType.None, int[]? endValues = null, float duration = 1, float tick = 0, float cooldown = 0, int[]? effects = null, int addCondition = 0,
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

    public Buff Add(int id)
    {
        Holder.AddBuff(id, null, Holder);
        return Holder.GetBuffById(id)!;
    }

    public void Run(float seconds) => World.Loop.Steps((int)MathF.Round(seconds / GameTime.StepLength));

    public void Dispose() => World.Dispose();
}

sealed class TracedEffect(BuffEffectRecord record, BuffCast cast, List<string> trace) : ABuffEffect(record, cast)
{
    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => trace.Add("add");

    public override void OnAddStack(IFactor? otherCaster) => trace.Add("+1");

    public override void OnLostStack(IFactor? cancelFactor) => trace.Add("-1");

    public override void OnTickTime(float tickTime) => trace.Add("tick");

    protected override void OnTrigger() => trace.Add("trigger");

    protected override void OnEnd() => trace.Add("end");
}
