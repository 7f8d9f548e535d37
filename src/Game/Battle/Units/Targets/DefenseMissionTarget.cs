/*
 * Offers the defended factory and the player as two targets, in the order that EnemyTargetIndex
 * sets. Units switch between them by index, while the main target's getters go straight to the
 * factory.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>The factory that is defended, and the player.</summary>
public sealed class DefenseMissionTarget : Component, IModeTarget
{
    [Setting] Transform _defenseFactory;
    [Setting("Half the factory's size, in world units.")] float _targetSize = 8;
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>
    /// The length must cover both constants of EnemyTargetIndex. The array is shared by all callers
    /// and refilled at each call.
    /// </summary>
    readonly Transform[] _allTrans = new Transform[2];
    readonly Vector3[] _allPos = new Vector3[2];

    public Vector3 GetMainTargetPosition() => _defenseFactory.Position;

    public Transform GetMainTargetTransform() => _defenseFactory;

    public bool HaveMultipleTarget() => true;

    public IReadOnlyList<Transform> GetAllTargetTransforms()
    {
        _allTrans[EnemyTargetIndex.MainTargetIndex] = _defenseFactory;
        _allTrans[EnemyTargetIndex.PlayerIndex] = _playerTransform.Value;
        return _allTrans;
    }

    public IReadOnlyList<Vector3> GetAllTargetPosition()
    {
        _allPos[EnemyTargetIndex.MainTargetIndex] = _defenseFactory.Position;
        _allPos[EnemyTargetIndex.PlayerIndex] = _playerTransform.GetPosition;
        return _allPos;
    }

    /// <summary>
    /// Any index other than PlayerIndex gets the factory's half size.
    /// </summary>
    public float GetTargetHalfSize(int index) => index == EnemyTargetIndex.PlayerIndex ? GameServices.HalfPlayerSize : _targetSize;
}
