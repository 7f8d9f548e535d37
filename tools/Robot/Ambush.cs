using Drellix.Engine.Paths;
using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Robot;

/// <summary>Knows where to wait for a train that cannot be followed: the gun needs a squad that stands.</summary>
sealed class Ambush
{
    /// <summary>World units: between two places that are looked at, and the farthest one ahead of the engine.</summary>
    const float Step = 4, Farthest = 200;

    /// <summary>World units from the rails to the lane beside them, and from the engine to where the last wagon is out of reach.</summary>
    const float Aside = 6.2f, Behind = 26;

    /// <summary>World units a second; it wants to be there some seconds early.</summary>
    const float SquadSpeed = 5, TrainSpeed = 5, Early = 1;

    readonly PathCurve _line;
    readonly Flood _flood;
    Vector3 _place;
    float _way, _waitsUntil;

    Ambush(World world, PathCurve line)
    {
        _line = line;
        _flood = new Flood();
        world.Scenes.Active.Container.Signals.Subscribe<InterceptProgressSignal>(signal => _way = signal.progress * _line.Length);
    }

    /// <returns>Null where no train runs.</returns>
    public static Ambush? Find(World world) =>
        world.Scenes.FindFirst<TrainConfigurator>() is null ? null : new Ambush(world, world.Scenes.FindFirst<PathCurve>()!);

    /// <summary>The next place on the train's way that the squad reaches first. It stays there until the train has passed.</summary>
    public Vector3 Place(Vector2 here)
    {
        if (_way < _waitsUntil) return _place;
        _flood.From(here);
        for (float ahead = 0; ahead < Farthest && _way + ahead < _line.Length; ahead += Step)
        {
            var (right, left) = (Beside(_way + ahead, Aside), Beside(_way + ahead, -Aside));
            var place = _flood.To(left.Flat()) < _flood.To(right.Flat()) ? left : right;
            if (_flood.To(place.Flat()) / SquadSpeed + Early > ahead / TrainSpeed) continue;
            (_place, _waitsUntil) = (place, _way + ahead + Behind);
            return place;
        }
        return _place = Beside(_way, Aside);
    }

    /// <param name="aside">World units to the right of the rails.</param>
    Vector3 Beside(float way, float aside)
    {
        var rails = On(way);
        var heading = (On(way + 1) - On(way - 1)).Flat().Normal();
        return rails + new Vector2(heading.Y, -heading.X).At(0) * aside;
    }

    Vector3 On(float way) => _line.At(_line.ShareAt(Math.Clamp(way, 0, _line.Length)));
}
