/*
 * OnStep measures the flat distance to the player, tells the grenade whether it is linked, and,
 * while it is, heals once and counts down to the next buff. OnEnabled resets both, since a grenade
 * from the pool is used again.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Near the vehicle, a grenade repairs it once, and raises its damage every second. It stands on the grenade.</summary>
public sealed class NemesisPassive2() : APassiveAbility(VehicleConstants.NEMESIS, 2)
{
    const int DamageBuff = 85;

    /// <summary>Seconds from one raise to the next.</summary>
    const float Interval = 1;

    [Setting] ElectronGrenadeNemesis _grenade;
    [Setting("World units.")] float _range = 5;
    [Setting("Percent of the health that the vehicle has lost.")] float _heal = 5;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly PlayerCombat _combat;

    float _untilBuff;
    bool _hasHealed;

    protected override void OnEnabled()
    {
        _hasHealed = false;
        _untilBuff = Interval;
    }

    protected override void OnStep()
    {
        // With the passive not available the vehicle never counts as near, so the link is off too.
        bool isNear = IsPassiveAvailable && Vector2.Distance(Transform.Position.Flat(), _player.Transform.Position.Flat()) <= _range;
        _grenade.LinkPlayer(isNear);
        if (!isNear) return;
        if (!_hasHealed) Heal();
        // The countdown rests while the vehicle is away: after 0.4 seconds near, 0.6 remain for
        // its return.
        _untilBuff -= GameTime.StepLength;
        if (_untilBuff > 0) return;
        _untilBuff += Interval;
        _player.AddBuff(DamageBuff, null, _player);
    }

    protected override void OnDisabled()
    {
        _grenade.LinkPlayer(false);
        if (_player.IsAlive()) _player.EndBuff(DamageBuff);
    }

    void Heal()
    {
        _hasHealed = true;
        // Of 1000 health with 400 left, 600 are lost, and 5 percent of that gives 30.
        _combat.Healing(_heal / 100 * (_combat.GetMaxHeath() - _combat.Health), 0, isExtra: false, includeFX: false);
    }
}
