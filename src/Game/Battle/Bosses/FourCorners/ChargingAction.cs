/*
 * Shows an effect, waits for the set time and ends its work; the effect stays up until OnStopped
 * hides it.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Charges for all to see.</summary>
public sealed class ChargingAction : ARoutineAction
{
    [Setting("Shown meanwhile.")] SceneObject _chargeEffect;
    [Setting("Seconds.")] float _chargeTime = 2;

    protected override IEnumerator<Wait> Work()
    {
        _chargeEffect.Show();
        yield return Wait.StepSeconds(_chargeTime);
    }

    protected override void OnStopped() => _chargeEffect.Hide();
}
