namespace Drellix.Game.UI.Shared;

/// <summary>A dot for each page; that of the page in view looks chosen.</summary>
public sealed class ScrollBarVisual : Component
{
    [Setting("Left out, all panels below it.")] Widget[] _images = [];

    public void ChooseTab(int index)
    {
        if (_images.Length == 0) _images = [.. Transform.Children.Select(child => child.Object.Get<Widget>()).OfType<Widget>()];
        for (int i = 0; i < _images.Length; i++) _images[i].Chosen = i == index;
    }
}
