namespace Drellix.Game.UI.Shared;

/// <summary>As high as all that is shown in it.</summary>
public sealed class PreferSizeImage : Component
{
    [Setting] float _marginBot;
    [Setting] float _marginTop;
    [Setting] float _spacing;

    public void Resize()
    {
        StopRoutines();
        StartRoutine(TakeHeight());
    }

    IEnumerator<Wait> TakeHeight()
    {
        // Rows that were just filled have their heights at the end of the frame.
        yield return Wait.EndOfFrame;
        var shown = Transform.Children.OfType<UIRect>().Where(child => child.Object.IsActive).ToList();
        ((UIRect)Transform).Height = shown.Sum(child => child.Height) + _marginBot + _marginTop + _spacing * (shown.Count - 1);
    }
}
