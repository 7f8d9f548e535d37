namespace Drellix.Game.Battle.Level;

/// <summary>Goes off a moment after it was made, hurts all around it, friend and foe, and sets off what can burst. Comes from a pool.</summary>
public sealed class Blast : Component, IChecked
{
    [Setting("Row in the table of static enemies with its damage.")] int _id = 13;
    [Setting("Seconds until it goes off.")] float _fuse = 0.6f;
    [Setting("World units.")] float _range = 3;
    [Setting("Further percent of an enemy's full health.")] float _enemyPercent = 60;
    [Setting("The explosion.", PlaysOnce = true)] SceneObject _explosion;
    [Setting("Size of the explosion.")] float _scale = 1;
    [Inject] readonly StaticEnemyBlueprint _blueprint;

    readonly CastHit[] _hits = new CastHit[32];

    public IEnumerable<string> Check()
    {
        if (_fuse < 0.6f) yield return $"a fuse of {_fuse} s is too short to get away; give it 0.6 or more.";
    }

    /// <summary>Hurts each thing that can be hit around a place, but no fences.</summary>
    /// <param name="hits">Room for those that it may reach.</param>
    public static void Hurt(Vector3 place, float range, int layers, CastHit[] hits, in DamageInfo damage)
    {
        int count = World.Current.Physics.CircleOverlap(place.Flat(), range, layers, hits);
        for (int i = 0; i < count; i++)
            if (hits[i].Collider.IsAlive() && hits[i].Collider.Object.GetAbove<ICombat>() is { } victim and not EnemyFence) victim.TakeDamage(damage);
    }

    protected override void OnEnabled() => StartRoutine(GoOff());

    IEnumerator<Wait> GoOff()
    {
        yield return Wait.StepSeconds(_fuse);
        PoolServices.SpawnEffect(_explosion, Transform.Position, GameServices.RotIdentity, _scale);
        World.Shakes.Short3D(0.15f, 15, 4);
        AudioManager.Play2DSfx("general_explode");
        float damage = _blueprint.GetContactDamage(_id);
        Hurt(Transform.Position, _range, LevelServices.RAYCAST_PLAYER | (1 << Layers.Construct), _hits, new DamageInfo(damage, 0, WMGunType.Neutral));
        Hurt(Transform.Position, _range, 1 << Layers.Enemy, _hits, new DamageInfo(damage, _enemyPercent, WMGunType.Neutral));
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }
}
