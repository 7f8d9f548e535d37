/*
 * Keeps a heat value between 0 and 100 that rises while the gun fires and falls otherwise. At 100
 * Overheat blocks firing through MayFire, and the block holds until the heat is back at 0, not
 * just below 100. With the defaults that is 10 seconds of fire, then 5 of cooling.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Gets hot as it fires. Too hot, it has to cool down altogether.</summary>
public sealed class VulkanCannon : PlayerGun
{
    const string Term = "call_overheated";
    const float Full = 100;

    [Setting("Heat a second that it gains while it fires; at 100 it stops.")] float _heating = 10;
    [Setting("Heat a second that it loses while it does not fire.")] float _cooling = 20;
    [Setting("While it is hot.")] SceneObject? _heatingParticle;
    [Setting("While it is too hot.")] SceneObject? _overheatParticle;

    float _heatCounter;
    bool _isShooting, _isOverheating;

    /// <summary>
    /// While this is false, the base step neither looks for a target nor turns the gun.
    /// </summary>
    protected override bool MayFire => base.MayFire && !_isOverheating;

    public override void StopShot()
    {
        base.StopShot();
        _isShooting = false;
    }

    public override void ForceStopShot()
    {
        base.ForceStopShot();
        _isOverheating = false;
        _heatCounter = 0;
    }

    protected override void OnStep()
    {
        base.OnStep();
        _heatCounter = Math.Clamp(_heatCounter + (_isShooting ? _heating : -_cooling) * GameTime.StepLength, 0, Full);
        // StopShot in Overheat clears _isShooting, so the next step already cools and this branch
        // runs once for each overheating.
        if (_heatCounter >= Full) Overheat();
        else if (_heatCounter <= 0) _isOverheating = false;
        _heatingParticle?.SetActive(_heatCounter > 0 && !_isOverheating);
        _overheatParticle?.SetActive(_isOverheating);
    }

    protected override void Shoot(Transform target)
    {
        _isShooting = true;
        base.Shoot(target);
    }

    void Overheat()
    {
        _isOverheating = true;
        StopShot();
        UITextDamageManager.Instance.ShowText(World.Texts[Term], Transform.Position - Vector3.UnitZ * 2, DamageType.Critical);
    }
}
