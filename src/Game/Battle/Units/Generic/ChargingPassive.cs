namespace Drellix.Game.Battle.Units;

/// <summary>Shows that a unit is charged. It goes out with each shot and comes back some time later.</summary>
[Partner]
public sealed class ChargingPassive : Component
{
    [Setting("Shown while it is charged.")] Particles _chargeFullFx;
    [Setting("Seconds.")] float _timeChargeFull = 2;

    readonly Action _show;

    public ChargingPassive() => _show = Show;

    public void Charge()
    {
        _chargeFullFx.Stop();
        Later(Wait.Seconds(_timeChargeFull), _show);
    }

    protected override void OnEnabled() => Show();

    void Show() => _chargeFullFx.Play();
}
