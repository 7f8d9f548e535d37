namespace Drellix.Engine.Rendering.Models;

/// <summary>What of a model is worth building, by how it is looked at.</summary>
public enum MeshDetail
{
    /// <summary>Stands on the map for good: nobody sees its underside or its narrow bevels.</summary>
    Standing,
    /// <summary>Moves on the field and may fall over.</summary>
    Free,
    /// <summary>One of a crowd: plain solids with few sides.</summary>
    Coarse,
    /// <summary>One in a throng: only the few parts that make its shape.</summary>
    Bulk,
    /// <summary>Seen from near.</summary>
    Near,
}
