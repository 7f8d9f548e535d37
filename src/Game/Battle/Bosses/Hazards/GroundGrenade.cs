/*
 * Lights its fuse whenever it is enabled, so one that comes from the pool again burns anew. After
 * the wait it tests the squad once, plays sound, shake and effect, and gives itself back. Until
 * then Danger tells others its place and reach.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lies on the ground and bursts when its fuse has burnt down. Its mark shows how long that takes.</summary>
public sealed class GroundGrenade : Component, IDanger
{
    const string Sound = "grenade_explode";

    [Setting("Row in the tables of enemies and bosses with the damage.", RowOf = EnemyBlueprint.Tables)] int _dataId;
    [Setting("Seconds of the fuse.")] float _timing = 3;
    [Setting("Reach of the blast in world units, squared; the squad's size comes on top.")] float _sqrRange = 4;
    [Setting("The explosion.", PlaysOnce = true)] SceneObject? _explosionEffectPrefab;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly PlayerCombat _playerCombat;

    /// <summary>
    /// The root makes a radius of the squared reach: 4 gives 2 world units, without the squad's
    /// size.
    /// </summary>
    public DangerArea? Danger => DangerArea.At(Transform.Position.Flat(), MathF.Sqrt(_sqrRange));

    protected override void OnEnabled() => StartRoutine(Burn());

    IEnumerator<Wait> Burn()
    {
        yield return Wait.StepSeconds(_timing);
        var place = Transform.Position;
        // Only the place at the moment of the burst counts; a squad that has left by then is not
        // hurt.
        if (GameServices.IsInSqrRangeWithPlayerSize(place, _playerTransform.Squad.Position, _sqrRange))
            _playerCombat.TakeDamage(new DamageInfo(_enemies.GetDamage(_dataId), 0, WMGunType.Neutral));
        AudioManager.Play3DSfxAtPosition(Sound, place);
        World.Shakes.Short3D(0.125f, 15, 4);
        if (_explosionEffectPrefab is not null) PoolServices.SpawnEffect(_explosionEffectPrefab, place, GameServices.RotIdentity, _scaleFactor);
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }
}
