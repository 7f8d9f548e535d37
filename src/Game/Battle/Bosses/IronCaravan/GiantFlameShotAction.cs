/*
 * Execute switches on the flame, the part that hurts and the sound, and OnStopped switches all
 * three off again; in between, Step only waits for the stop condition.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A flame as long as the arena, until its stop condition holds.</summary>
public sealed class GiantFlameShotAction : AConditionalAction
{
    const string Sound = "boss_20_flame";

    [Setting] FlameStream _flameStream;
    [Setting] GiantFlameCollider _flameCollider;

    /// <summary>
    /// Without a stop condition there is nothing that would make Step call End.
    /// </summary>
    public override bool IsEndless => !HasStop;

    public override void Execute()
    {
        base.Execute();
        _flameStream.ShootBullet();
        _flameCollider.OnFlameStartFire();
        AudioManager.Play2DSfx(Sound);
    }

    protected override void Step()
    {
        if (IsStopped) End();
    }

    protected override void OnStopped()
    {
        _flameStream.StopShoot();
        _flameCollider.OnFlameStopFire();
        AudioManager.StopSpecificSfx(Sound);
    }
}
