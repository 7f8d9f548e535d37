/*
 * Looks up the squad's PlayerMovement once when created, then in every frame plays or stops the
 * particles according to its IsMoving.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>A vehicle raises dust while the squad drives.</summary>
public sealed class DustWhileDriving : Component
{
    [Setting] Particles _dust;
    [Inject] readonly DrellixPlayer _player;

    PlayerMovement _movement;

    protected override void OnCreated() => _movement = _player.Get<PlayerMovement>()!;

    protected override void OnFrame()
    {
        if (_movement.IsMoving) _dust.Play();
        else _dust.Stop();
    }
}
