namespace Drellix.Game.Battle.Bosses;

/// <summary>A mark on the ground that warns of what comes along it. It is hidden until it is laid.</summary>
[Partner]
public sealed class GroundLane : Component, IDanger
{
    [Setting("Lies flat, one world unit long along its height.")] Transform _ground;

    /// <summary>Its ground is scaled to what it shows.</summary>
    public DangerArea? Danger
    {
        get
        {
            var from = Transform.Position.Flat();
            return new DangerArea(from, from + Transform.Forward.Flat().Normal() * _ground.LocalScale.Y, _ground.Children[0].LocalScale.X / 2);
        }
    }

    public void Lay(Vector2 from, Vector2 to)
    {
        Transform.Place(from.At(0), Heading.OfUnit((to - from).At(0)));
        _ground.LocalScale = _ground.LocalScale with { Y = Vector2.Distance(from, to) };
        Object.Show();
    }

    public void Hide() => Object.Hide();
}
