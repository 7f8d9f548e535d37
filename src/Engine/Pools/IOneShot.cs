namespace Drellix.Engine.Pools;

/// <summary>An effect that ends by itself, on the top object of its template. Taken as an effect, it returns to its pool when it is over.</summary>
public interface IOneShot
{
    /// <summary>Nothing of it is left to see. One that loops ends only after it was stopped.</summary>
    bool IsOver { get; }
}
