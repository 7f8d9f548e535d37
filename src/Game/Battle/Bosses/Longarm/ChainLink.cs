/*
 * Poses one link by its neighbour towards the head, which ConnectLink sets and DisconnectLink
 * clears. Without a neighbour, as for the first link, the other posing methods do nothing. They
 * read the neighbour's present pose, so a chain has to be updated from the head on.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>One link of a chain. It hangs on its neighbour towards the head.</summary>
public sealed class ChainLink : Component
{
    [Setting("Where the next link hangs.", Required = true)] public Transform ConnectorPoint { get; private set; }

    ChainLink? _beforeSibling;

    public Vector3 Position => Transform.Position;

    public void ConnectLink(Vector3 position, Quaternion rotation, ChainLink? beforeSibling)
    {
        Transform.Place(position, rotation);
        _beforeSibling = beforeSibling;
    }

    public void DisconnectLink() => _beforeSibling = null;

    /// <summary>Straight behind its neighbour.</summary>
    public void SetBackwardRotation()
    {
        if (_beforeSibling is { } before) Hang(before.ConnectorPoint.Position, before.Transform.Forward, before);
    }

    /// <summary>
    /// Takes the given place instead of the neighbour's connector, so that a curve can decide where
    /// the link lies.
    /// </summary>
    public void SetTransitionPosition(Vector3 position, Vector3 lookPos)
    {
        if (_beforeSibling is { } before) Hang(position, lookPos - position, before);
    }

    /// <param name="direction">Where it looks.</param>
    public void Reposition(Vector3 direction)
    {
        if (_beforeSibling is { } before) Hang(before.ConnectorPoint.Position, direction, before);
    }

    /// <summary>
    /// Keeps the old rotation if the direction has no length. The neighbour's right side as second
    /// axis keeps the links crosswise.
    /// </summary>
    void Hang(Vector3 position, Vector3 forward, ChainLink before) =>
        Transform.Place(position, forward.HasDirection() ? Rotations.Look(forward, before.Transform.Right) : Transform.Rotation);
}
