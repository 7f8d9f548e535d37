/*
 * Runs an endless routine of pauses and short bursts of shots, and interrupts it to walk the
 * shooter to a new place. OnEnabled puts shooter and target where the present look of the barracks
 * wants them and starts Shoot. A successful rise in rank starts MoveOn, which stops that routine,
 * walks, and starts a new one; _shooting holds the one to stop.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>Somebody from the barracks who never tires of the shooting range. When the barracks grow, the range moves.</summary>
public sealed class ShootingTroopDirector : Component
{
    /// <summary>Seconds.</summary>
    const float ShortestRest = 0.7f, LongestRest = 2.6f, BetweenShots = 0.16f, TurnTime = 0.2f, FlashTime = 0.07f;

    const int MostShots = 3;

    /// <summary>Degrees by which a target that was hit tips over.</summary>
    const float Tip = 24;

    [Setting("Who shoots.")] Transform _movingTransform;
    [Setting("Where they stand, by the look of the barracks.")] Vector3[] _standPositions = [];
    [Setting] Transform _target;
    [Setting("Where the target stands, by the look of the barracks.")] Vector3[] _hitPositions = [];
    [Setting("Shown for a moment with each shot.")] SceneObject _flash;
    [Setting("World units a second.")] float _moveSpeed = 1.2f;

    [Inject] readonly BasementRecordManager _basementRecordManager;

    Vector3 _restEuler;
    Routine? _shooting;

    int Look => _basementRecordManager.GetRankModel3D(FacilityType.Barrack, _basementRecordManager.GetRankFacility(FacilityType.Barrack));

    protected override void OnCreated()
    {
        _restEuler = _movingTransform.LocalEuler;
        Listen<CompleteUpRankFacility>(signal =>
        {
            // While this is off the signal can be passed over, since OnEnabled reads the look
            // again and places everything by it.
            if (signal is { type: FacilityType.Barrack, isSuccess: true } && IsOn) StartRoutine(MoveOn());
        });
    }

    protected override void OnEnabled()
    {
        _movingTransform.LocalPosition = At(_standPositions);
        _movingTransform.LocalEuler = _restEuler;
        _target.LocalPosition = At(_hitPositions);
        _flash.Hide();
        _shooting = StartRoutine(Shoot());
    }

    IEnumerator<Wait> Shoot()
    {
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(ShortestRest, LongestRest, Random.Shared.NextSingle()));
            // Next(3) gives 0 to 2, so a burst has one to three shots.
            for (int left = Random.Shared.Next(MostShots) + 1; left > 0; left--)
            {
                _flash.Show();
                _target.PunchTurn(new Vector3(-Tip, 0, 0), BetweenShots * 2, vibrato: 2);
                yield return Wait.Seconds(FlashTime);
                _flash.Hide();
                yield return Wait.Seconds(BetweenShots);
            }
        }
    }

    IEnumerator<Wait> MoveOn()
    {
        _shooting?.Stop();
        // The routine may have been stopped between showing and hiding the flash, which would then
        // stay lit during the walk.
        _flash.Hide();
        _target.LocalPosition = At(_hitPositions);
        var to = At(_standPositions);
        var way = to - _movingTransform.LocalPosition;
        // Two looks may share a place; then there is no heading to turn to and shooting simply
        // resumes.
        if (way.HasDirection())
        {
            // Heading about the vertical axis, with 0 along +Z: a way of (1, 0, 0) gives 90
            // degrees. A way of 3 units then takes 3 / 1.2 = 2.5 seconds.
            float turn = MathF.Atan2(way.X, way.Z) * (180 / MathF.PI);
            yield return Wait.For(_movingTransform.TurnTo(new Vector3(0, turn, 0), TurnTime));
            yield return Wait.For(_movingTransform.MoveLocalTo(to, way.Length() / _moveSpeed).WithEase(Ease.Linear));
            yield return Wait.For(_movingTransform.TurnTo(_restEuler, TurnTime));
        }
        _shooting = StartRoutine(Shoot());
    }

    /// <summary>
    /// Looks beyond the list use its last place: look 4 with three places gives index 2. The list
    /// must not be empty.
    /// </summary>
    Vector3 At(Vector3[] places) => places[Math.Min(Look, places.Length - 1)];
}
