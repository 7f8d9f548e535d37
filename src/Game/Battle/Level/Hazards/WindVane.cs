using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>
/// Turns by a quarter again and again. The gas around it goes with the wind: one corner beside the vane is always free. It turns a moment before the gas.
/// </summary>
public sealed class WindVane : Component
{
    /// <summary>Degrees.</summary>
    const float Quarter = 90;

    [Setting("Turned with the wind.")] Transform _vane;
    [Setting("Seconds between two turns.")] float _interval = 20;
    [Setting("Seconds between its turn and that of the gas.")] float _warning = 2;
    [Setting("World units to each side: how far the free corner reaches.")] float _reach = 10;

    readonly List<ToxicGas> _around = [];

    /// <summary>Quarters, counter-clockwise from the upper right corner.</summary>
    int _corner;

    protected override void OnStarted()
    {
        foreach (var cloud in World.Scenes.FindAll<ToxicGas>())
            if (IsNear(cloud)) _around.Add(cloud);
        Blow();
        StartRoutine(Turn());
    }

    bool IsNear(ToxicGas cloud)
    {
        var way = cloud.Transform.Position - Transform.Position;
        return MathF.Abs(way.X) < _reach && MathF.Abs(way.Y) < _reach;
    }

    IEnumerator<Wait> Turn()
    {
        while (true)
        {
            yield return Wait.StepSeconds(_interval - _warning);
            _corner = (_corner + 1) % 4;
            _vane.SpinBy(new Vector3(0, -Quarter, 0), 1);
            yield return Wait.StepSeconds(_warning);
            Blow();
        }
    }

    void Blow()
    {
        foreach (var cloud in _around)
        {
            var way = cloud.Transform.Position - Transform.Position;
            cloud.Object.SetActive(CornerOf(way) != _corner);
        }
    }

    static int CornerOf(Vector3 way) => way.Y > 0 ? (way.X > 0 ? 0 : 1) : way.X > 0 ? 3 : 2;
}
