/*
 * Answers every question about targets with the player, so the lists hold one entry and the index
 * given for the size makes no difference.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>The player alone.</summary>
public sealed class CampaignTarget(PlayerTransform player) : IModeTarget
{
    /// <summary>
    /// Refilled and handed out again at each call, which spares an allocation; a list that a caller
    /// keeps changes later.
    /// </summary>
    readonly Transform[] _allTargetTrans = new Transform[1];
    readonly Vector3[] _allTargetPos = new Vector3[1];

    public Vector3 GetMainTargetPosition() => player.GetPosition;

    public Transform? GetMainTargetTransform() => player.Value;

    public bool HaveMultipleTarget() => false;

    public IReadOnlyList<Transform> GetAllTargetTransforms()
    {
        _allTargetTrans[0] = player.Value;
        return _allTargetTrans;
    }

    public IReadOnlyList<Vector3> GetAllTargetPosition()
    {
        _allTargetPos[0] = player.GetPosition;
        return _allTargetPos;
    }

    public float GetTargetHalfSize(int index) => GameServices.HalfPlayerSize;
}
