/*
 * Swaps the whole model for the broken one at once, then sets off explosions over the points in
 * array order. PartExplosion triggers this through Explode. Fires are lit by the same routine,
 * point by point.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>A part that goes up in flames, at one point after the other.</summary>
public sealed class SmallPartModel : Component
{
    [Setting("Seen while it is whole, and once it is broken.")] SceneObject _baseModel, _destructModel;
    [Setting] Transform[] _explodePoint = [];
    [Setting("At each point.", PlaysOnce = true)] SceneObject? _explosionEffect;
    [Setting("Burns on at a point.")] SceneObject? _fireEffect;
    [Setting("Percent of the points that burn on.")] int _fireChance = 50;
    [Setting("Of the effects.")] float _effectScale = 1;
    [Setting("Seconds from one point to the next.")] float _explosionGapTime = 0.25f;

    public void Explode()
    {
        _baseModel.Hide();
        _destructModel.Show();
        // Without an explosion effect the routine never starts, so no fire is lit either, even if
        // one is set.
        if (_explosionEffect is not null) StartRoutine(Burst(_explosionEffect));
    }

    IEnumerator<Wait> Burst(SceneObject effect)
    {
        foreach (var point in _explodePoint)
        {
            PoolServices.SpawnEffect(effect, point.Position, GameServices.RotIdentity, _effectScale);
            if (_fireEffect is not null && GameServices.GetResultByRate(_fireChance)) World.Content.Make(_fireEffect, point);
            // With four points and 0.25 seconds, the last one bursts 0.75 seconds after the first.
            yield return Wait.Seconds(_explosionGapTime);
        }
    }
}
