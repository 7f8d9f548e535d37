namespace Drellix.Game.Battle.Combat.BuffSystem.Stacks;

/// <summary>Counts how often a buff was added. It is empty until the buff is applied.</summary>
interface IBuffStack
{
    /// <summary>The buff was applied.</summary>
    void Initialized();

    int StackCount { get; }

    /// <summary>One physics step of the active buff.</summary>
    void OnUpdate(float deltaTime);

    void AddStack();

    void ResetData();

    void ForceReduceStack();
}
