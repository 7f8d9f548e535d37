/*
 * A run starts with a shield and a first grenade; then UpdateAbility adds up the way driven and
 * drops another whenever _spawnDistance is reached. OnDeActiveAbility puts out the grenades that
 * are left and takes the shield back. The distance comes from SetUpConfigAbility, so
 * ReduceSpawnDistance has to be called after it.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Gives shields for its time, and drops electric grenades along the vehicle's way.</summary>
public sealed class MainNemesisAbility : NewVehicleAbility
{
    [Setting("Template of a grenade.")] SceneObject _electronGrenadePrefab;
    [Setting("World units of the way from one grenade to the next.")] float _distanceToDrop = 10;
    [Setting("Percent of maximum health.")] float _virtualHealth = 40;
    [Setting("Of each grenade.", Names = "Sound")] string _sfxActivate = "";
    [Inject] readonly PlayerCombat _combat;

    readonly List<Held<ElectronGrenadeNemesis>> _listGrenade = new(16);
    Vector3 _previousPos;
    float _distance, _spawnDistance, _givenHealth;
    bool _isDropping;

    public override int VehicleID => VehicleConstants.NEMESIS;

    /// <param name="percent">Of the way between two grenades.</param>
    public void ReduceSpawnDistance(float percent) => _spawnDistance *= (100 - percent) / 100;

    /// <summary>
    /// Cuts multiply: two of 20 percent turn 10 into 6.4. Setting the full distance again keeps
    /// them from piling up over several set-ups.
    /// </summary>
    protected override void SetUpConfigAbility() => _spawnDistance = _distanceToDrop;

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        // Kept in a field, so that the end takes away just what was given, even if maximum health
        // changes during the run.
        _givenHealth = _combat.ShareOfHealth(_virtualHealth);
        _combat.BonusVirtualHealth(_givenHealth);
        _isDropping = true;
        _previousPos = Transform.Position;
        _distance = 0;
        SpawnGrenade();
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        _distance += Vector3.Distance(Transform.Position, _previousPos);
        _previousPos = Transform.Position;
        if (_distance < _spawnDistance) return;
        // What was driven beyond the distance is not carried over, and one step drops one grenade
        // at most.
        _distance = 0;
        SpawnGrenade();
    }

    protected override void OnDeActiveAbility()
    {
        // An end without a run stops here; else the shield would be taken off twice.
        if (!_isDropping) return;
        _isDropping = false;
        foreach (var grenade in _listGrenade)
            if (grenade.Value is { IsActive: true } left) left.GoOut();
        _listGrenade.Clear();
        _combat.MinusVirtualHealthFlat(_givenHealth, SlotInSquad);
        base.OnDeActiveAbility();
    }

    void SpawnGrenade()
    {
        if (PoolServices.SpawnBullet(_electronGrenadePrefab, Transform.Position.WithZ(0)) is not ElectronGrenadeNemesis grenade) return;
        grenade.Shot(null, default);
        _listGrenade.Add(new Held<ElectronGrenadeNemesis>(grenade));
        if (_sfxActivate.Length > 0) AudioManager.Play2DSfx(_sfxActivate);
    }
}
