namespace Drellix.Rascal.Orders;

/// <summary>An event of an order. Its text is such as "A.Pay+3": the player pays on device A, and the next event comes 3 frames later.</summary>
/// <param name="Place">Device A or B, or the server.</param>
/// <param name="Pause">Frames until the next event; 0 until all is quiet.</param>
sealed record Step(char Place, AnEvent Event, int Pause)
{
    public const char Server = 'S';

    public const string Places = "ABS";

    public static AnEvent[] Events { get; } = [.. Heirs.Find<AnEvent>()];

    /// <summary>None for what makes no sense.</summary>
    public static Step? Read(string text)
    {
        string[] parts = [.. text.Split('.', '+'), "0"];
        if (parts is not [[var place], var name, var pause, ..] || !Places.Contains(place) || !int.TryParse(pause, out int frames)) return null;
        return Array.Find(Events, each => each.GetType().Name == name) is { } happening ? new Step(place, happening, frames) : null;
    }

    public override string ToString() => $"{Place}.{Event.GetType().Name}{(Pause > 0 ? $"+{Pause}" : "")}";
}
