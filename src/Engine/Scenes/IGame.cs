namespace Drellix.Engine.Scenes;

/// <summary>What the program needs to know of its game. The game's assembly has one class that says it.</summary>
public interface IGame
{
    string FirstScene { get; }

    /// <summary>Before the first scene is loaded.</summary>
    void Prepare(World world);

    /// <summary>
    /// Before a scene is opened out of turn, as scripts do: what was being played is over, and nothing of it counts in the next scene.
    /// </summary>
    void EndPlay(World world);

    /// <summary>The scene in which a template can be looked at, if it needs more than some ground. The scene finds it as the <see cref="Exhibit"/>.</summary>
    string? ShowroomOf(SceneObject template);
}

/// <summary>What the program was told to show by itself, a part of the world.</summary>
public sealed class Exhibit
{
    public SceneObject? Template { get; set; }
}
