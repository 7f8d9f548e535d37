namespace Drellix.Game.Net.Flows;

/// <summary>
/// Where the bar of the start stands at each step. Each flow begins at a value named CALLOUT. The steps in which a
/// flow looks for the server count from its own callout.
/// </summary>
public static class LoadingProgress
{
    public const float CALLOUT_START_LOADING = 0.02f, VALIDATING = 0.1f;
    public const float CALLOUT_START_LOGIN = 0.2f, LOGIN_IN = 0.3f;
    public const float CALLOUT_GET_DATA_SYNC = 0.4f, GET_DATA_CONFIG = 0.5f, GET_DATA_BLUEPRINT = 0.6f, GET_DATA_BLUEPRINT_COMPLETE = 0.8f;
    public const float GAME_READY = 0.95f;

    public const float WAITING = 0.03f, CONNECTED = 0.06f, OFFLINE = 0.09f;
}
