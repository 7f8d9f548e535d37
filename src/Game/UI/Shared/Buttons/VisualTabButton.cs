namespace Drellix.Game.UI.Shared;

/// <summary>A tab that tells its number; its style has a look for the selected one.</summary>
public sealed class VisualTabButton : Component
{
    [Setting("Left out, the one on its own node.")] Button? _button;

    public int IndexButton { get; private set; }

    public Button Button => _button ??= Get<Button>()!;

    public void Init(int indexBtn, Action<int> callback)
    {
        OnDeselect();
        IndexButton = indexBtn;
        Button.OnClick.Add(() => callback(IndexButton));
    }

    public void OnSelect() => Button.Chosen = true;

    public void OnDeselect() => Button.Chosen = false;

    public void RemoveAllListeners() => Button.OnClick.RemoveAll();
}
