namespace Drellix.Game.Battle.Abilities;

/// <summary>The shields that are seen around the squad, evenly apart.</summary>
[Partner]
public sealed class ApparitionShieldGroup : Component
{
    [Setting("The shields, which turn about the middle.", Required = true)] SceneObject[] shields = [];
    [Setting("World units from the middle.")] float _radius = 1.9f;

    /// <summary>Nothing changes when there are not so many.</summary>
    public void Show(int count)
    {
        if (count < 0 || count > shields.Length) return;
        for (int i = 0; i < shields.Length; i++)
        {
            shields[i].SetActive(i < count);
            if (i < count) shields[i].Transform.LocalRotation = Rotations.About(Vector3.UnitY, 360f * i / count);
        }
    }

    public Vector3 PlaceOf(int shield) => shields[shield].Transform.Position + shields[shield].Transform.Forward * _radius;
}
