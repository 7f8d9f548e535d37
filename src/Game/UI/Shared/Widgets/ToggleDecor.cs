namespace Drellix.Game.UI.Shared;

/// <summary>Shows some nodes exactly while its toggle is on.</summary>
public sealed class ToggleDecor : Component
{
    [Setting] UIRect[] _decors = [];

    Toggle _toggle = null!;

    protected override void OnCreated()
    {
        _toggle = Get<Toggle>()!;
        _toggle.OnChange.Add(Show);
        Show();
    }

    void Show()
    {
        foreach (var decor in _decors) decor.Object.SetActive(_toggle.Value);
    }
}
