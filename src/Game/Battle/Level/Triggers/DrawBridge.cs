/*
 * Sets the animator's Open trigger on each tagged entry or direct call to OpenBridge; leaving the
 * area changes nothing.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A bridge that comes down.</summary>
public sealed class DrawBridge : ColliderTrigger
{
    static readonly int _open = Animator.IdOf("Open");

    [Setting] Animator _animator;

    public override void OnTrigger() => OpenBridge();

    public void OpenBridge() => _animator.SetTrigger(_open);
}
