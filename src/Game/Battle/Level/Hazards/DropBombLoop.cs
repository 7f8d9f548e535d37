namespace Drellix.Game.Battle.Level;

/// <summary>Opens a hatch again and again once it is told to. The clip of the animator lets the bomb go.</summary>
public sealed class DropBombLoop : Component
{
    static readonly int _dropBomb = Animator.IdOf("DropBomb");

    [Setting] Animator _animator;
    [Setting("Seconds from one bomb to the next.")] float _interval = 2;

    public void DropBomb()
    {
        StopRoutines();
        StartRoutine(Drop());
    }

    IEnumerator<Wait> Drop()
    {
        while (true)
        {
            _animator.SetTrigger(_dropBomb);
            yield return Wait.Seconds(_interval);
        }
    }
}
