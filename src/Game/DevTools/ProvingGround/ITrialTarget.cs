namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Something that guns aim at and shots hurt.</summary>
public interface ITrialTarget
{
    Vector2 Position { get; }

    bool IsDown { get; }

    void Hurt(int damage, Vector3 place, bool isCritical);
}
