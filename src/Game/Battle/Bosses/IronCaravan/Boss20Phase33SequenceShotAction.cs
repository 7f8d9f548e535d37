/*
 * Runs two routines side by side: Bomb drops a pair of columns again and again, and Work has one
 * of the middle guns charge and fire three times. Both cannons share _column, which the left one
 * counts from the front of _canonTargets and the right one from the back. Step keeps the cannons
 * turning to these columns and the guns to the squad. Work has an end; Bomb has none of its own.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Two cannons bomb column after column from both sides, while one of two guns takes aim and fires, three times.</summary>
public sealed class Boss20Phase33SequenceShotAction : ARoutineAction, IChecked
{
    const string Sound = "tank_firing";
    const int Charges = 3;

    /// <summary>Seconds.</summary>
    const float Rest = 1.5f, Charge = 1;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 100;

    [Setting] WagonCanon _leftCanon, _rightCanon;
    [Setting("The columns; the right cannon begins with the last one.", Required = true)] Transform[] _canonTargets = [];
    [Setting("Bombs of a column.")] int _canonPerShot = 4;
    [Setting("World units between them.")] float _horizontalDistance = 5.5f;
    [Setting("Seconds from one column to the next.")] float _canonShotInterval = 1;
    [Setting] WagonSMG _middleGunLeft, _middleGunRight;
    [Setting("Seen while a gun takes aim.")] SceneObject? _leftGunChargingEffect, _rightGunChargingEffect;

    int _column;

    Transform LeftTarget => _canonTargets[_column];

    Transform RightTarget => _canonTargets[^(_column + 1)];

    public IEnumerable<string> Check()
    {
        // With a single column NextColumn would divide by zero, since it takes the remainder by
        // the length less one.
        if (_canonTargets.Length < 2) yield return $"canonTargets has {_canonTargets.Length}; the cannons need a column each.";
    }

    public override void Execute()
    {
        _column = 0;
        base.Execute();
        StartRoutine(Bomb());
    }

    protected override IEnumerator<Wait> Work()
    {
        for (int i = 0; i < Charges; i++)
        {
            yield return Wait.StepSeconds(Rest);
            bool isLeft = World.Random.Range(0, 2) == 0;
            var effect = isLeft ? _leftGunChargingEffect : _rightGunChargingEffect;
            effect?.Show();
            yield return Wait.StepSeconds(Charge);
            effect?.Hide();
            if (isLeft) _middleGunLeft.Shot(WagonSMG.CIRCLE_BULLET_GUN);
            else _middleGunRight.Shot(WagonSMG.LINEAR_ONE_SHOT_GUN);
        }
    }

    protected override void Step()
    {
        _leftCanon.RotateTo(LeftTarget, TurnSpeed);
        _rightCanon.RotateTo(RightTarget, TurnSpeed);
        _middleGunLeft.FollowSquad();
        _middleGunRight.FollowSquad();
        base.Step();
    }

    protected override void OnStopped()
    {
        // A stop may fall between Show and Hide, and the side drawn is known only in Work, so both
        // are hidden.
        _leftGunChargingEffect?.Hide();
        _rightGunChargingEffect?.Hide();
    }

    /// <summary>The one in the middle stays free: both would bomb it.</summary>
    int NextColumn()
    {
        // With five columns the left cannon takes 0, 1, 3 and then 0 again, while the right one
        // takes 4, 3, 1: 2 * 2 == 4 skips the middle, and 4 % 4 leads back to the start.
        int next = _column + 1;
        if (next * 2 == _canonTargets.Length - 1) next++;
        return next % (_canonTargets.Length - 1);
    }

    IEnumerator<Wait> Bomb()
    {
        yield return Wait.StepSeconds(Rest);
        while (true)
        {
            AudioManager.Play2DSfx(Sound);
            _leftCanon.ShotHorizontal(LeftTarget, _canonPerShot, _horizontalDistance);
            _rightCanon.ShotHorizontal(RightTarget, _canonPerShot, _horizontalDistance);
            // Moves on right after the shots, so that Step has the whole interval to turn the
            // cannons to the next column.
            _column = NextColumn();
            yield return Wait.StepSeconds(_canonShotInterval);
        }
    }
}
