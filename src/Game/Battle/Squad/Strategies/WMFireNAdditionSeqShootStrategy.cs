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

    readonly float _chanceShoot = record.FloatArr[1];
    WMInstantCustomDamageMod _customDamageModifier = Scale(record.FloatArr is [_, _, _, var scale, ..] ? scale : 100);
    WMShootStrategyWrapper? _cloneWrapper;

    public override void ParseLevelData(float[] datas) => _customDamageModifier = Scale(datas[0]);

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (_chanceShoot >= World.Current.Random.Range(0, 100)) _gunProcessor.StartRoutine(Follow(instantStatMod, instantContactMod));
    }

    /// <summary>It ends with the vehicle's time on the field.</summary>
    IEnumerator<Wait> Follow(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        yield return Wait.Seconds(DelayShoot);
        _cloneWrapper ??= CopyOfGun();
        _cloneWrapper.Shoot(With(_customDamageModifier, instantStatMod), instantContactMod);
    }
}
