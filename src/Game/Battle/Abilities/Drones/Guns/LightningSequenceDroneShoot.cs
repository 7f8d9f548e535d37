/*
 * Fires one bolt a shot and counts them. When the count reaches the length of a row, it starts
 * anew and Leap sends a second kind of bolt to each enemy and construct on screen that LeapTo
 * finds near enough. StopShoot drops a half-finished row.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Single bolts; each last one of a row leaps to all that stand near the target.</summary>
public sealed class LightningSequenceDroneShoot : ABeamGun
{
    [Setting("Of the bolts that leap.")] SceneObject _laserBeamSecond;
    [Setting("Shots of a row.")] int _shootPerSequence = 3;
    [Setting("World units from edge to edge.")] float _findingRange = 2;

    int _sequenceIndex;

    public override void Shot()
    {
        FireAtTarget();
        _sequenceIndex++;
        if (_sequenceIndex < _shootPerSequence) return;
        _sequenceIndex = 0;
        // The main bolt has already done its damage, so the target is checked again before others
        // are measured from it.
        if (_target.IsAlive()) Leap(_target);
    }

    public override void StopShoot() => _sequenceIndex = 0;

    /// <summary>Whoever dies leaves the lists at once.</summary>
    void Leap(Transform target)
    {
        var enemies = LevelManager.Instance.OnScreenEnemies;
        // Walks backwards and checks i again, since one hit may remove more than one entry.
        for (int i = enemies.Count - 1; i >= 0; i--)
            if (i < enemies.Count) LeapTo(target, enemies[i].GetColliderTarget(), enemies[i].EnemySize, enemies[i]);
        var constructs = LevelManager.Instance.OnScreenConstructs;
        for (int i = constructs.Count - 1; i >= 0; i--)
            if (i < constructs.Count) LeapTo(target, constructs[i].ColliderTarget, constructs[i].Size, constructs[i]);
    }

    void LeapTo(Transform target, Transform other, float size, ICombat combat)
    {
        if (other == target || combat.IsDestroyed()) return;
        // Half of each size is taken off: 3 apart with sizes 2 and 1 leaves 1.5, within a range of
        // 2.
        float gap = Vector3.Distance(target.Position, other.Position) - size / 2 - _baseDrone.TargetSize / 2;
        if (gap < _findingRange) Fire(_laserBeamSecond, other, size / 2, combat);
    }
}
