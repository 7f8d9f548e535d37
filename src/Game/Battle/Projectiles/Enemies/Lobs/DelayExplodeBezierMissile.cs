/*
 * Puts a wait between the landing and the inherited Burst, which calls Hurt: what counts is where
 * the squad is at the blast, not at the landing.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Lies where it has landed before it goes off.</summary>
public sealed class DelayExplodeBezierMissile : ACurveMissile
{
    [Setting("Seconds on the ground.")] float _delayExplodeTime = 0.8f;

    readonly Action _burst;

    public DelayExplodeBezierMissile()
    {
        _sqrtRange = 2;
        _burst = Burst;
    }

    protected override void OnLanded() => Later(Wait.StepSeconds(_delayExplodeTime), _burst);

    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange + GameServices.PlayerSize));
}
