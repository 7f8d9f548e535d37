namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// A bullet of the squad, put together from rows of the tables: those of the vehicle's own gun, then those of the weapon mod
/// that is fitted to it. Stat modifiers shape its numbers, trajectories move it, contact modifiers decide what happens where it
/// touches something. It keeps them for its whole life in the pool; its numbers are new with each shot.
/// </summary>
public abstract class AWMPlayerBullet : Component
{
    [Setting("What is seen and heard where it hits; the one below it by itself.")] protected EffectOnContact? _effectOnContact;
    [Setting("From whose gun it comes; the vehicle on the field by itself.")] int _vehicle = -1;

    protected WMModifierCreator _modifierCreator;
    protected SquadStats _squadStats;
    protected BulletModifierRecord _builtInSkill;

    /// <summary>Null without a fitted weapon mod.</summary>
    protected BulletModifierRecord? _modSkill;

    /// <summary>The weapon mod and its skill level, -1 without one.</summary>
    protected int _weaponModID = -1, _skillLevel = -1;

    protected readonly WMInstantStatModifierWrapper _instantStatModWrapper = new();
    protected readonly WMInstantContactWrapper _instantContactModWrapper = new();
    WMBulletTrajectoryWrapper _trajectoryWrapper;

    /// <summary>Null for bullets that take the numbers of the vehicle on the field.</summary>
    BulletStat? _ownStat;
    int _contactDepth;
    bool _isOver;

    [Inject]
    void OnInject(WMModifierCreator modifierCreator, SquadStats squadStats, UserRecordManager player, WeaponModSkillBlueprint skills, WeaponModBlueprint mods)
    {
        _modifierCreator = modifierCreator;
        _squadStats = squadStats;
        if (_vehicle < 0) _vehicle = squadStats.GetCurrentVehicleId();
        _builtInSkill = skills[_vehicle];
        if (player.GetModItemByMapID(player.GetModMapIDConstrainOfVehicle(_vehicle)) is not { } mod) return;
        _weaponModID = mod.ID;
        _skillLevel = mod.SubLevel;
        _modSkill = skills[mods[mod.ID].SkillIDs[0]];
    }

    /// <summary>Chooses among the classes of its modifiers.</summary>
    public abstract WMBulletType BulletType { get; }

    public BulletStat ActualBulletStat { get; } = new();

    /// <summary>In flight.</summary>
    public bool IsActive { get; set; }

    internal int Vehicle { get => _vehicle; init => _vehicle = value; }

    public WMStatModifierWrapper StatModWrapper { get; private set; }

    public WMBulletContactWrapper ContactWrapper { get; } = new();

    public Transform GetMoveTransform() => Transform;

    public Vector3 GetMoveTransformPosition() => Transform.Position;

    /// <param name="instantStatMods">Of this shot only.</param>
    /// <param name="instantContactMods">Of this shot only.</param>
    public virtual void Shoot(in TrajectoryParam param, List<AWMBulletInstantStatModifier>? instantStatMods,
        List<AWMBulletInstantContactModifier>? instantContactMods)
    {
        // A ray is shot again and again without ever leaving.
        _instantStatModWrapper.Replace(instantStatMods);
        _instantContactModWrapper.Replace(instantContactMods);
        if (_ownStat is null) ActualBulletStat.ResetStat(_squadStats.CurrentTotalStats);
        else ActualBulletStat.ResetStat(_ownStat);
        StatModWrapper.ApplyOnShoot();
        _instantStatModWrapper.ApplyOnShoot(this);
        ContactWrapper.ResetOnSpawn();
        _instantContactModWrapper.ResetOnSpawn();
        _trajectoryWrapper.UpdateInfo(param);
    }

    /// <summary>One step of the flight. Only the bullets' manager calls it.</summary>
    public virtual void UpdateMove(float deltaTime)
    {
        StatModWrapper.ApplyOnUpdate(deltaTime);
        _trajectoryWrapper.UpdateMove(deltaTime);
    }

    public virtual void InflictDamage(ICombat combat, Vector3 contactPoint, float damageScaleRatio) =>
        combat.TakeDamage(ActualBulletStat.GenerateDamageInfo(contactPoint, damageScaleRatio));

    public void ChangeTarget(Transform target) => _trajectoryWrapper.RuntimeUpdate(new RuntimeParam(target));

    /// <summary>Turns it in flight.</summary>
    public void Redirect(Vector2 heading) => _trajectoryWrapper.Redirect(heading);

    public void AddStatModManual(AWMBulletStatModifier newStatMod) => StatModWrapper.AddModManual(newStatMod);

