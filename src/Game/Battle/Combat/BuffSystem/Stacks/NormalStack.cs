/*
 * Keeps one count that only calls change: time never lowers it, since the step does nothing, and a
 * reset empties it.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Stacks;

/// <summary>All stacks end together, with the buff.</summary>
sealed class NormalStack : IBuffStack
{
    public int StackCount { get; private set; }

    public void Initialized() => StackCount = 1;

    public void OnUpdate(float deltaTime)
    {
    }

    public void AddStack() => StackCount++;

    public void ResetData() => StackCount = 0;

    public void ForceReduceStack() => StackCount--;
}
