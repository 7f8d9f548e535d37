namespace Drellix.Game.Battle.Bosses;

/// <summary>Hangs in the air before it falls, hurts whom it falls on, and is in the way while it lies.</summary>
public sealed class Boss60RemoteExplodeBomb : RemoteExplodeBomb
{
    [Setting("Seconds.")] float _delayStartDrop;
    [Setting("It begins to fall.")] Calls _onStartDrop = new();
    [Setting("On while it lies.")] SceneObject _collider;

    protected override Vector2 Side => Vector2.UnitY;

    protected override float WaitToFall => _delayStartDrop;

    protected override void OnFalling() => _onStartDrop.Run();

    protected override void OnLanded()
    {
        if (GameServices.IsInSqrRangeWithPlayerSize(_bullet.Position, _player.Transform.Position, _explodeRange))
            _player.Get<PlayerCombat>()?.TakeDamage(_bulletDamage);
        _collider.Show();
    }

    protected override void OnDisabled() => _collider.Hide();
}
