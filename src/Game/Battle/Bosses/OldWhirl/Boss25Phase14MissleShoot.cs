/*
 * Fires waves of missiles along parallel rows, with neighbouring rows running opposite ways. For
 * each wave Strike lays the marks, waits, hides them and fires its volleys. StartsRight decides
 * the direction of a row, and both End and Fire use it, so that marks and missiles agree. Check
 * reports arrays that are too short for the rows and waves, because Strike reads them by index.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// After its decoys, rows are marked across the arena; then missiles run along them, from one side and from the other in turn. Each wave
/// has its rows elsewhere.
/// </summary>
public sealed class Boss25Phase14MissleShoot : ADecoyAction, IChecked
{
    /// <summary>Engine angles to the left and to the right.</summary>
    const float ToLeft = 90, ToRight = 270;

    [Setting("Template of the missiles.", Required = true)] SceneObject _missile;
    [Setting("Marks, one for each row.")] GroundLane[] _targets = [];
    [Setting("World units from the root down to the first row, for each wave.")] float[] _startDistance = [];
    [Setting("The first row of each wave begins on the right.")] bool[] _missileStartFromRightSide = [];
    [Setting("The rows lie below it.", Required = true)] Transform _root;
    [Setting("Rows of a wave.")] int _row = 5;
    [Setting("World units from one row to the next.")] float _rowDistance = 1;
    [Setting("World units of a row to each side.")] float _halfRowLenght = 20;
    [Setting("Seconds from the marks to the missiles.")] float _shotTimeAfter = 1;
    [Setting("Volleys of a wave.")] float _missileNumer = 5;
    [Setting("Seconds between two volleys.")] float _delayBetweenFireMissle = 0.5f;
    [Setting("Seconds after a wave.")] float _waitEndWaveTime = 2;
    [Setting] int _totalWave = 4;
    [Setting("With each volley.")] Calls _onFireMissileEvent = new();

    public IEnumerable<string> Check()
    {
        if (_targets.Length < _row) yield return $"targets has {_targets.Length} marks for {_row} rows.";
        if (_startDistance.Length < _totalWave) yield return $"startDistance has {_startDistance.Length} numbers for {_totalWave} waves.";
        if (_missileStartFromRightSide.Length < _totalWave)
            yield return $"missileStartFromRightSide has {_missileStartFromRightSide.Length} entries for {_totalWave} waves.";
    }

    protected override IEnumerator<Wait> Strike()
    {
        // By default a wave takes 1 second of marks, 2 for the four pauses between five volleys
        // and 2 of rest. The last wave has no rest, so four waves take 18 seconds after the
        // decoys.
        for (int wave = 0; wave < _totalWave; wave++)
        {
            for (int row = 0; row < _row; row++) _targets[row].Lay(End(wave, row, isStart: true), End(wave, row, isStart: false));
            yield return Wait.StepSeconds(_shotTimeAfter);
            HideMarks();
            // The count is a float compared with a whole number, so a fraction adds a volley: 4.5
            // gives five.
            for (int volley = 0; volley < _missileNumer; volley++)
            {
                if (volley > 0) yield return Wait.StepSeconds(_delayBetweenFireMissle);
                Fire(wave);
            }
            if (wave < _totalWave - 1) yield return Wait.StepSeconds(_waitEndWaveTime);
        }
    }

    protected override void OnStopped()
    {
        // Shows the racks again, as the base does; the marks come on top, since a stop may fall
        // within their time.
        base.OnStopped();
        HideMarks();
    }

    /// <summary>
    /// With the entry true, rows 0, 2 and 4 start on the right and rows 1 and 3 on the left; with
    /// false it is the other way round.
    /// </summary>
    bool StartsRight(int wave, int row) => _missileStartFromRightSide[wave] == (row % 2 == 0);

    Vector2 End(int wave, int row, bool isStart)
    {
        // Comparing the two flags gives opposite ends for the two values of isStart. A row that
        // starts on the left has its start at -20 and its end at +20 by default.
        float side = StartsRight(wave, row) == isStart ? _halfRowLenght : -_halfRowLenght;
        // Rows go down from the root: with a start distance of 3 and rows 1 apart, row 2 lies 5
        // below it.
        return _root.Position.Flat() + new Vector2(side, -_startDistance[wave] - row * _rowDistance);
    }

    void Fire(int wave)
    {
        // Runs once for a volley, not for each missile. A missile that could not be spawned is
        // skipped, and the other rows still fire.
        _onFireMissileEvent.Run();
        for (int row = 0; row < _row; row++)
            if (PoolServices.SpawnBullet(_missile, End(wave, row, isStart: true).At(0)) is { } missile)
                VlyUtil.ShotBullet(missile, 1, StartsRight(wave, row) ? ToLeft : ToRight);
    }

    void HideMarks()
    {
        foreach (var mark in _targets) mark.Hide();
    }
}
