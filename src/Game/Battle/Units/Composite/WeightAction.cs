/*
 * Draws one option at a time in proportion to its weight, leaving out those whose rest still
 * lasts. PickFromBag and Pick differ in their candidates and share the draw in PickAmong; Run then
 * starts both the rest and the action. OnStep and OnLoopEnd count the rests down until IsCooled is
 * true again.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>An option with its weight, and a time in which it is not picked again.</summary>
public sealed class WeightActionUnit
{
    [Setting("Weight of its chance beside those of the other actions.")] public float weight = 1;
    [Setting] public ABaseAction action;
    [Setting("In loops, or in seconds; 0 or less for none.")] public float cooldownTime = -1;
    [Setting("Counts the time in seconds since its end.")] public bool cooldownInSecond;

    float _secondsLeft, _loopsLeft;

    /// <summary>It may be picked.</summary>
    public bool IsCooled { get; private set; } = true;

    public void RunAction()
    {
        // Without a cooldown it stays ready; otherwise both counters start from the same number.
        IsCooled = cooldownTime <= 0;
        _secondsLeft = cooldownTime;
        _loopsLeft = cooldownTime;
        action.Begin();
    }

    public void UpdateCooldownInSecond(float deltaTime)
    {
        // Seconds count only once the action has ended, so a long run does not use up its own
        // rest.
        if (IsCooled || !cooldownInSecond || !action.IsEnd) return;
        _secondsLeft -= deltaTime;
        IsCooled = _secondsLeft <= 0;
    }

    public void UpdateCooldownTimes()
    {
        if (IsCooled) return;
        // A fraction costs a whole call: 1.5 goes to 0.5 and then to -0.5, so it rests for two.
        _loopsLeft--;
        IsCooled = _loopsLeft <= 0;
    }
}

/// <summary>Picks by weights, among those that have rested.</summary>
public sealed class WeightAction : APickingAction
{
    [Setting] List<WeightActionUnit> actions = [];

    protected override IEnumerable<ABaseAction> Options => actions.Select(static unit => unit.action);

    public void ChangeAction(int index, ABaseAction extendAction, int newWeight, float cdTime, bool cdInSecond)
    {
        if (index < 0 || index >= actions.Count) return;
        var unit = actions[index];
        // Zero or less keeps the old weight, and below the old cooldown with its unit. A rest
        // under way keeps its counters, which only RunAction sets.
        if (newWeight > 0) unit.weight = newWeight;
        if (cdTime > 0)
        {
            unit.cooldownTime = cdTime;
            unit.cooldownInSecond = cdInSecond;
        }
        // Replace needs the old action, so it comes before the overwrite.
        Replace(unit.action, extendAction);
        unit.action = extendAction;
    }

    public void AddAction(ABaseAction extendAction, float weight, float cdTime, bool cdInSecond)
    {
        InitChild(extendAction, Children.Count());
        actions.Add(new WeightActionUnit { weight = weight, action = extendAction, cooldownTime = cdTime, cooldownInSecond = cdInSecond });
    }

    protected override void OnStep()
    {
        base.OnStep();
        foreach (var unit in actions) unit.UpdateCooldownInSecond(GameTime.StepLength);
    }

    protected override int PickFromBag()
    {
        // The place leaves the bag after the draw, so the next draw from it is among the others.
        int index = PickAmong(_cachedRandomIndexs);
        _cachedRandomIndexs.Remove(index);
        return index;
    }

    protected override int Pick() => PickAmong(Enumerable.Range(0, actions.Count).Where(index => index != _previousIndex));

    protected override void Run(int index) => actions[index].RunAction();

    protected override void OnLoopEnd()
    {
        // The place in _previousIndex is passed over, so this loop end does not shorten its rest.
        for (int i = 0; i < actions.Count; i++)
            if (i != _previousIndex) actions[i].UpdateCooldownTimes();
    }

    /// <summary>The last one, when all of them still rest.</summary>
    int PickAmong(IEnumerable<int> indices)
    {
        // With weights 1 and 3, both ready, a chance of 0.5 gives 2; taking off 1 leaves 1, taking
        // off 3 leaves -2, so the second is picked.
        float drawn = World.Random.Range(0f, 1f) * indices.Where(index => actions[index].IsCooled).Sum(index => actions[index].weight);
        // Stands when there are no candidates, as in Pick with a single action that was also the
        // previous one.
        int last = actions.Count - 1;
        foreach (int index in indices)
        {
            last = index;
            if (!actions[index].IsCooled) continue;
            drawn -= actions[index].weight;
            if (drawn < 0) return index;
        }
        return last;
    }
}