    /// <summary>For all its further shots, since the change stays with it in the pool.</summary>
    /// <param name="percent">100 leaves the damage as it is.</param>
    public void ScaleDamage(float percent)
    {
        if (StatModWrapper.TryGetStatModifier(WMStatModifierWrapper.CUSTOME_DAMAGE_MOD_ID, out var known))
        {
            if (known is WMCustomDamageModifier scale) scale.OnShootPercentage = percent;
        }
        else if (!Vectors.AreNear(percent, 100))
        {
            var scale = new WMCustomDamageModifier(new WMStatModifierRecord()) { OnShootPercentage = percent };
            scale.Init(this);
            AddStatModManual(scale);
        }
    }

    /// <summary>For trajectories that end with a contact.</summary>
    public void SolveContact(in ContactSolveInfo info) => OnContactSolve(info);

    /// <summary>One contact. It hurts nothing by itself: the contact modifiers do.</summary>
    protected virtual void OnContactSolve(in ContactSolveInfo info)
    {
        _effectOnContact?.Spawn(info.PointContact - Vector3.UnitZ);
        TellModifiers(new BulletContactParam(info.TriggerCollider, CombatOf(info.TriggerCollider), info.PointContact, info.PointStart, info.Direction));
    }

    /// <summary>All modifiers hear of a contact, also when one of them ends the bullet. What cannot be hurt has no sound of its own.</summary>
    protected void TellModifiers(in BulletContactParam param)
    {
        if (param is { TriggerCollider: not null, ContactCombat: null }) WallSound.Instance.Play(param.PointContact);
        _contactDepth++;
        ContactWrapper.Process(param);
        _instantContactModWrapper.Process(param);
        _contactDepth--;
        if (_contactDepth > 0 || !_isOver) return;
        _isOver = false;
        PoolServices.DeSpawnPlayerBullet(this);
    }

    /// <summary>Makes it a bullet of an escort. To be called before it is created.</summary>
    protected void BelongTo(MinionRow escort)
    {
        var row = Container.Resolve<PrisonerMinionGunBlueprint>()[escort.Type].GunRankCollection.GetDataByRank(escort.Rank);
        _builtInSkill = row;
        _modSkill = null;
        _ownStat = new BulletStat(row.DPS * _squadStats.GetSquadDPS() / 100, 0, 0, 0, 0, escort.Type, row.Shotspeed, row.Lifetime);
    }

    protected static ICombat? CombatOf(Collider? collider) =>
        collider is null || collider.Object.Layer == Layers.Obstacle ? null : collider.TryGetComponent<ICombat>();

    /// <summary>True in the middle of a contact: the bullet then goes back to its pool by itself afterwards.</summary>
    internal bool EndsAfterContact()
    {
        if (_contactDepth == 0) return false;
        _isOver = true;
        return true;
    }

    protected override void OnCreated()
    {
        CreateStatMods();
        CreateTrajectoryMods();
        CreateContactMods();
    }

    protected virtual void CreateStatMods()
    {
        var made = Rows(static skill => skill.BulletStats).Select(id => _modifierCreator.CreateStatModifier(id, (int)BulletType));
        StatModWrapper = new WMStatModifierWrapper(made);
        foreach (var modifier in StatModWrapper.InterChangeModifiers) modifier.Init(this);
    }

    protected virtual void CreateTrajectoryMods()
    {
        var made = Rows(static skill => skill.BulletTrajectories).Select(id => _modifierCreator.CreateTrajectoryModifier(id, (int)BulletType));
        _trajectoryWrapper = new WMBulletTrajectoryWrapper(made);
        foreach (var modifier in _trajectoryWrapper.InterChangeModifiers) modifier.Init(new TrajectoryInputParam(Transform, this, ActualBulletStat));
    }

    protected virtual void CreateContactMods()
    {
        AddContactMods(_builtInSkill.BulletContacts, -1, -1);
        if (_modSkill is not null) AddContactMods(_modSkill.BulletContacts, _weaponModID, _skillLevel);
    }

    protected void AddContactMods(int[] rows, int weaponModId, int skillLevel)
    {
        foreach (int id in rows)
        {
            var modifier = _modifierCreator.CreateContactModifier(id, (int)BulletType, weaponModId, skillLevel);
            modifier.Init(this);
            ContactWrapper.AddContactMod(modifier);
        }
    }

    protected override void OnEnabled()
    {
        IsActive = true;
        _effectOnContact ??= Object.GetBelow<EffectOnContact>();
    }

    protected override void OnDisabled()
    {
        IsActive = false;
        _trajectoryWrapper.OnDeActiveAll();
        ContactWrapper.OnDeActiveAll();
        _instantContactModWrapper.OnDeActiveAll();
    }

    /// <summary>Those of the gun, then those of the weapon mod.</summary>
    IEnumerable<int> Rows(Func<BulletModifierRecord, int[]> list) => _modSkill is null ? list(_builtInSkill) : list(_builtInSkill).Concat(list(_modSkill));
}
