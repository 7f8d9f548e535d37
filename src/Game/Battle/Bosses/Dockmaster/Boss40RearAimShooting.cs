/*
 * Fires volleys from the guns on the side that faces the squad. Execute picks the side and points
 * its guns before the base starts the volleys, and Step repeats this as the squad moves. Fire then
 * shoots from the guns of the selected side, along their present heading. Numbers of a volley come
 * from a table row if one is set, otherwise from the settings.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Guns of one side.</summary>
public sealed class IndexSideShooter
{
    /// <summary>
    /// Counted from 0; the same number picks a gun and its muzzle.
    /// </summary>
    [Setting("Their places in the list of guns.")] public int[] indexSideShooters = [];
}

/// <summary>Has guns on four sides. Those that face the squad turn to it and fire, with a lead towards where it comes from.</summary>
public sealed class Boss40RearAimShooting : AVolleyAction, IChecked
{
    const int Sides = 4;

    [Setting("Row in the tables of enemies and bosses with the numbers of a volley; 0 for those below.", RowOf = EnemyBlueprint.Tables)] int _partId;
    [Setting("Degrees in a physics step.")] float _rotationSpeed = 3;
    [Setting("Volleys.")] int _timesShoot = 2;
    [Setting("Seconds between two shots.")] float _delayBetween = 0.5f;
    [Setting("Shots of a volley.")] int _bulletPerShot = 4;
    [Setting("Seconds after a volley.")] float _restTime = 1;
    [Setting("It aims on the line from there to the squad.", Required = true)] Transform _startPoint;
    [Setting("Share of that line.")] float _middleRatio = 0.7f;
    [Setting("Template of the bullets.", Required = true)] SceneObject _bullet;
    [Setting("The guns. Each fires where it looks.", Required = true)] Transform[] _allGunsRotateRig = [];
    [Setting("The muzzles, in the order of the guns.", Required = true)] Transform[] _barrels = [];
    [Setting("The guns on each side: right, above, left and below.", Required = true)] IndexSideShooter[] _sideShootersIndex = [];
    [Setting("With each shot.")] Calls _onFire = new();
    [Inject] readonly EnemyBlueprint _enemies;
    [Inject] readonly PlayerTransform _playerTrans;

    int _selectedSide;

    protected override int Shots => _partId > 0 ? _enemies[_partId].NoShots : _bulletPerShot;

    protected override float Delay => _partId > 0 ? 1 / _enemies[_partId].FireRate : _delayBetween;

    protected override int Volleys => _timesShoot;

    /// <summary>
    /// With the start at 0, the squad at 10 and a share of 0.7, it aims at 7, short of the squad.
    /// </summary>
    Vector3 Aim => Vector3.Lerp(_startPoint.Position, _playerTrans.GetPosition, _middleRatio);

    public IEnumerable<string> Check()
    {
        if (_sideShootersIndex.Length != Sides) yield return $"sideShootersIndex has {_sideShootersIndex.Length} entries; there are {Sides} sides.";
        if (_barrels.Length != _allGunsRotateRig.Length) yield return $"there are {_barrels.Length} barrels for {_allGunsRotateRig.Length} guns.";
        // Fire and ChooseSide use these numbers as they are, so a wrong one would end in an
        // exception during battle.
        if (_sideShootersIndex.SelectMany(static side => side.indexSideShooters).Any(gun => gun < 0 || gun >= _allGunsRotateRig.Length))
            yield return "sideShootersIndex names a gun that is not in allGunsRotateRig.";
    }

    public override void Execute()
    {
        // Must come before the base, so that a side is selected and its guns look at the aim
        // before any shot. The side of an earlier run may be the same, hence the flag.
        ChooseSide(isFirst: true);
        base.Execute();
    }

    protected override float RestAfter(int volleys) => _partId > 0 ? _enemies[_partId].RestTime : _restTime;

    protected override void Step()
    {
        base.Step();
        ChooseSide(isFirst: false);
    }

    protected override void Fire(int shot)
    {
        _onFire.Run();
        // One shot means one bullet from each gun of the side. A gun that is still turning fires
        // where it looks, not at the aim.
        foreach (int gun in _sideShootersIndex[_selectedSide].indexSideShooters)
            if (PoolServices.SpawnBullet(_bullet, _barrels[gun].Position) is { } bullet)
                VlyUtil.ShotBullet(bullet, 1, Angles.FromUp(_allGunsRotateRig[gun].Forward.Flat()));
    }

    /// <summary>Guns that come into play look at the squad at once, the others follow it.</summary>
    void ChooseSide(bool isFirst)
    {
        const float Quarter = 90;
        // Each side covers a quarter around its own direction: 0 to 45 degrees gives 0, 46 gives
        // 1, 180 gives 2, 270 gives 3, and 330 gives 4, which wraps to 0. The angle has to be
        // above -45, or the index would be negative.
        int side = (int)MathF.Ceiling((Angles.FromRight((Aim - _startPoint.Position).Flat()) - Quarter / 2) / Quarter) % Sides;
        bool isNew = isFirst || side != _selectedSide;
        _selectedSide = side;
        foreach (int gun in _sideShootersIndex[side].indexSideShooters)
        {
            var rig = _allGunsRotateRig[gun];
            var ahead = Heading.OfUnit(Aim - rig.Position);
            // Guns of the other sides are left as they were, so their old heading may be far off
            // when their side comes up; a slow turn would waste the first shots.
            rig.Rotation = isNew ? ahead : Rotations.Toward(rig.Rotation, ahead, _rotationSpeed);
        }
    }
}
