namespace Drellix.Engine.Pools;

/// <summary>An effect that ends by itself, on the top object of its template. Taken as an effect, it returns to its pool when it is over.</summary>
public interface IOneShot
{
    /// <summary>Nothing of it is left to see. Never true for one that loops.</summary>
    bool IsOver { get; }
}
