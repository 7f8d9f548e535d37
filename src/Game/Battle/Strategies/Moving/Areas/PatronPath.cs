namespace Drellix.Game.Battle.Strategies;

/// <summary>A round at its own place. From the last point it leads to the first.</summary>
[Partner]
public sealed class PatronPath : Component, IChecked
{
    const int Fewest = 2;

    [Setting] PatronGroup _group;

    public Vector3[] PatronPoints { get; private set; } = [];

    public IEnumerable<string> Check()
    {
        if (_group.PatronPoints.Length < Fewest) yield return $"its group has {_group.PatronPoints.Length} points; a round has {Fewest} at least.";
    }

    protected override void OnCreated() => PatronPoints = Array.ConvertAll(_group.PatronPoints, point => point.LocalPosition + Transform.Position);
}
