namespace Drellix.Game.Battle.Actions;

// Written inside the states of a unit's motions.

/// <summary>Clears the unit away at the end of its fall, and leaves a sign.</summary>
public sealed class EnemyDeadSMB : StateBehaviour
{
    public const string Headstone = "headstone";

    const float End = 0.95f;

    public override void OnFrame(in StateInfo state)
    {
        if (state.Time <= End || Animator.Object.GetAbove<BaseEnemy>() is not { } unit || !unit.IsDestroyed()) return;
        PoolServices.SpawnObject(Headstone, unit.Transform.Position);
        PoolServices.DeSpawnEnemy(unit.Object, destroyIfNotPooled: true);
    }
}

/// <summary>Clears the unit away at once.</summary>
public sealed class InstantDeadSMB : StateBehaviour
{
    public override void OnEnter(in StateInfo state)
    {
        if (Animator.Object.GetAbove<BaseEnemy>() is { } unit) PoolServices.DeSpawnEnemy(unit.Object, destroyIfNotPooled: true);
    }
}

/// <summary>Lets a unit that was pushed stand again.</summary>
public sealed class KnockBackSMB : StateBehaviour
{
    const float End = 0.95f;

    static readonly int _knock = Animator.IdOf("Knock");

    public override void OnFrame(in StateInfo state)
    {
        if (state.Time >= End) Animator.SetSwitch(_knock, false);
    }
}

/// <summary>Begins the state in a pose of its own, so that no two units do the same.</summary>
public sealed class RandomAnimSMB : StateBehaviour
{
    [Setting("The number that chooses.")] string _parameter = "Idle";
    [Setting("Whole numbers below this one; 0 for any number from 0 to 1.")] int _choices;

    public override void OnEnter(in StateInfo state)
    {
        var random = Animator.World.Random;
        Animator.SetNumber(_parameter, _choices > 0 ? random.Range(0, _choices) : random.Range(0f, 1f));
    }
}
