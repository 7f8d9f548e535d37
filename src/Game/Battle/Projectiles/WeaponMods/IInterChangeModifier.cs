namespace Drellix.Game.Battle.Projectiles;

/// <summary>A part of a gun or of a bullet that a row of the tables adds.</summary>
public interface IInterChangeModifier
{
    int ID { get; }

    /// <summary>Larger ones come first.</summary>
    int Priority { get; set; }

    void OnActive();

    void OnDeActive();
}
