/*
 * Reads its percent once, at creation, and raises its own damage by it on contacts in
 * OnContactSolve. The focus effect is switched from outside and hidden in OnDisabled, so that a
 * reused bullet starts plain.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Grows stronger with all that it touches, once its vehicle has learnt that. Focused shots look different.</summary>
public sealed class WMMirageBullet : AWMProjectile
{
    const int StrongerPassive = 3;

    [Setting("Shown on focused shots.")] SceneObject? _goFocusEffect;
    [Inject] readonly PlayerSkillBlueprint _skillBlueprint;
    [Inject] readonly IndexDriver _driver;

    /// <summary>Percent for each contact.</summary>
    float _dps;

    public void UseFocusVisual() => _goFocusEffect?.Show();

    public void UseNormalVisual() => _goFocusEffect?.Hide();

    protected override void OnCreated()
    {
        base.OnCreated();
        // While the passive is locked, _dps stays 0 and contacts add nothing.
        if (!_driver.TryGetIsUnlockPassive(VehicleConstants.MIRAGE, StrongerPassive)) return;
        int level = _driver.TryGetLevelPassive(VehicleConstants.MIRAGE, StrongerPassive);
        _dps = _skillBlueprint.GetStat(VehicleConstants.MIRAGE, StrongerPassive, SkillConstants.MIRAGE_PS3, level);
    }

    protected override void OnContactSolve(in ContactSolveInfo info)
    {
        // Obstacles do not count, nor does a contact without a trigger collider. The raise comes
        // before the base solves this contact.
        if (info.TriggerCollider is { Object.Layer: not Layers.Obstacle }) ActualBulletStat.ChangeDamageByPercentage(_dps);
        base.OnContactSolve(info);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        UseNormalVisual();
    }
}
