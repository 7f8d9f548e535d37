/*
 * Starts tweens that move, turn, scale, jump, punch or shake a transform. A call pairs the
 * transform with one of the static properties and hands both to the Tweens of the world its object
 * is in, which runs them from then on. The TweenRun that comes back takes further settings, such
 * as clock, ease or delay. Variants for a single axis start the tween for the whole vector and
 * then narrow it with Only.
 */
namespace Drellix.Engine.Tweens;

/// <summary>
/// The numeric values matter: Only stores them as the index of the side, X as 0 to Z as 2.
/// </summary>
public enum Axis { X, Y, Z }

/// <summary>Tweens of places, angles and sizes. Turns and hits work on local values, as their names don't say "World".</summary>
public static class TransformTweens
{
    /// <summary>
    /// World position, used by MoveTo and JumpTo; punches and shakes of the position use the local
    /// one below, so they stay relative to a parent that moves meanwhile.
    /// </summary>
    static readonly TweenProperty<Transform, Vector3> _position = new(at => at.Position, (at, value) => at.Position = value);
    static readonly TweenProperty<Transform, Vector3> _localPosition = new(at => at.LocalPosition, (at, value) => at.LocalPosition = value);
    /// <summary>
    /// Angles as three plain numbers, so a way from 0 to 360 passes through a whole turn; as a
    /// quaternion both ends would be the same rotation.
    /// </summary>
    static readonly TweenProperty<Transform, Vector3> _localEuler = new(at => at.LocalEuler, (at, value) => at.LocalEuler = value);
    static readonly TweenProperty<Transform, Vector3> _scale = new(at => at.LocalScale, (at, value) => at.LocalScale = value);
    static readonly TweenProperty<Transform, Quaternion> _rotation = new(at => at.Rotation, (at, value) => at.Rotation = value);
    /// <summary>
    /// As a quaternion this takes the shortest way, so TurnTo uses it while SpinTo and PunchTurn
    /// use the angles.
    /// </summary>
    static readonly TweenProperty<Transform, Quaternion> _localRotation = new(at => at.LocalRotation, (at, value) => at.LocalRotation = value);

    public static TweenRun MoveTo(this Transform transform, Vector3 to, float seconds) => All(transform).To(transform, _position, to, seconds);

    /// <summary>
    /// The number fills all three sides, so the one that Only picks has it whichever it is: axis Y
    /// and 3 give (3, 3, 3) with side 1 chosen.
    /// </summary>
    public static TweenRun MoveTo(this Transform transform, Axis axis, float to, float seconds) =>
        transform.MoveTo(new Vector3(to), seconds).Only(axis);

    public static TweenRun MoveLocalTo(this Transform transform, Vector3 to, float seconds) =>
        All(transform).To(transform, _localPosition, to, seconds);

    public static TweenRun MoveLocalTo(this Transform transform, Axis axis, float to, float seconds) =>
        transform.MoveLocalTo(new Vector3(to), seconds).Only(axis);

    /// <summary>To local angles in degrees, the shortest way.</summary>
    public static TweenRun TurnTo(this Transform transform, Vector3 euler, float seconds) =>
        All(transform).To(transform, _localRotation, Rotations.FromEuler(euler), seconds);

    /// <summary>To a rotation in the world, the shortest way.</summary>
    public static TweenRun TurnWorldTo(this Transform transform, Quaternion rotation, float seconds) =>
        All(transform).To(transform, _rotation, rotation, seconds);

    /// <summary>Through all the local angles between, also beyond 360.</summary>
    public static TweenRun SpinTo(this Transform transform, Vector3 euler, float seconds) => All(transform).To(transform, _localEuler, euler, seconds);

    /// <summary>Adds to the local angles.</summary>
    public static TweenRun SpinBy(this Transform transform, Vector3 euler, float seconds) => transform.SpinTo(euler, seconds).Relative();

    public static TweenRun ScaleTo(this Transform transform, Vector3 to, float seconds) => All(transform).To(transform, _scale, to, seconds);

    /// <summary>
    /// Scales all sides alike; the overload with an axis changes one of them.
    /// </summary>
    public static TweenRun ScaleTo(this Transform transform, float to, float seconds) => transform.ScaleTo(new Vector3(to), seconds);

    public static TweenRun ScaleTo(this Transform transform, Axis axis, float to, float seconds) =>
        transform.ScaleTo(new Vector3(to), seconds).Only(axis);

    /// <summary>In arcs that rise along y unless another height is given.</summary>
    public static TweenRun JumpTo(this Transform transform, Vector3 to, float power, int count, float seconds, Vector3? up = null) =>
        All(transform).Jump(transform, _position, to, (up ?? Vector3.UnitY) * power, count, seconds);

    public static TweenRun PunchPosition(this Transform transform, Vector3 amount, float seconds, float vibrato = 10) =>
        All(transform).Punch(transform, _localPosition, amount, seconds, vibrato);

    /// <summary>
    /// Works on the angles as numbers, so the amount is in degrees for each local axis.
    /// </summary>
    public static TweenRun PunchTurn(this Transform transform, Vector3 euler, float seconds, float vibrato = 10) =>
        All(transform).Punch(transform, _localEuler, euler, seconds, vibrato);

    /// <summary>
    /// Elasticity scales the swings to the other side: at 1 they are damped only by time, at 0 the
    /// scale does not go past its start in that direction.
    /// </summary>
    public static TweenRun PunchScale(this Transform transform, Vector3 amount, float seconds, float vibrato = 10, float elasticity = 1) =>
        All(transform).Punch(transform, _scale, amount, seconds, vibrato, elasticity);

    public static TweenRun ShakePosition(this Transform transform, float seconds, Vector3 strength) =>
        All(transform).Shake(transform, _localPosition, seconds, strength);

    public static void KillTweens(this Transform transform, bool complete = false) => All(transform).KillAll(transform, complete);

    /// <summary>
    /// Tweens belong to a world, so the transform must have an object that is in one.
    /// </summary>
    static Tweens All(Transform transform) => transform.Object.World.Tweens;

    /// <summary>
    /// Also narrows the canvas tweens. Call it straight after the start: State is null once a run
    /// has ended, and this does not check for that as the settings of TweenRun do.
    /// </summary>
    internal static TweenRun Only(this TweenRun run, Axis axis)
    {
        run.State!.Axis = (int)axis;
        return run;
    }
}
