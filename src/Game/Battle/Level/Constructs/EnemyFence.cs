/*
 * Puts a delay between the end of its health and its explosion. A shot that ends it leads through
 * OnExploded to Tick, which flashes until the time is up, or straight to GoUp when there is no
 * delay. Ramming and fire set the delay to 0 first. While it ticks its health is already gone, so
 * further hits change nothing.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Something that the squad may simply run over. Shot, it may tick for a while before it goes up.</summary>
public sealed class EnemyFence : ADestroyableConstruct, IKnockBack
{
    /// <summary>The flashes of the last seconds come quicker and quicker: these parts of the delay are left at each one.</summary>
    const int TicksOfDelay = 64;

    [Setting("Seconds between its end and its explosion.")] float _delayExplode;
    [Setting("Smokes during the delay.")] SceneObject? _exhaustedGO;
    [Setting("The explosion.", PlaysOnce = true)] SceneObject? _particlePrefab;
    [Setting("Shakes the camera shortly.")] bool _shake;
    [Setting("Shakes the camera as a large explosion does.")] bool _strongShake;
    [Setting] float _strengthShake = 0.15f;
    [Setting("Swings a second.")] float _freqShake = 20;
    [Setting] int _numBouncesShake = 4;
    [Setting("Seconds of the strong shake.")] float _duration = 0.7f;
    [Setting(Names = "Sound")] string _destroySfxName = "crate_destroyed";
    [Setting(Names = "Sound")] string _knockBackSfxName = "crate_impact";
    [Setting("What else its explosion does.")] Calls _onExplode = new();

    public void KnockBack()
    {
        if (IsDestroyed()) return;
        // Must precede Break, which calls OnExploded at once, where the delay is read.
        _delayExplode = 0;
        AudioManager.Play2DSfx(_knockBackSfxName);
        Break(KilledBy.PlayerTackle);
    }

    /// <summary>A fire has reached it.</summary>
    public void ForceExplode()
    {
        // Works on one that already ticks too: Break then does nothing, but Tick reads the delay
        // anew at each wait, so those left take 0 seconds.
        _delayExplode = 0;
        Break(KilledBy.PlayerShot);
    }

    protected override void OnExploded(KilledBy killedBy)
    {
        if (_delayExplode > 0) StartRoutine(Tick());
        else GoUp();
    }

    IEnumerator<Wait> Tick()
    {
        _exhaustedGO?.Show();
        for (int left = TicksOfDelay; left > 0; left--)
        {
            // Flashes at 64, 56 and so on down to 8, then at 4, 2 and 1. With a delay of 3.2
            // seconds each part lasts 0.05, so flashes are 0.4 seconds apart at first and 0.05 at
            // the end.
            bool flashes = left >= 8 ? left % 8 == 0 : int.IsPow2(left);
            Tinting.Set(Transform, flashes ? GameServices.HitColor : Colour.White);
            yield return Wait.Seconds(_delayExplode / TicksOfDelay);
        }
        GoUp();
    }

    void GoUp()
    {
        AudioManager.Play2DSfx(_destroySfxName);
        if (_particlePrefab is not null) PoolServices.SpawnEffect(_particlePrefab, Transform.Position, GameServices.RotIdentity);
        if (_shake) World.Shakes.Short3D(_strengthShake, _freqShake, _numBouncesShake);
        else if (_strongShake) World.Shakes.Explosion(_strengthShake, _duration);
        _onExplode.Run();
        Object.Destroy();
    }
}
