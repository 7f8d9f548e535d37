namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets the barrels of gatling guns spin with each volley. No shot waits for them.</summary>
public sealed class DualGlatlingGunAnimator : EmptyAnimator
{
    [Setting(Required = true)] GlatlingGunRotatorWithDeceleration[] _rotator = [];

    public override void TriggerShoot()
    {
        foreach (var barrels in _rotator) barrels.StartRotate();
    }
}
