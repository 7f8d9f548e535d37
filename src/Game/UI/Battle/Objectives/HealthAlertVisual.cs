namespace Drellix.Game.UI.Battle;

/// <summary>Lets a bar flash when it is hit.</summary>
public sealed class HealthAlertVisual : Component
{
    /// <summary>Seconds that it is seen, and that it is gone.</summary>
    const float Beat = 0.1f;

    [Setting] UIRect _visual;
    [Setting] int _flickerTimes = 3;

    public void Flickering()
    {
        StopRoutines();
        StartRoutine(Flicker());
    }

    IEnumerator<Wait> Flicker()
    {
        for (int i = 0; i < _flickerTimes; i++)
        {
            _visual.Alpha = 1;
            yield return Wait.Seconds(Beat);
            _visual.Alpha = 0;
            yield return Wait.Seconds(Beat);
        }
    }
}
