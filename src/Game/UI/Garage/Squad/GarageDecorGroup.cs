namespace Drellix.Game.UI.Garage;

/// <summary>Lets the sides of the garage slide in when the player comes to it.</summary>
public sealed class GarageDecorGroup : Component
{
    /// <summary>Seconds.</summary>
    const float EnterTime = 0.3f;

    GarageDecor[] Decors => field ??= [.. Object.GetAllBelow<GarageDecor>(withInactive: true)];

    /// <param name="duration">Seconds.</param>
    public void Show(float duration)
    {
        foreach (var decor in Decors) decor.Show(duration);
    }

    /// <param name="duration">Seconds.</param>
    public void Hide(float duration)
    {
        foreach (var decor in Decors) decor.Hide(duration);
    }

    protected override void OnCreated() => Listen<ChangeTabSignal>(Enter);

    void Enter(ChangeTabSignal signal)
    {
        if (signal.targetTab != NavigateBtnEnum.Garage) return;
        Hide(0);
        Show(EnterTime);
    }
}
