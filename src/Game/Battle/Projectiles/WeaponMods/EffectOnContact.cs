namespace Drellix.Game.Battle.Projectiles;

/// <summary>What is seen and heard where a bullet hits.</summary>
public sealed class EffectOnContact : Component
{
    [Setting(PlaysOnce = true)] SceneObject? _effect;
    [Setting("Size of the effect.")] float _scaleRatio = 1;
    [Setting("The effect points where the bullet flew.")] bool _isDirected;
    [Setting(Names = "Sound")] string _sound = "";

    /// <param name="contactPoint">Zero for where the bullet is.</param>
    public void Spawn(Vector3 contactPoint)
    {
        var place = contactPoint.HasDirection() ? contactPoint : Transform.Position;
        if (_effect is not null) PoolServices.SpawnEffect(_effect, place, _isDirected ? Heading.OfUnit(Transform.Up) : GameServices.RotIdentity, _scaleRatio);
        if (_sound.Length > 0) AudioManager.Play2DSfx(_sound);
    }
}
