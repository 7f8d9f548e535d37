/*
 * Spreads units evenly along a road at the start, then sends one more for each EnemyDieSignal.
 * Both ways end in Send, which draws the place across the road and moves it to the nearest point
 * of the paths, if there is one.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Fills a road with units. For each that falls another one comes, out of sight.</summary>
public sealed class RoadCrowd : Component
{
    [Setting("Who comes, in this order, again and again.")] SceneObject[] _kinds;
    [Setting] int _count = 150;
    [Setting("Lower left corner of the road, in world units.")] Vector2 _from;
    [Setting("Upper right corner.")] Vector2 _to;
    [Inject] readonly SignalBus _signalBus;

    int _next;

    protected override void OnStarted()
    {
        for (int i = 0; i < _count; i++) Send(_from.Y + (_to.Y - _from.Y) * i / _count);
        _signalBus.Subscribe<EnemyDieSignal>(Replace);
    }

    void Replace()
    {
        var seen = LevelManager.Instance.GetActivatedRect;
        float seenLength = seen.Max.Y - seen.Min.Y;
        // Draws from the road without the seen stretch, then skips that stretch. On a road from 0
        // to 100 with 40 to 60 in view, 30 stays 30 and 50 becomes 70.
        float along = World.Random.Range(_from.Y, _to.Y - seenLength);
        Send(along < seen.Min.Y ? along : along + seenLength);
    }

    void Send(float along)
    {
        var place = new Vector3(World.Random.Range(_from.X, _to.X), along, 0);
        if (World.Paths.Nearest(place) is { } free) place = free.Position;
        Reinforcements.SendOut(_kinds[_next++ % _kinds.Length], place, _signalBus);
    }
}
