namespace Drellix.Rascal.Play;

/// <summary>What the player touches.</summary>
sealed class Fingers(World world)
{
    /// <summary>Buttons that a tap in their middle would reach, in the order in which they lie in the scene.</summary>
    public Button[] FindButtons()
    {
        world.UI.Update();
        return [.. world.Scenes.FindAll<Button>().Where(IsReachable)];
    }

    public static Vector2 MiddleOf(Button button) => UITree.ToScreen(button.Rect.Centre);

    /// <summary>Its name with that of what it stands in: names alone repeat.</summary>
    public static string NameOf(Button button) => string.Join('/', button.Object.Path.Split('/').TakeLast(3));

    /// <summary>The same for all that stand in one list.</summary>
    public static string KindOf(Button button) => string.Concat(button.Object.Path.Where(static letter => !char.IsDigit(letter)));

    public void Press(Vector2 place, int finger = 0) => world.Input.PressPointer(place, finger);

    public void Release(Vector2 place, int finger = 0) => world.Input.ReleasePointer(place, finger);

    public void Tap(Vector2 place, int finger = 0)
    {
        Press(place, finger);
        Release(place, finger);
    }

    public void Tap(Button button) => Tap(MiddleOf(button));

    public void Tap(Key key)
    {
        world.Input.PressKey(key);
        world.Input.ReleaseKey(key);
    }

    bool IsReachable(Button button) =>
        UIRect.ScreenArea.Contains(button.Rect.Centre) && world.UI.TopAt(button.Rect.Centre) is { } top && IsWithin(top, button.Transform);

    static bool IsWithin(Transform node, Transform above)
    {
        for (var each = node; each is not null; each = each.Parent)
            if (each == above) return true;
        return false;
    }
}
