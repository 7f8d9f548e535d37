/*
 * Hides its optional hole on creation, then on the first tagged entry or direct call to
 * StartExplode spawns the effect, shows the hole, starts a shake and plays the sound.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>An explosion that hurts nobody, and the hole that it leaves.</summary>
public sealed class TriggeredExplosion : OneTimeColliderTrigger
{
    [Setting("Shown after the explosion.")] SceneObject? _objectHole;
    [Setting("The explosion.", PlaysOnce = true)] SceneObject _explodeFx;
    [Setting("Its size.")] float _scaleFx = 1;
    [Setting(Names = "Sound")] string _soundFx = "general_explode";

    bool _exploded;

    public override void OnTrigger() => StartExplode();

    public void StartExplode()
    {
        // Needed beside the flag of the base class, which a direct call does not touch.
        if (_exploded) return;
        _exploded = true;
        PoolServices.SpawnEffect(_explodeFx, Transform.Position, GameServices.RotIdentity, _scaleFx);
        _objectHole?.Show();
        World.Shakes.Short3D(0.3f, 20, 4);
        AudioManager.Play2DSfx(_soundFx);
    }

    protected override void OnCreated() => _objectHole?.Hide();
}
