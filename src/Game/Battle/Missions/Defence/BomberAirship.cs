namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Drifts over the field and bombs it. At half its health a part breaks off, at the end it comes down.</summary>
public sealed class BomberAirship : BaseEnemy
{
    [Setting("What breaks off.")] PartExplosion _partExplosion;
    [Setting] AirShipFalling _falling;

    bool _explode;

    /// <param name="delay">Seconds.</param>
    public void DelayStartAction(float delay)
    {
        // It works out of sight too.
        EnemyState.TargetedPlayer = true;
        StartRoutine(Begin(delay));
    }

    public override void TakeDamage(DamageInfo damage)
    {
        base.TakeDamage(damage);
        if (_explode || Health >= MaxHealth / 2) return;
        _explode = true;
        _partExplosion.NextPart();
    }

    protected override void Die(KilledBy killedBy)
    {
        base.Die(killedBy);
        _falling.StartFall();
    }

    /// <summary>A script that is begun before its unit has started stays where it is for ever.</summary>
    IEnumerator<Wait> Begin(float delay)
    {
        yield return Wait.PlayedFrames(2);
        yield return Wait.Seconds(delay);
        StartActions();
    }
}
