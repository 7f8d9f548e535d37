namespace Drellix.Game.UI.Battle;

/// <summary>Lets one see the squad with its health, the enemy or a mark of danger through this part of the display while it is below.</summary>
public sealed class FadeOverFight : Component
{
    const float OverSquad = 0.18f, OverBoss = 0.22f;

    /// <summary>Opacity a second. Half way it hides what is below and can't be read itself, so that is over in a blink.</summary>
    const float Speed = 12;

    /// <summary>From one look at what is below to the next; nobody sees it wait.</summary>
    const int FramesBetweenLooks = 4;

    /// <summary>World units from the squad's middle to its edge.</summary>
    const float SquadSize = 1.1f;

    /// <summary>World units above the ground at which most shots fly.</summary>
    const float ShotHeight = 0.9f;

    /// <summary>Least opacity of small parts that hide nothing, however pale the rest is.</summary>
    const float Legible = 0.85f;

    /// <summary>Looks for which it stays pale after a shot: mostly others follow, and it would flicker.</summary>
    const int LooksAfterShot = 8;

    [Setting("Also while an enemy's shot or something with SeenThroughControls is below it.")] bool _showsMarks;
    [Setting("Its opacity over marks and plain enemies; over the squad and a boss it fades at least to a fifth.")] float _overMark = 0.4f;
    [Setting("Canvas units around it that count as well, for a key stands out below its button; below 0, what only reaches in so far doesn't count.")]
    float _rim = 24;
    [Setting("Small parts that grow less pale than the rest.")] UIRect[] _legible = [];
    [Inject] readonly PlayerTransform _squad;

    float _goal = 1;
    int _framesLeft, _shotLooksLeft;

    UIRect Controls => (UIRect)Transform;

    Area Covered => Controls.CanvasArea.Grown(_rim);

    protected override void OnFrame()
    {
        if (--_framesLeft < 0)
        {
            _framesLeft = FramesBetweenLooks - 1;
            _goal = Goal();
        }
        float alpha = Controls.Alpha = Vectors.Toward(Controls.Alpha, _goal, Speed * World.Time.RealDelta);
        foreach (var part in _legible) part.Alpha = MathF.Max(alpha, Legible) / alpha;
    }

    /// <summary>While the game stands still there is no fight to see, and a lesson may point here.</summary>
    float Goal()
    {
        if (World.Time.Scale == 0 || World.Scenery.Cameras.Main is not { } camera) return 1;
        if (IsOverSquad(camera)) return MathF.Min(OverSquad, _overMark);
        float goal = _showsMarks && (IsOverShot(camera) || IsOverMark(camera)) ? _overMark : 1;
        foreach (var enemy in LevelManager.Instance.AliveEnemies)
        {
            if (!enemy.IsAlive() || !enemy.Object.IsActive) continue;
            if (enemy.IsBoss || enemy is ABossPart)
            {
                if (camera.IsBodyIn(enemy, Covered)) return MathF.Min(OverBoss, _overMark);
            }
            else if (IsOver(camera, enemy)) goal = _overMark;
        }
        return goal;
    }

    bool IsOverSquad(Camera camera)
    {
        var squad = _squad.Squad;
        return IsOver(camera, squad.Position, SquadSize) || Covered.Touches(OwnHealthPlace.BarOf(squad, camera));
    }

    bool IsOverShot(Camera camera)
    {
        if (HasShotBelow(camera)) _shotLooksLeft = LooksAfterShot;
        else if (_shotLooksLeft > 0) _shotLooksLeft--;
        return _shotLooksLeft > 0;
    }

    bool HasShotBelow(Camera camera)
    {
        var area = Controls.CanvasArea;
        if (camera.ScreenToPlane(UITree.ToScreen(area.Min), -ShotHeight) is not { } low) return false;
        if (camera.ScreenToPlane(UITree.ToScreen(area.Max), -ShotHeight) is not { } high) return false;
        return World.Physics.BoxCast((low + high).Flat() / 2, (high - low).Flat(), 0, Vector2.UnitY, 0, Layers.Bit(Layers.EnemyShot), out _);
    }

    bool IsOverMark(Camera camera)
    {
        foreach (var mark in World.Part<List<SeenThroughControls>>())
            if (IsOver(camera, Nearest(camera, mark), mark.Radius)) return true;
        return false;
    }

    /// <summary>The place of a mark that is nearest to the controls on the canvas.</summary>
    Vector3 Nearest(Camera camera, SeenThroughControls mark)
    {
        Vector3 start = mark.Transform.Position, end = mark.End;
        if (start == end) return start;
        Vector3 near = camera.WorldToCanvas(start), far = camera.WorldToCanvas(end);
        var way = far.Flat() - near.Flat();
        float share = Math.Clamp(Vector2.Dot(Covered.Centre - near.Flat(), way) / way.LengthSquared(), 0, 1);
        // What is further away looks shorter: half of a long beam on the canvas is not its middle.
        return Vector3.Lerp(start, end, share * near.Z / float.Lerp(far.Z, near.Z, share));
    }

    /// <summary>Its head counts too: that is higher in the picture than the ground it stands on.</summary>
    bool IsOver(Camera camera, BaseEnemy enemy)
    {
        var place = enemy.Transform.Position;
        return IsOver(camera, place, enemy.EnemySize) || IsOver(camera, place - Vector3.UnitZ * enemy.EnemyHeight, enemy.EnemySize);
    }

    bool IsOver(Camera camera, Vector3 middle, float size)
    {
        var area = Covered;
        var place = camera.WorldToCanvas(middle).Flat();
        float reach = Vector2.Distance(place, camera.WorldToCanvas(middle + Vector3.UnitX * size).Flat());
        return Vector2.Distance(place, Vector2.Clamp(place, area.Min, area.Max)) < reach;
    }
}
