namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hits at once what lies on its way, and may go on from there in further rays. It is seen for its life time.</summary>
public class AWMRay : ARayBullet
{
    /// <summary>World units that a shot looks ahead.</summary>
    const float ShotLength = 100;

    const int MostHits = 16;

    [Setting("What is seen of it.")] protected ParticleStartSizeControl _baseRay;
    [Setting("Template of the rays that go on from it.")] SceneObject? _prefabSubRay;

    readonly List<ParticleStartSizeControl> _subEffect = [];
    readonly List<int> _ignoreIDs = [];
    readonly CastHit[] _hits = new CastHit[MostHits];

    public override WMBulletType BulletType => WMBulletType.InstantRay;

    public Vector2 DirectionVisual => _baseRay.CurrentDirection;

    public override void Shoot(in TrajectoryParam param, List<AWMBulletInstantStatModifier>? instantStatMods,
        List<AWMBulletInstantContactModifier>? instantContactMods)
    {
        _ignoreIDs.Clear();
        base.Shoot(param, instantStatMods, instantContactMods);
        var direction = Vector3.Transform(Vector3.UnitY, param.shootDirection).Flat();
        CastBox(param.startPosition, direction, ShotLength, _layerCast);
    }

    public virtual void CastBox(Vector3 position, Vector2 direction, float distance, int mask)
    {
        bool isHit = PerformHit(position, direction, distance, mask, out var hit, out float length);
        _baseRay.Init(position, Heading.OfUnit(direction.At(0)), isHit ? length : _maxLength);
        var contact = isHit ? position + (direction * length).At(0) : default;
        OnContactSolve(new ContactSolveInfo(isHit ? hit.Collider : null, contact, position, direction));
    }

    /// <summary>Goes on from a contact. All that this shot has hit before is spared.</summary>
    /// <param name="exceptionID">The object from which it goes on.</param>
    public virtual void CastSubBox(Vector3 position, Vector2 direction, int mask, int exceptionID)
    {
        Spare(exceptionID);
        direction = direction.Normal();
        bool isHit = FindNext(position, direction, mask, out var hit);
        float length = isHit ? hit.Distance : _maxLength;
        SpawnSubEffect(position, direction, length);
        var contact = isHit ? position + (direction * length).At(0) : default;
        OnContactSolve(new ContactSolveInfo(isHit ? hit.Collider : null, contact, position, direction));
    }

    /// <summary>The last ray that went on ends earlier, at a wall.</summary>
    public void FixLastSubEffectLength(float length)
    {
        if (_subEffect.Count > 0) _subEffect[^1].SetStartSize(length);
    }

    /// <summary>This shot hits the object no more.</summary>
    protected void Spare(int id)
    {
        if (!_ignoreIDs.Contains(id)) _ignoreIDs.Add(id);
    }

    protected bool FindNext(Vector3 from, Vector2 direction, int mask, out CastHit hit)
    {
        int count = World.Physics.CircleCast(Project(from), _radiusCast, direction, _maxLength, mask, _hits);
        int chosen = Array.FindIndex(_hits, 0, count, hit => !hit.Collider.IsSquad() && !_ignoreIDs.Contains(hit.Object.Id));
        hit = chosen < 0 ? default : _hits[chosen];
        return chosen >= 0;
    }

    /// <summary>Those of the weapon mod come first here.</summary>
    protected override void CreateContactMods()
    {
        if (_modSkill is not null) AddContactMods(_modSkill.BulletContacts, _weaponModID, _skillLevel);
        AddContactMods(_builtInSkill.BulletContacts, -1, -1);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _subEffect.Clear();
    }

    void SpawnSubEffect(Vector3 position, Vector2 direction, float length)
    {
        if (_prefabSubRay is null) return;
        var at = AtBeamHeight(position);
        var rotation = Heading.OfUnit(direction.At(0));
        if (PoolServices.SpawnEffect(_prefabSubRay, at, rotation).Object.Get<ParticleStartSizeControl>() is not { } ray) return;
        ray.Init(at, rotation, length);
        _subEffect.Add(ray);
    }
}
