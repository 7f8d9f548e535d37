/*
 * Shows the charge of DefenseGun, which waits for StartCharge and then calls ResetState.
 * StartCharge ends just short of full and leaves the bar visible, so its caller has to hide it.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Fills over a gun that charges.</summary>
public sealed class EnergyBar : Component
{
    [Setting("Shown while it fills; its material has the value as health.")] Sprite _slider;

    public IEnumerator<Wait> StartCharge(float charTime)
    {
        _slider.Object.Show();
        for (float timer = 0; timer < charTime; timer += GameTime.StepLength)
        {
            Show(timer / charTime);
            yield return Wait.Step;
        }
    }

    public void ResetState()
    {
        Show(0);
        _slider.Object.Hide();
    }

    void Show(float value) => _slider.Material.Health = Math.Clamp(value, 0, 1);
}
