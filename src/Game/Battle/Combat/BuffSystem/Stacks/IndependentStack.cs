namespace Drellix.Game.Battle.Combat.BuffSystem.Stacks;

/// <summary>Each stack runs out on its own.</summary>
/// <param name="stackDuration">Seconds that a stack lasts.</param>
sealed class IndependentStack(Buff buff, float stackDuration) : IBuffStack
{
    /// <summary>Seconds left of each stack, the oldest first.</summary>
    readonly List<float> _stackList = [];

    public int StackCount => _stackList.Count;

    public void Initialized() => AddStack();

    public void OnUpdate(float deltaTime)
    {
        for (int i = 0; i < _stackList.Count;)
        {
            _stackList[i] -= deltaTime;
            if (_stackList[i] > Buff.Rounding)
            {
                i++;
                continue;
            }
            _stackList.RemoveAt(i);
            buff.OnLostStack(null);
        }
    }

    public void AddStack() => _stackList.Add(stackDuration);

    public void ResetData() => _stackList.Clear();

    public void ForceReduceStack() => _stackList.RemoveAt(0);
}
