namespace Drellix.Game.App.Screens.Canvases;

/// <summary>Marks the part of a screen that the ground of its popups leaves sharp, such as the amounts to which rewards fly.</summary>
public sealed class StaysSharp : Component
{
    Transform? _home;
    int _place;

    /// <summary>Moves it out of its screen, where it takes no taps.</summary>
    public void MoveTo(Transform parent)
    {
        if (_home is not null) return;
        _home = Transform.Parent;
        _place = Transform.SiblingIndex;
        Transform.SetParent(parent, keepWorld: false);
        ((UIRect)Transform).Hits = false;
    }

    public void MoveBack()
    {
        if (_home is null) return;
        Transform.SetParent(_home, keepWorld: false);
        Transform.SiblingIndex = _place;
        ((UIRect)Transform).Hits = null;
        _home = null;
    }
}
