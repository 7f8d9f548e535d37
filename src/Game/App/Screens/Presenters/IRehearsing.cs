namespace Drellix.Game.App.Screens.Presenters;

/// <summary>A screen that can be filled before it opens, without any other effect.</summary>
public interface IRehearsing
{
    /// <summary>Shows what the player will probably see. Its view is drawn meanwhile, where nobody sees it.</summary>
    void Rehearse();

    /// <summary>What else it shows, a step in each frame, where all at once would hold up the picture.</summary>
    IEnumerable<Action> Rest => [];

    /// <summary>Until pictures of models are taken, too; each takes a frame of its own.</summary>
    int Frames => 20;
}
