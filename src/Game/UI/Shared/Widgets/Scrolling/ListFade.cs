namespace Drellix.Game.UI.Shared;

/// <summary>Darkens an end of the list that stands before it, for as long as there is more beyond it.</summary>
public sealed class ListFade : Component
{
    [Setting("At the head, not at the foot.")] bool _isHead;

    Scroll? _list;

    protected override void OnStarted() =>
        _list = Transform.Parent?.Children.TakeWhile(child => child != Transform).Select(static child => child.Object.Get<Scroll>()).LastOrDefault(
            static list => list is not null);

    protected override void OnLate()
    {
        if (_list is null || Transform is not UIRect place) return;
        place.Alpha = Math.Clamp((_isHead ? _list.Offset.Y : _list.Range.Y - _list.Offset.Y) / place.Height, 0, 1);
    }
}
