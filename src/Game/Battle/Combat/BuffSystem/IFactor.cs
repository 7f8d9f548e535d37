namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Anything that can cast a buff.</summary>
public interface IFactor
{
    SceneObject Object { get; }
}
