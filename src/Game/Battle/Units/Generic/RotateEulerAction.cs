/*
 * Turns a part by moving three angles separately towards a target, and ends when they match it.
 * The angles are kept in _euler and written to the part, not read back from it.
 * RotateEulerOnAxisAction changes only the target, through TargetEuler.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Turns a part from one heading to another.</summary>
public class RotateEulerAction : ANormalAction
{
    [Setting] Transform _rotateBody;
    [Setting("Degrees.")] protected Vector3 _fromEuler;
    [Setting("Degrees.")] Vector3 _targetEuler;
    [Setting("Degrees in a physics step.")] float _rotateSpeed = 3;
    [Setting] Calls _onStartRotateEvent = new();

    Vector3 _euler;

    protected virtual Vector3 TargetEuler => _targetEuler;

    public override void Execute()
    {
        base.Execute();
        _euler = _fromEuler;
        _onStartRotateEvent.Run();
    }

    protected override void Step()
    {
        var target = TargetEuler;
        _euler.X = Vectors.Toward(_euler.X, target.X, _rotateSpeed);
        _euler.Y = Vectors.Toward(_euler.Y, target.Y, _rotateSpeed);
        _euler.Z = Vectors.Toward(_euler.Z, target.Z, _rotateSpeed);
        _rotateBody.LocalEuler = _euler;
        if (Vectors.AreEqual(_euler, target)) End();
    }
}

/// <summary>
/// The numbers serve as indexes into a Vector3, so they must keep these values.
/// </summary>
public enum RotationAxis { X = 0, Y = 1, Z = 2 }

public sealed class RotateEulerOnAxisAction : RotateEulerAction
{
    [Setting("Degrees.")] float _targetValue;
    [Setting] RotationAxis _axis = RotationAxis.Z;

    protected override Vector3 TargetEuler
    {
        get
        {
            // Two axes start at their target, so only the chosen one turns: from (0, 90, 0), 45 on
            // Z gives (0, 90, 45).
            var target = _fromEuler;
            target[(int)_axis] = _targetValue;
            return target;
        }
    }
}
