namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>
/// Marks its holder for a time, then strikes the place with a share of the health that it lost meanwhile; at once when it dies.
/// FloatValue1: seconds of the mark. FloatValue2: seconds of the strikes. FloatValue3: their radius in world units. IntValue1: how
/// many. IntValue2: percent of the lost health, for all together. IntValue3: a buff of the holder that ends with them.
/// </summary>
public sealed class OrbitalStrikeEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    const string StrikeEffect = "FX_MainPlayer_Skills_SateliteUplink_Explosion";
    const int Struck = 1 << Layers.Enemy | 1 << Layers.Construct | 1 << Layers.Air;

    readonly CastHit[] _hits = new CastHit[16];
    IBuffHolder _marked = cast.Target;
    IVulnerably? _target;
    Vector3 _positionStrike;
    float _firstHp, _damage, _countTime;
    int _left;

    protected override Transform VfxHolder => _marked.Object.Transform;

    bool IsMarking => _left == Record.IntValue1;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target)
    {
        _marked = target;
        _target = target.Object.Get<IVulnerably>();
        _firstHp = _target?.Health ?? 0;
        _countTime = 0;
        _left = _target is null ? 0 : Record.IntValue1;
    }

    public override void OnTickTime(float tickTime)
    {
        if (_left <= 0 || _target is null) return;
        _countTime += tickTime;
        if (IsMarking && !IsMarkOver(_target)) return;
        float sinceFirst = _countTime - Record.FloatValue1;
        while (_left > 0 && sinceFirst >= (Record.IntValue1 - _left) * Record.FloatValue2 / Record.IntValue1) Strike();
        if (_left == 0) Finish();
    }

    /// <summary>The mark stays on the ground, however high its holder is.</summary>
    bool IsMarkOver(IVulnerably target)
    {
        bool isAlive = !_marked.Object.IsGone && target.Health > 0;
        if (isAlive) _positionStrike = target.GetColliderTarget().Position.WithZ(0);
        if (isAlive && _countTime < Record.FloatValue1) return false;
        float lost = MathF.Max(0, _firstHp - (isAlive ? target.Health : 0));
        _damage = lost * Record.IntValue2 / 100 / Record.IntValue1;
        _countTime = Record.FloatValue1;
        DeSpawnVfx();
        PoolServices.SpawnEffect(StrikeEffect, _positionStrike, GameServices.RotIdentity);
        return true;
    }

    void Strike()
    {
        _left--;
        int count = World.Current.Physics.CircleOverlap(_positionStrike.Flat(), Record.FloatValue3, Struck, _hits);
        var hit = new DamageInfo(_damage, 0, WMGunType.Neutral, positionContact: _positionStrike);
        for (int i = 0; i < count; i++) _hits[i].Collider.TryGetComponent<ICombat>()?.TakeDamage(hit);
    }

    void Finish()
    {
        if (_marked.TryGetBuffById(Record.IntValue3, out var other)) other.ForceEnd();
    }
}
