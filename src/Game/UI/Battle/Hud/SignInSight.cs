namespace Drellix.Game.UI.Battle;

/// <summary>The sign of a danger on the ground. From below the squad or its health it steps aside within its mark.</summary>
public sealed class SignInSight : Component
{
    /// <summary>Directions in which it may step out.</summary>
    const int Ways = 8;

    /// <summary>World units: its longest way, which leads past any vehicle, and how far it goes in a second.</summary>
    const float Longest = 2, Speed = 16;

    /// <summary>World units from its middle to its edge.</summary>
    const float HalfSign = 0.55f;

    /// <summary>Canvas units from the middle to the edge.</summary>
    const float Sign = 30, Vehicle = 58;

    [Setting("World units from the middle of the mark to its rim.")] float _radius = 1;
    [Inject(Optional = true)] readonly PlayerTransform? _squad;

    Vector3 _home;
    Vector2 _aside, _goal;

    protected override void OnCreated() => _home = Transform.LocalPosition;

    protected override void OnEnabled() => _aside = _goal = default;

    protected override void OnFrame()
    {
        if (_squad is null || World.Scenery.Cameras.Main is not { } camera) return;
        var home = Transform.Parent!.ToWorld(_home);
        _goal = FindPlace(camera, home);
        _aside = Vectors.Toward(_aside, _goal, Speed * World.Time.Delta);
        Transform.Position = home + _aside.At(0);
    }

    /// <summary>
    /// Its own place if that is free, else the one where it is already, else one wholly within the mark. Only where none of these is free
    /// it stands out by a quarter.
    /// </summary>
    Vector2 FindPlace(Camera camera, Vector3 home)
    {
        if (Hidden(camera, home) == 0) return default;
        if (_goal != default && Hidden(camera, home + _goal.At(0)) == 0) return _goal;
        var within = Nearest(camera, home, _radius - HalfSign);
        return Hidden(camera, home + within.At(0)) == 0 ? within : Nearest(camera, home, _radius - HalfSign / 2);
    }

    /// <summary>The nearest free place around the middle of the mark, or the one where least of it is hidden.</summary>
    Vector2 Nearest(Camera camera, Vector3 home, float reach)
    {
        var middle = (Transform.Parent!.Position - home).Flat();
        var (best, least) = (_goal, float.MaxValue);
        for (int i = 0; i < Ways; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Ways);
            var way = middle + new Vector2(sin, cos) * Math.Clamp(reach, 0, Longest);
            // A place counts by what is hidden there, and only among free ones by how near it is.
            float cost = Hidden(camera, home + way.At(0)) + way.Length();
            if (cost < least) (best, least) = (way, cost);
        }
        return best;
    }

    /// <summary>How much of it the squad hides at a place, in square canvas units.</summary>
    float Hidden(Camera camera, Vector3 place)
    {
        var squad = _squad!.Squad;
        var sign = Around(camera, place, Sign);
        return Shared(sign, Around(camera, squad.Position, Vehicle)) + Shared(sign, OwnHealthPlace.BarOf(squad, camera));
    }

    static Area Around(Camera camera, Vector3 place, float size) => new Area(default, default).Moved(camera.WorldToCanvas(place).Flat()).Grown(size);

    static float Shared(in Area one, in Area other)
    {
        var both = one.Within(other);
        return MathF.Max(0, both.Width) * MathF.Max(0, both.Height);
    }
}
