/*
 * Shot starts the routine Walls, which turns the guns down for a second and then fires wall after
 * wall through FireRow. IsShotting holds from Shot until the last row or StopShot, so a caller can
 * poll it to learn when the walls are done. With the values set here that takes about 1 + 3 * (1 +
 * 5 * 0.15) = 6.25 seconds.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Walls of bullets that come down the arena, each with a gap in another place.</summary>
public sealed class Boss20Phase3LinearSpreadShot : Component
{
    /// <summary>Degrees of an engine shot that flies down.</summary>
    const float Down = 180;

    /// <summary>Places of a wall at which its gap may begin.</summary>
    const int FirstGap = 2, LastGap = 6;

    [Setting("What happens with each row of shots.")] Calls _onFireEvent = new();
    [Setting("Template of the bullets.", Required = true)] SceneObject _bullet;
    [Setting("Turn down before the first wall.")] Transform? _gun1Rig, _gun2Rig;
    [Setting("The middle of a wall.", Required = true)] Transform _barrel;
    [Setting("Walls.")] int _shotTimes = 3;
    [Setting("Rows of a wall.")] int _waveTimes = 5;
    [Setting("Seconds from one row to the next.")] float _waveInterval = 0.15f;
    [Setting("Seconds before each wall.")] float _shotInterval = 1;
    [Setting("World units from one bullet to the next.")] float _space = 1;
    [Setting("Places of a row.")] int _totalBullet = 12;
    [Setting("Places that stay free.")] int _emptySpace = 3;

    public bool IsShotting { get; private set; }

    public void Shot()
    {
        IsShotting = true;
        StartRoutine(Walls());
    }

    public void StopShot()
    {
        StopRoutines();
        // The stopped routine no longer reaches its last line, so the flag has to fall here.
        IsShotting = false;
    }

    IEnumerator<Wait> Walls()
    {
        for (float left = 1; left > 0; left -= GameTime.StepLength)
        {
            TurnDown(_gun1Rig);
            TurnDown(_gun2Rig);
            yield return Wait.Step;
        }
        for (int wall = 0; wall < _shotTimes; wall++)
        {
            yield return Wait.StepSeconds(_shotInterval);
            // Drawn once for a wall, so that all its rows leave the same lane open. The upper end
            // of Range is exclusive, hence the + 1: a gap of three begins at 2 to 6 and covers 8
            // at the furthest, which leaves bullets on both sides of it.
            int gap = World.Random.Range(FirstGap, LastGap + 1);
            for (int row = 0; row < _waveTimes; row++)
            {
                yield return Wait.StepSeconds(_waveInterval);
                FireRow(gap);
            }
        }
        IsShotting = false;
    }

    void FireRow(int gap)
    {
        _onFireEvent.Run();
        // Centres the row on the barrel: twelve places one unit apart reach from -5.5 to 5.5.
        var first = _barrel.Position - Vector3.UnitX * (_space * (_totalBullet - 1) / 2);
        for (int i = 0; i < _totalBullet; i++)
        {
            if (i >= gap && i < gap + _emptySpace) continue;
            PoolServices.SpawnBullet(_bullet, first + Vector3.UnitX * (_space * i))?.Shot(null, new VlyFlight { angle = Down });
        }
    }

    static void TurnDown(Transform? gun)
    {
        const float Speed = 150;
        if (gun is not null) Heading.TurnTo(gun, gun.Position - Vector3.UnitY, Speed);
    }
}
