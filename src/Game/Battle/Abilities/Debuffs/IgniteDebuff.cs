namespace Drellix.Game.Battle.Abilities;

/// <summary>Burns it for some seconds. Given again, the fire gets its full time anew.</summary>
public sealed class IgniteDebuff : ADebuff
{
    /// <summary>Seconds from one hit to the next.</summary>
    const float BurnInterval = 0.5f;

    /// <summary>Share of its full health.</summary>
    const float IgniteAmount = 0.01f;

    const int Hits = 9, HitsAgain = 10;

    Routine? _burning;
    int _left;

    public override void Execute(BaseEnemy baseEnemy)
    {
        base.Execute(baseEnemy);
        Ignite();
    }

    public override void Renew()
    {
        if (_left > 0) _left = HitsAgain;
        else Ignite();
    }

    public override void Dispose()
    {
        base.Dispose();
        _left = 0;
        _burning?.Stop();
    }

    void Ignite()
    {
        _left = Hits;
        ShowEffect(LevelServices.FX_IGNITE);
        _burning = Run(Burn(Harm(Enemy.MaxHealth * IgniteAmount, DamageType.Ignite)));
    }

    IEnumerator<Wait> Burn(DamageInfo hit)
    {
        while (_left > 0)
        {
            yield return Wait.Seconds(BurnInterval);
            _left--;
            Enemy.TakeAffectDamage(hit);
        }
        HideEffect();
    }
}
