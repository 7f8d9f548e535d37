namespace Drellix.Engine.Scenes;

/// <summary>What the program needs to know of its game. The game's assembly has one class that says it.</summary>
public interface IGame
{
    string FirstScene { get; }

    /// <summary>Before the first scene is loaded.</summary>
    void Prepare(World world);
}
