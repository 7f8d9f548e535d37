namespace Drellix.Game.DevTools.Panels;

/// <summary>The page that leads to all other tools, and shows the end of the log. Open it with ./play --scene DevTools.</summary>
public sealed class DeveloperPage : Component
{
    const int ShownLines = 5;

    [Setting] Label _log;
    [Setting("Lead to the scene that their text names.")] Button[] _scenes = [];

    int _lines = -1;

    protected override void OnStarted()
    {
        // A game for players keeps no more than its troubles; the tools answer through the log.
        World.Log.IsOn = true;
        foreach (var button in _scenes) button.OnClick.Add(() => World.Scenes.Load(button.Text));
    }

    protected override void OnFrame()
    {
        var lines = World.Log.Lines;
        if (lines.Count == _lines) return;
        _lines = lines.Count;
        _log.Text = string.Join('\n', lines.TakeLast(ShownLines).Select(line => line.Text.Split('\n')[0]));
    }
}
