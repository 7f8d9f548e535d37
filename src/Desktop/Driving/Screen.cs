using Drellix.Engine.UI.Widgets;

namespace Drellix.Desktop.Driving;

/// <summary>Finds what a player sees, by the name of a node or by its text.</summary>
sealed class Screen(World world)
{
    /// <summary>What is fainter leaves no trace in the window.</summary>
    const float Faintest = 1 / 255f;

    public bool Shows(string name) => Find(name) is not null || world.Scenes.Find(name) is not null;

    /// <summary>Null when a tap on the node would reach it; else the reason.</summary>
    /// <param name="place">Where to tap, from the lower left.</param>
    public string? WhyNotTap(string name, out Vector2 place)
    {
        place = default;
        if (!world.Input.IsPageSeen) return "the screen is changing.";
        if (Find(name) is not { } node) return "nothing of this name or text is shown.";
        place = UITree.ToScreen(node.Centre);
        if (place.X < 0 || place.Y < 0 || place.X > UIRect.Screen.X || place.Y > UIRect.Screen.Y) return "it lies outside the screen.";
        var top = world.UI.TopAt(node.Centre);
        if (top is null) return "it takes no taps.";
        return IsWithin(node, top) || IsWithin(top, node) ? null : $"\"{top.Object.Path}\" lies on top of it.";
    }

    /// <summary>Null when the node or something in it says just this; else the reason.</summary>
    public string? WhyNotSaid(string name, string text)
    {
        if (Find(name) is not { } node) return "nothing of this name is shown.";
        var texts = node.Object.GetAllBelow<TextWidget>().Select(static widget => widget.Text).Where(static each => each.Length > 0).ToArray();
        if (texts.Contains(text)) return null;
        return texts.Length == 0 ? "it has no text." : $"it says \"{string.Join("\", \"", texts)}\".";
    }

    UIRect? Find(string name)
    {
        UIRect? byText = null;
        foreach (var rect in world.Scenes.FindAll<Widget>().Select(static widget => widget.Rect).Where(IsSeen))
        {
            for (Transform? at = rect; at is UIRect; at = at.Parent)
                if (at.Object.Name == name) return (UIRect)at;
            if (rect.Widget is TextWidget widget && widget.Text.Equals(name, StringComparison.OrdinalIgnoreCase)) byText ??= rect;
        }
        return byText;
    }

    public static bool IsSeen(UIRect rect)
    {
        for (Transform? at = rect; at is not null; at = at.Parent)
            if (at is UIRect { IsShown: false } or UIRect { Alpha: < Faintest }) return false;
        return true;
    }

    static bool IsWithin(Transform node, Transform around)
    {
        for (Transform? at = node; at is not null; at = at.Parent)
            if (at == around) return true;
        return false;
    }
}
