namespace Drellix.Engine.Scenes;

/// <summary>What the system tells the player while the game is minimised: one notice for each matter, once.</summary>
public sealed class Notices
{
    readonly Dictionary<string, (DateTime Time, string Title, string Text)> _planned = [];

    /// <summary>Shows a title and a text on the desktop. The host sets it where the system has a place for them.</summary>
    public Action<string, string>? Show { get; set; }

    /// <summary>Takes the place of what was planned for the same matter.</summary>
    /// <param name="time">UTC of the device. What is past already is not shown.</param>
    public void Plan(string matter, DateTime time, string title, string text) => _planned[matter] = (time, title, text);

    public void Cancel(string matter) => _planned.Remove(matter);

    public void CancelAll() => _planned.Clear();

    /// <summary>The player leaves: what he could see until now is no news.</summary>
    public void Begin(DateTime now) => TakeDue(now);

    /// <summary>The host calls it again and again while the game stands still.</summary>
    public void ShowDue(DateTime now)
    {
        foreach (var (_, title, text) in TakeDue(now)) Show?.Invoke(title, text);
    }

    (DateTime Time, string Title, string Text)[] TakeDue(DateTime now)
    {
        if (_planned.Count == 0) return [];
        var due = _planned.Where(each => each.Value.Time <= now).ToArray();
        foreach (var each in due) _planned.Remove(each.Key);
        return [.. due.Select(each => each.Value)];
    }
}
