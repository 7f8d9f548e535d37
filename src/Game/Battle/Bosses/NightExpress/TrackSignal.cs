namespace Drellix.Game.Battle.Bosses;

/// <summary>The lamp of a track: red while a train is coming there.</summary>
public sealed class TrackSignal : Component
{
    [Setting("Where the train goes.", Required = true)] Transform _goal;
    [Setting("World units to both sides that belong to the track.")] float _halfWidth = 2;
    [Setting] SceneObject _green, _red;

    public void Warn() => Show(MathF.Abs(_goal.Position.X - Transform.Position.X) < _halfWidth);

    public void Clear() => Show(false);

    void Show(bool isComing)
    {
        _red.SetActive(isComing);
        _green.SetActive(!isComing);
    }
}
