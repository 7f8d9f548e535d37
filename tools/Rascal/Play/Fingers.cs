namespace Drellix.Rascal.Play;

/// <summary>What the player touches.</summary>
sealed class Fingers(World world)
{
    /// <summary>One of them is about to go down, or up again, at a place of the screen.</summary>
    public event Action<Vector2, int>? Pressing, Releasing;

    /// <summary>Buttons that a tap in their middle would reach, in the order in which they lie in the scene.</summary>
    public Button[] FindButtons() => Find<Button>();

    /// <inheritdoc cref="FindButtons"/>
    public T[] Find<T>() where T : Widget
    {
        world.UI.Update();
        return [.. world.Scenes.FindAll<T>().Where(IsReachable)];
    }

    public static Vector2 MiddleOf(Widget control) => UITree.ToScreen(control.Rect.Centre);

    /// <summary>Its name with that of what it stands in: names alone repeat.</summary>
    public static string NameOf(Widget control) => string.Join('/', control.Object.Path.Split('/').TakeLast(3));

    /// <summary>The same for all that stand in one list.</summary>
    public static string KindOf(Button button) => string.Concat(button.Object.Path.Where(static letter => !char.IsDigit(letter)));

    public void Press(Vector2 place, int finger = 0)
    {
        Pressing?.Invoke(place, finger);
        world.Input.PressPointer(place, finger);
    }

    public void Release(Vector2 place, int finger = 0)
    {
        Releasing?.Invoke(place, finger);
        world.Input.ReleasePointer(place, finger);
    }

    public void Tap(Vector2 place)
    {
        Press(place);
        Release(place);
    }

    public void Tap(Widget control) => Tap(MiddleOf(control));

    public void Type(string text)
    {
        foreach (char letter in text) world.Input.Type(letter);
    }

    public void Tap(Key key)
    {
        world.Input.PressKey(key);
        world.Input.ReleaseKey(key);
    }

    bool IsReachable(Widget control) =>
        UIRect.ScreenArea.Contains(control.Rect.Centre) && world.UI.TopAt(control.Rect.Centre) is { } top && IsWithin(top, control.Transform);

    static bool IsWithin(Transform node, Transform above)
    {
        for (var each = node; each is not null; each = each.Parent)
            if (each == above) return true;
        return false;
    }
}
