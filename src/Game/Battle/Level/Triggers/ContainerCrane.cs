namespace Drellix.Game.Battle.Level;

/// <summary>A crane that swings to one side or the other.</summary>
public sealed class ContainerCrane : ColliderTrigger
{
    static readonly int _open1 = Animator.IdOf("Open1"), _open2 = Animator.IdOf("Open2");

    [Setting] Animator _animator;

    public override void OnTrigger() => Open();

    public void Open() => _animator.SetTrigger(World.Random.Range(0, 2) == 1 ? _open2 : _open1);
}
