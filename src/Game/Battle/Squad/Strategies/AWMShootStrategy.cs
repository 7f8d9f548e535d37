namespace Drellix.Game.Battle.Squad;

/// <summary>
/// What leaves a gun with each shot, and at whom. A row of the table names the class and holds its numbers. Called in this
/// order: <see cref="ParseLevelData"/>, <see cref="Init"/>, <see cref="OnActive"/> whenever the vehicle comes onto the field,
/// <see cref="FindTarget"/> in each physics step, <see cref="Shoot"/> with each shot.
/// </summary>
public abstract class AWMShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator) : IInterChangeModifier
{
    protected readonly WMShootStrategyRecord _record = record;
    protected readonly WMShootStrategyConditionCreator _conditionCreator = conditionCreator;
    protected PlayerShooterInfo _info;
    protected Transform _barrel;
    protected Transform? _centerVehicle, _gunRoot;
    AWMShootStrategyCondition _shootStrategyCondition;

    public int ID => _record.ID;

    public int Priority { get; set; } = record.Priority;

    public WMEffectType EffectType => _record.EffectType;

    /// <param name="datas">Values of the level of the fitted weapon mod, for those that have any.</param>
    public virtual void ParseLevelData(float[] datas)
    {
    }

    public virtual void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        _info = inputParam.shooterInfo;
        _barrel = inputParam.barrel;
        _gunRoot = inputParam.gunRoot;
        _centerVehicle = inputParam.processor?.Transform;
        _shootStrategyCondition = _conditionCreator.CreateContactCondition(_record.RunConditionID);
        _shootStrategyCondition.Init(inputParam.processor);
    }

    public abstract void FindTarget();

    /// <param name="instantStatMod">Changes of this shot's bullets only.</param>
    /// <param name="instantContactMod">What this shot's bullets do besides when they hit.</param>
    public void Shoot(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (_shootStrategyCondition.IsFilled) ShootProcess(instantStatMod, instantContactMod);
    }

    protected abstract void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod);

    public virtual void OnActive()
    {
    }

    public virtual void OnDeActive()
    {
    }

    /// <summary>Null for strategies that copies of a gun leave out.</summary>
    public abstract AWMShootStrategy? Clone();

    public virtual void SetData(in ShootInputParam param, AWMShootStrategyCondition newCondition)
    {
        Init(param, null);
        _gunRoot = param.processor?.GunRoot;
        _shootStrategyCondition = newCondition;
    }

    public virtual void SetBarrel(Transform newBarrel) => _barrel = newBarrel;

    protected void AlwaysRun() => _shootStrategyCondition = new SSCAlwayRunCondition();
}
