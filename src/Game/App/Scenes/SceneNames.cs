namespace Drellix.Game.App.Scenes;

/// <summary>The fixed scenes of the game. Battles have scenes of their own, whose names begin with "Level".</summary>
public static class SceneNames
{
    public const string Loading = "FakeLoading";

    /// <summary>Stands between home and a battle.</summary>
    public const string InnerLoading = "InnerLoading";

    public const string Reconnect = "NetworkReconnect";

    public const string Home = "SceneHome";

    public const string TutorialLevel = "Level_tut";

    /// <summary>Where one drives a vehicle before buying it.</summary>
    public const string Try = "Level_Try";
}
