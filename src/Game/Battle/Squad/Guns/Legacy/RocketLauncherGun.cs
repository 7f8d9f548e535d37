namespace Drellix.Game.Battle.Squad;

/// <summary>Knows a second target beside its first one.</summary>
public sealed class RocketLauncherGun : PlayerGun
{
    [Setting("Degrees from the line to the first one.")] float _checkAngle = 40;

    protected override void OnCreated()
    {
        base.OnCreated();
        (Aiming as ShoulderRocketAiming)?.SetCheckAngle(_checkAngle);
    }
}
