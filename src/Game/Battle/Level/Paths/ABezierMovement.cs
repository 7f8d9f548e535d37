/*
 * StartMove puts the object at the start of the curve and raises IsMoving; from then on OnStep
 * carries it forward in each physics step until the length of the curve is used up. The way is
 * counted in world units and turned into a share of the curve by ShareAt. Subclasses add what is
 * seen and heard through OnInit, OnUpdateMove and OnEndMove.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Carries its object along a curve each time it is told to.</summary>
public abstract class ABezierMovement : Component
{
    [Setting] protected PathCurve _path;
    [Setting("World units a second.")] protected float _speed = 5;

    float _way;
    Vector3 _dir;

    public bool IsMoving { get; private set; }

    public float Speed => _speed;

    public Quaternion MoveRotation => _dir.HasDirection() ? Rotations.Look(_dir, -Vector3.UnitZ) : Quaternion.Identity;

    /// <summary>From the start of the curve.</summary>
    public void StartMove()
    {
        _way = 0;
        _dir = _path.At(0.01f) - _path.At(0);
        IsMoving = true;
        Transform.Place(_path.At(0), MoveRotation);
        OnInit();
    }

    public void EndMove()
    {
        if (!IsMoving) return;
        IsMoving = false;
        OnEndMove();
    }

    protected override void OnStep()
    {
        if (!IsMoving) return;
        // Tested before the advance: the step that reaches the end still places the object and
        // calls OnUpdateMove, and the move ends one step later.
        if (_way >= _path.Length)
        {
            EndMove();
            return;
        }
        _way += _speed * GameTime.StepLength;
        var place = _path.At(_path.ShareAt(_way));
        _dir = place - Transform.Position;
        Transform.Place(place, MoveRotation);
        OnUpdateMove();
    }

    protected abstract void OnInit();

    protected abstract void OnEndMove();

    protected virtual void OnUpdateMove()
    {
    }
}
