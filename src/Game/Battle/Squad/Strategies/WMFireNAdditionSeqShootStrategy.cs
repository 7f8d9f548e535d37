namespace Drellix.Game.Battle.Squad;

/// <summary>
/// Now and then another shot follows. Numbers of the row: one that nothing uses, its chance in percent, another one, its damage in
/// percent. Levels give the damage.
/// </summary>
public sealed class WMFireNAdditionSeqShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AAdditionalShots(record, conditionCreator)
{
    /// <summary>Seconds after the shot.</summary>
    const float DelayShoot = 0.2f;

    /// <summary>What a shot that is due has besides its own parts. The gun has long forgotten it by then.</summary>
    sealed class ShotMods
    {
        public readonly List<AWMBulletInstantStatModifier> Stats = [];
        public readonly List<AWMBulletInstantContactModifier> Contacts = [];
    }

    readonly float _chanceShoot = record.FloatArr[1];
    readonly Queue<ShotMods> _due = new(), _spare = new();
    WMInstantCustomDamageMod _customDamageModifier = Scale(record.FloatArr is [_, _, _, var scale, ..] ? scale : 100);
    WMShootStrategyWrapper? _cloneWrapper;
    Action? _follow;

    public override void ParseLevelData(float[] datas) => _customDamageModifier = Scale(datas[0]);

    /// <summary>What was due as the vehicle left the field never came.</summary>
    public override void OnActive()
    {
        while (_due.TryDequeue(out var mods)) _spare.Enqueue(mods);
    }

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (_chanceShoot < World.Current.Random.Range(0, 100)) return;
        if (!_spare.TryDequeue(out var mods)) mods = new ShotMods();
        mods.Stats.Clear();
        mods.Stats.Add(_customDamageModifier);
        if (instantStatMod is not null) mods.Stats.AddRange(instantStatMod);
        mods.Contacts.Clear();
        if (instantContactMod is not null) mods.Contacts.AddRange(instantContactMod);
        _due.Enqueue(mods);
        _gunProcessor.Later(Wait.Seconds(DelayShoot), _follow ??= Follow);
    }

    void Follow()
    {
        var mods = _due.Dequeue();
        _cloneWrapper ??= CopyOfGun();
        _cloneWrapper.Shoot(mods.Stats, mods.Contacts);
        _spare.Enqueue(mods);
    }
}
