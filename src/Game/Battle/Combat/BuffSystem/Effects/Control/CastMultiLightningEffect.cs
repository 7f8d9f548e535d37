namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>
/// Shoots lightning at all enemies around the holder, with each tick. FloatValue1: world units. FloatValue2: share of the squad's damage a
/// second. IntValue1: how many each of them hits.
/// </summary>
public sealed class CastMultiLightningEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    public override void Trigger()
    {
    }

    public override void End()
    {
    }

    /// <summary>Whoever dies leaves the lists at once.</summary>
    public override void OnTickTime(float tickTime)
    {
        var enemies = LevelManager.Instance.OnScreenEnemies;
        for (int i = enemies.Count - 1; i >= 0; i--)
            if (i < enemies.Count) ShootAt(enemies[i].GetColliderTarget());
        var constructs = LevelManager.Instance.OnScreenConstructs;
        for (int i = constructs.Count - 1; i >= 0; i--)
            if (i < constructs.Count) ShootAt(constructs[i].ColliderTarget);
    }

    void ShootAt(Transform target)
    {
        var here = Target.Object.Transform.Position;
        if (Vector2.Distance(here.Flat(), target.Position.Flat()) < Record.FloatValue1)
            LinkedLightningBullet.Cast(here, target, Record.IntValue1, Record.FloatValue2);
    }
}
